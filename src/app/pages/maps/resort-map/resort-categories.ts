import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument, PoiCategory } from '../../../models/page-tree';
import { mapNode } from '../map-places';

/** The categories of the resort map and its list: those of the node, or without such a node those of the page tree's default map. */
export const resortCategories = (document: PageTreeDocument | null, id?: NumberOrText): readonly PoiCategory[] =>
  (mapNode(document, id) ?? (document?.globals.supermap || undefined))?.categories ?? [];
