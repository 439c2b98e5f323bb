/*
 * Serves the menus of two restaurants at three depths: a tree of menu nodes, the products of one
 * node, and the details of one product. Node ids tie them together, since the tree's leaves use
 * the same numbers as the keys of the dish table, and product ids are derived from them. Texts
 * hold their languages in one string and are split as late as possible, when a result is built. A
 * small PDF writer for plain lines of text stands beside them.
 */
import type { HonoRequest } from 'hono';
import type { FacilityRecord } from '../../src/app/models/facility-record.ts';
import type { MenuNode, MenuProduct, MenuProductDetails } from '../../src/app/models/menu-object.ts';

/** English, and for Thalassa's menus German after a bar. */
type Text = string;

/**
 * "Fish|Fisch" gives "Fisch" for "de" or "de-de" and "Fish" for other languages. A text without a
 * bar has no second part and falls back to itself, so "Gluten" serves both.
 */
const inLanguage = (text: Text, language: string): string => text.split('|')[language.startsWith('de') ? 1 : 0] ?? text;

type Dish = readonly [name: Text, description: Text, price: string, allergens?: readonly Text[], rest?: MenuProductDetails];

/**
 * Both languages stay in the constant; comparisons use this raw form, before translation.
 */
const [FISH, MILK, GLUTEN, NUTS] = ['Fish|Fisch', 'Milk|Milch', 'Gluten', 'Nuts|Nüsse'];
const VEGETARIAN = { vegeterian: true };
const WINE = { vegeterian: true, isLiquid: true };

/** By the id of their node. A product's id is that of its node, followed by its position. */
const DISHES: Readonly<Record<number, readonly Dish[]>> = {
  111: [
    ['Octopus with fava|Oktopus mit Fava', 'Charred, with capers and red onion|Gegrillt, mit Kapern und roter Zwiebel', '16.00'],
    ['Marinated anchovies|Marinierte Sardellen', 'Lemon, garlic and our own oil|Zitrone, Knoblauch und eigenes Öl', '11.00', [FISH]],
    ['Barley rusk|Gerstenzwieback', 'Tomato and soft cheese|Tomate und Frischkäse', '9.00', [GLUTEN, MILK], VEGETARIAN],
  ],
  112: [
    [
      'Sea bream|Dorade',
      'Whole, over vine wood|Im Ganzen, über Rebholz gegrillt',
      '28.00',
      [FISH],
      { fat: '9 g', path: 'dish-grilled-fish.jpg' },
    ],
    ['Prawn orzo|Kritharaki mit Garnelen', 'Ouzo, fennel and feta|Ouzo, Fenchel und Feta', '24.00', [GLUTEN, MILK]],
    ['Fisherman’s soup|Fischersuppe', 'Whatever the boats have brought|Was die Boote gebracht haben', '19.00', [FISH], { isLiquid: true }],
  ],
  120: [
    ['Lemon pie|Zitronenkuchen', 'The one that guests write home about|Von dem Gäste nach Hause schreiben', '7.50', [GLUTEN], VEGETARIAN],
    ['Yoghurt ice cream|Joghurteis', 'Thyme honey and walnuts|Thymianhonig und Walnüsse', '7.00', [MILK, NUTS], VEGETARIAN],
  ],
  132: [
    ['Assyrtiko', 'Dry and salty, by the glass|Trocken und salzig, im Glas', '9.00', [], WINE],
    ['Vidiano', 'Apricot and herbs, by the glass|Aprikose und Kräuter, im Glas', '8.00', [], WINE],
  ],
  133: [['Liatiko', 'Light, served cool|Leicht, kühl serviert', '8.50', [], WINE]],
  210: [
    ['Bread basket', 'Out of the oven at seven, with butter and jams', '6.00', [GLUTEN, MILK]],
    ['Two eggs on sourdough', 'Fried, scrambled or poached', '11.00', [GLUTEN]],
    ['Yoghurt with honey', 'Thyme honey and walnuts', '8.00', [MILK, NUTS]],
  ],
  222: [['Village salad', 'Tomatoes from our garden, feta and capers', '12.00', [MILK]]],
  223: [
    ['Wild greens pie', 'Whatever grows on the hill this week', '9.00', [GLUTEN]],
    ['Cheese pie with honey', 'Thin pastry, fried to order', '9.50', [GLUTEN, MILK]],
  ],
  225: [['Lemon pie', 'Baked every morning', '7.50', [GLUTEN]]],
};

/**
 * A node without dishes gives an empty list. The second dish of node 112 gets id 1121, which
 * productOf takes apart again.
 */
export const productsOf = (nodeId: number, language: string): MenuProduct[] =>
  (DISHES[nodeId] ?? []).map(([name, description, price, allergens = []], i) => ({
    id: nodeId * 10 + i,
    name: inLanguage(name, language),
    shortDescription: inLanguage(description, language),
    allergens: allergens.map((allergen) => ({ name: inLanguage(allergen, language) })),
    price: `${price} €`,
  }));

export const productOf = (property: string, id: number, language: string): MenuProductDetails | undefined => {
  // Reverses the id from productsOf: 1121 gives node 112 and position 1, the prawn orzo. One digit
  // holds the position, so a node can have ten dishes at most. An unknown node or position, or
  // NaN, ends in undefined.
  const dish = DISHES[Math.floor(id / 10)]?.[id % 10];
  if (!dish) return undefined;
  const [name, description, price, allergens = [], rest] = dish;
  // The order matters: rest comes after the default for vegeterian, so that it can override it,
  // and before path, so that its bare file name is replaced by the full address.
  return {
    name: inLanguage(name, language),
    description: inLanguage(description, language),
    price: `${price} €`,
    vegeterian: false,
    glutenFree: !allergens.includes(GLUTEN),
    ...rest,
    path: rest?.path && `/bucket/${property}/menus/${rest.path}`,
  };
};

/** What the two restaurants with menus add to their record. The PDF lies at `origin`, as only absolute URLs are opened. */
const menusOf = (property: string, id: number, language: string, origin: string): Pick<FacilityRecord, 'restaurantMenus'> => {
  // Takes language and property from the call around it. A node without children gets null, not an
  // empty array.
  const node = (nodeId: number, title: Text, children?: MenuNode[], picture?: string): MenuNode => ({
    id: nodeId,
    title: inLanguage(title, language),
    path: picture && `/bucket/${property}/menus/${picture}`,
    children: children ?? null,
  });
  const english = { code: 'en_us', name: 'English' };

  // The leaves 111, 112, 120, 132 and 133 are keys of DISHES; 110, 130 and 131 just group them.
  if (id === 101) {
    const cellar = node(131, 'Wines of the island|Weine der Insel', [node(132, 'White|Weiß'), node(133, 'Red|Rot')], 'vineyard-hills.jpg');
    const menus = [
      node(110, 'Dinner|Abendessen', [node(111, 'To share|Zum Teilen'), node(112, 'From the boats|Von den Booten')]),
      node(120, 'Desserts'),
      node(130, 'Drinks|Getränke', [cellar]),
    ];
    const settings = { sliding: true, showProductsDetails: true, lang: [english, { code: 'de-de', name: 'Deutsch' }] };
    return { restaurantMenus: { settings, catalogsCategories: [{ id: 1, label: inLanguage('Our menu|Speisekarte', language), menus }] } };
  }
  // These texts have no German part, so English is the one language offered. The wine list is a
  // leaf that carries a PDF instead of dishes.
  if (id === 102) {
    const pdf = [{ code: 'en_us', url: `${origin}/backend/outside/menus/wines.pdf` }];
    const lunch = node(220, 'Lunch menu', [
      node(221, 'From the garden', [node(222, 'Salads'), node(223, 'Pies')], 'garden-olive.jpg'),
      { ...node(224, 'Wine list', undefined, 'vineyard-hills.jpg'), subtitle: 'PDF', pdf },
      node(225, 'Something sweet'),
    ]);
    return {
      restaurantMenus: { settings: { lang: [english] }, catalogsCategories: [{ id: 2, menus: [node(210, 'Breakfast menu'), lunch] }] },
    };
  }
  // Spreading this in withMenus leaves other facilities as they were.
  return {};
};

/** Adds a facility's menus, in the language of the request. */
export const withMenus = <R extends FacilityRecord>(request: HonoRequest<'/:property/:language'>, facility: R): R => ({
  ...facility,
  ...menusOf(request.param('property'), Number(facility.id), request.param('language'), new URL(request.url).origin),
});

/** A PDF of one page with a few lines of ASCII text. */
export const pdfOf = (lines: readonly string[]): string => {
  // The quote operator moves down a line before it prints, so the first line sits at 780 - 28 =
  // 752. Lines go in unescaped and must not contain backslashes or unbalanced parentheses.
  const text = `BT /F 16 Tf 28 TL 60 780 Td ${lines.map((line) => `(${line}) '`).join(' ')} ET`;
  // Position gives the object number, and the references such as "2 0 R" rely on it; a new object
  // belongs at the end, with the counts of 5 in the trailer part raised. Length counts characters,
  // which equals bytes just for ASCII.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Times-Roman>>>>>>>>',
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
  ].map((object, i) => `${i + 1} 0 obj\n${object}\nendobj\n`);
  const body = `%PDF-1.4\n${objects.join('')}`;
  // The table needs byte offsets of ten digits and entries of exactly 20 bytes, hence the padding
  // and the space before the line break. Object 1 follows the nine bytes of the header, so its
  // entry starts with 0000000009.
  const offsets = objects.map((object) => `${String(body.indexOf(object)).padStart(10, '0')} 00000 n \n`).join('');
  // The table begins right where the body ends, so the body's length is the startxref value.
  return `${body}xref\n0 5\n0000000000 65535 f \n${offsets}trailer\n<</Size 5/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`;
};
