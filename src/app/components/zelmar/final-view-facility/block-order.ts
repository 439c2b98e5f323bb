/** The parts of a facility's page between its pictures and its price. */
type Block = 'fontSize' | 'links' | 'name' | 'hours' | 'prices' | 'tags' | 'description';

const nameFirst: readonly Block[] = ['name', 'fontSize', 'links', 'hours', 'prices', 'tags', 'description'];
const nameAndHoursFirst: readonly Block[] = ['name', 'hours', 'fontSize', 'links', 'prices', 'tags', 'description'];
const hoursAndLinksFirst: readonly Block[] = ['hours', 'links', 'name', 'fontSize', 'prices', 'tags', 'description'];

const ORDERS: Readonly<Record<string, readonly Block[]>> = {
  silvanu: nameAndHoursFirst,
  tamsora: nameAndHoursFirst,
  nurbain: nameAndHoursFirst,
  yavrel: nameAndHoursFirst,
  zandrel: nameAndHoursFirst,
  pellathor: nameFirst,
  querrow: nameFirst,
  wystra: nameFirst,
  quellis: nameFirst,
  veltrano: hoursAndLinksFirst,
  corvessa: hoursAndLinksFirst,
  wendrel: ['fontSize', 'prices', 'tags', 'name', 'hours', 'description', 'links'],
};

/** The order of the page's blocks for a given look. */
export const blockOrder = (look = ''): readonly Block[] =>
  ORDERS[look] ?? ['fontSize', 'links', 'name', 'hours', 'prices', 'tags', 'description'];
