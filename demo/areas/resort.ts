/*
 * Serves a property's page tree, the links from its nodes to products, and its facilities. The
 * facility replies start from one shared list of categories, to which pictures, tables, lettering
 * and menus are added for the property in the route. The node links alone depend on the session,
 * because its earlier requests decide which set of links is returned.
 */
import type { FacilityRecord } from '../../src/app/models/facility-record.ts';
import type { FacilityCategory, FacilityGroup, NodeLink, NodeLinkResult } from '../../src/app/models/node-link.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import { withMenus } from '../dining/restaurant-menus.ts';
import { brand } from '../pictures/brand.ts';
import { embeddedIn, facilityOnMap, nodeLinksOf } from '../resort/embedded.ts';
import { categories, type Category, withPictures } from '../resort/facilities.ts';
import { forHome, lettered, letteredCard, namesInPictures } from '../resort/home.ts';
import { nodeLinks, treeOf } from '../resort/page-tree.ts';
import { setOf } from '../resort/sets.ts';
import { cuisineLinks, withTables } from '../resort/tables.ts';
import type { Session } from '../session.ts';
import { type Area, GUEST } from './area.ts';
import { groupPropertyName } from './group.ts';

/** Properties with a photo slider behind the home screen's logo; the others configure their own image. */
const SLIDERS = [
  'brannock',
  'derwyn',
  'dessarine',
  'halvesk',
  'pirrel',
  'quellis',
  'selvarin',
  'silvanu',
  'stayvane-demo',
  'wendrel',
  'wystra',
];

/** Properties whose tables Didoraz holds. */
const DIDORAZ = ['querrow', 'silvanu', 'yavrel', 'zandrel'];

/** Sets that have images for only one property id, whichever id is requested. */
const FIXED_ID: Readonly<Record<string, number>> = { tamsora: 2, halvesk: 3 };

/** The links of the set's own documents for a property, in all their languages, unless this browser has asked for the served tree. */
const nodeLinksFor = (session: Session, property: string, id: string): readonly NodeLink[] => {
  // Without embedded documents there is only the served tree to link to. The slashes around the
  // property keep a request for one property from matching another whose name merely contains it.
  const embedded = embeddedIn(setOf(property));
  const isServed = !embedded.length || session.requests.some(({ path }) => path.includes(`/${property}/mobile/public/pagetree/`));
  if (isServed) return [...nodeLinks, ...cuisineLinks];
  // The ids are compared as text, since the one from the route is a string. Documents of the set's
  // other hotels add nothing.
  const links = embedded.flatMap(({ document }) => (String(document.globals.hotelId) === id ? nodeLinksOf(document) : []));
  // The map leaves one link per node. When several documents link the same node, the last link
  // wins but keeps the first one's position.
  return [...new Map(links.map((link) => [link.node, link])).values()];
};

/** Draws the category's name into its image for sets whose category tiles have no caption. */
const withNameInImage = (property: string, category: Category): Category => {
  // A set without a scrollViewHolder, or without this flag, counts as having captions, so its
  // images stay as they are.
  const hasCaption = !setOf(property).scrollViewHolder?.disableFacilityCategoryGroupCaption;
  return hasCaption || !category.image ? category : { ...category, image: lettered(category.image, category.name), subtitle: undefined };
};

/**
 * The category's name goes into the image before the pictures are resolved for the property. The
 * facilities are built from the original category and replace those that the spread brings along.
 */
export const withImages = (property: string, category: Category) => ({
  ...withPictures(property, withNameInImage(property, category)),
  facilities: category.facilities.map((facility) => {
    const record = withTables(property, withPictures(property, facility));
    // Facilities are lettered under a different condition from categories, and a record without an
    // image is returned as it is.
    return record.image && namesInPictures(setOf(property)) ? { ...record, image: letteredCard(record.image, record.name) } : record;
  }),
});

/** The page tree, the products behind its nodes, and the facilities. */
export const resort: Area = (server) => {
  server.get(`${GUEST}/public/pagetree/extract/:id/iphone/:language`, (c) => {
    const { property, id } = c.req.param();
    const set = setOf(property);
    // The group's name is used only where the set has a landing page and the id has a name. In any
    // other case the brand's words are joined with spaces.
    const name = (set.global.hasLandingPage && groupPropertyName(property, Number(id))) || brand(property).name.join(' ');
    // These switches combine the lists above, single property names and the set's own
    // configuration, so a new property may need an entry in more than one place.
    const features = {
      hasSlider: SLIDERS.includes(property),
      hasSocial: !!set.scrollViewHolder?.isCaptionEnabledByType,
      hasTables: DIDORAZ.includes(property),
      hasFinder: property === 'drumvale',
      hasPaperless: property === 'stayvane-demo',
      hasMapTab: set.map?.superMapId === 213,
      activitiesId: set.listPage?.activitiesId,
    };
    // The fixed id replaces the requested one in the tree only: halvesk asked for id 1 gets the
    // tree of id 3, while the name above was looked up with 1.
    return c.json(forHome(treeOf(FIXED_ID[property] ?? Number(id), name, features), set));
  });

  server.get(`${GUEST}/nodelink/list.json/:id`, (c) =>
    c.json({ result: nodeLinksFor(c.get('session'), c.req.param('property'), c.req.param('id')) } satisfies NodeLinkResult),
  );

  server.get(`${GUEST}/facilityinfo/facility/:id/show.json/:language`, (c) => {
    const { property, id } = c.req.param();
    const facility = categories.flatMap((category) => category.facilities).find((record) => record.id === Number(id));
    // An id that no category holds is looked up on the property's map instead. Such a record skips
    // the pictures and tables but still goes through the menus.
    const result = facility ? withTables(property, withPictures(property, facility)) : facilityOnMap(property, Number(id));
    return c.json({ result: result && withMenus(c.req, result) } satisfies ResultOf<FacilityRecord | undefined>);
  });

  server.get(`${GUEST}/facilityinfo/facilitycategory/:id/show.json/:language`, (c) => {
    const category = categories.find(({ id }) => id === Number(c.req.param('id')));
    const found = category && withImages(c.req.param('property'), category);
    // Menus are added last, to facilities that already have their pictures. An unknown category
    // leaves the result undefined, which JSON omits, so the reply is an empty object.
    const result = found && { ...found, facilities: found.facilities.map((facility) => withMenus(c.req, facility)) };
    return c.json({ result } satisfies ResultOf<FacilityCategory | undefined>);
  });

  server.get(`${GUEST}/public/facilitycategory/bygroup/show.json/:group/:id/:language`, (c) => {
    // A group without categories gives an empty list. The facilities in this reply come without
    // the step that adds menus.
    const group = categories.filter((category) => category.group === c.req.param('group'));
    return c.json({ result: group.map((category) => withImages(c.req.param('property'), category)) } satisfies ResultOf<FacilityGroup[]>);
  });
};
