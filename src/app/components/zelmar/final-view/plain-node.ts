import type { Html } from '../../../models/page-tree';
import { pictureName } from '../../../models/page-tree';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import type { NodeTarget } from '../../../services/utils/page-tree/node-target';

/** The view model of a content page of the page tree. */
export interface PlainNode {
  readonly title?: string;
  readonly images: readonly string[];
  readonly text: Html;
}

/** Returns undefined for a node without content of its own. */
export const plainNode = ({ kind, node, caption }: NodeTarget): PlainNode | undefined => {
  if (kind !== 'content') return undefined;
  const images = node.images.filter(pictureName).map((file) => pictureAddress('final-view', file));
  return { title: caption, images, text: node.text };
};
