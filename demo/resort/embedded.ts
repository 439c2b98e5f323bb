import type { ConfigurationSet, EmbeddedPageTrees } from '../../src/app/configurations/model';
import type { FacilityRecord } from '../../src/app/models/facility-record.ts';
import type { NodeLink } from '../../src/app/models/node-link.ts';
import { type PageTreeDocument, type PageTreeLink, rootOf } from '../../src/app/models/page-tree.ts';
import { isPageTree } from '../../src/app/models/read-page-tree.ts';
import { meanings } from '../pictures/words.ts';
import { letteredCard, letteredInList, letteredOnHome, namesInPictures } from './home.ts';
import { setOf } from './sets.ts';

/** A document that a set embeds, with the keys under which it is filed. */
export interface Embedded {
  readonly keys: readonly string[];
  readonly document: PageTreeDocument;
}

const walk = (trees: EmbeddedPageTrees, keys: readonly string[]): Embedded[] =>
  isPageTree(trees) ? [{ keys, document: trees }] : Object.entries(trees).flatMap(([key, below]) => walk(below, [...keys, key]));

export const embeddedIn = ({ global }: ConfigurationSet): Embedded[] => walk(global.zelmalConfig ?? {}, []);

/** A link, with its picture and the area of the asset bucket that holds it. */
interface PicturedLink {
  readonly link: PageTreeLink;
  readonly area: 'root' | 'scroll-view' | 'icon';
  readonly file: string;
  /** Stands in a list of social media. */
  readonly isSocial: boolean;
}

const paired = (area: PicturedLink['area'], links: readonly PageTreeLink[], files: readonly string[], isSocial = false): PicturedLink[] =>
  links.map((link, i) => ({ link, area, file: files[i] ?? '', isSocial }));

export const linksOf = (document: PageTreeDocument): PicturedLink[] => {
  const root = rootOf(document)!;
  // A list takes its social look only when the side menu or the tab bar opens it.
  const inMenus = [...root.mainBtns, ...root.slideBtns].map(({ title }) => title);
  return [
    ...paired('root', root.buttons, root.image),
    ...Object.entries(document.screens_data).flatMap(([id, node]) =>
      node.class === 'ScrollView' ? paired('scroll-view', node.buttons, node.image, node.hasTemplate && inMenus.includes(id)) : [],
    ),
    // Any other name in the side menu is one of Ionic's own icons.
    ...paired('icon', root.mainBtns, root.slideBtnsImages).filter(({ file }) => !file || file.endsWith('.png')),
    ...paired('icon', root.slideBtns, root.mainScrollImages),
    ...paired('icon', root.homeFlowButtons, root.homeFlowImages),
  ];
};

const PRODUCTS = {
  dining: { productType: 'facilitycategory', product: 1 },
  thalassa: { productType: 'facility', product: 101 },
  olivePress: { productType: 'facility', product: 102 },
  kumo: { productType: 'facility', product: 103 },
  bar: { productType: 'facility', product: 104 },
  spa: { productType: 'facilitycategorygroup', group: 'spa' },
  baths: { productType: 'facility', product: 221 },
  activities: { productType: 'facilitycategory', product: 5 },
  excursions: { productType: 'facilitycategory', product: 6 },
  kids: { productType: 'facility', product: 501 },
  families: { productType: 'facilitycategory', product: 7 },
} satisfies Record<string, Omit<NodeLink, 'node'>>;

const productOf = meanings<keyof typeof PRODUCTS>({
  dining: 'restaurant dining dish',
  thalassa: 'thalassa',
  olivePress: 'olive-press',
  kumo: 'kumo',
  bar: 'bar cocktail',
  spa: 'spa massage hammam',
  baths: 'sauna',
  activities: 'sport tennis yoga diving sailing activit',
  excursions: 'excursion boat vineyard',
  kids: 'kids',
  families: 'families',
});

/** Links each page without a text of its own to the product that its picture, or else that of a link to it, is named after. */
export const nodeLinksOf = (document: PageTreeDocument): NodeLink[] => {
  const links = linksOf(document);
  return Object.entries(document.screens_data).flatMap(([id, node]) => {
    if (node.class !== 'FinalView' || node.text.length) return [];
    const files = [...node.images, ...links.filter(({ link }) => link.title === id).map(({ file }) => file)];
    const product = files.map(productOf).find((found) => !!found);
    return product ? [{ node: Number(id), ...PRODUCTS[product] }] : [];
  });
};

/** The list entries that a home menu shows as cards without names. */
const unnamedCards = (set: ConfigurationSet, document: PageTreeDocument): PageTreeLink[] =>
  rootOf(document)!.buttons.flatMap(({ title }, i) => {
    const node = document.screens_data[title];
    const isHidden = set.homepage.specificIndexImageContainerStylesObject?.[i]?.display === 'none';
    return namesInPictures(set) && !isHidden && node?.class === 'ScrollView' ? node.buttons : [];
  });

/** The record of a facility that only a place on one of the set's own maps names. */
export const facilityOnMap = (property: string, id: number): FacilityRecord | undefined => {
  const place = embeddedIn(setOf(property))
    .flatMap(({ document }) => Object.values(document.screens_data))
    .flatMap((node) => (node.class === 'SuperMap' ? node.categories.flatMap(({ pois }) => pois) : []))
    .find(({ facilityId }) => facilityId === id);
  if (!place) return undefined;
  const { title: name, facilityCover: image, facilityTags = [], latitude, longitude } = place;
  const description = `<p>${facilityTags.map((tag) => tag.name).join(' · ')}</p><p>No booking needed: just come by.</p>`;
  return { id, name, image, latitude, longitude, description, invisible: true };
};

/** The paths of a set's tile and list pictures, each with the path to draw: where the set shows no captions, that of a lettered picture. */
export const drawnPictures = (property: string): [path: string, drawn: string][] => {
  const set = setOf(property);
  return embeddedIn(set).flatMap(({ keys, document }) => {
    const cards = unnamedCards(set, document);
    return linksOf(document).flatMap<[string, string]>(({ link, area, file, isSocial }) => {
      if (area === 'icon') return [];
      if (cards.includes(link)) return [[`${area}/${file}`, `${area}/${letteredCard(file, link.titleHTML5)}`]];
      const folder = area === 'root' && set.homepage.localizedTiles ? `root/${keys.at(-1)}` : area;
      const drawn = area === 'root' ? letteredOnHome(set, file, link.titleHTML5) : letteredInList(set, file, link.titleHTML5, isSocial);
      return [[`${folder}/${file}`, `${folder}/${drawn}`]];
    });
  });
};
