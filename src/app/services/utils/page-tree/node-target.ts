import type { NodeLink } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import type {
  AdvertNode,
  FinalViewNode,
  ImgViewNode,
  NodeClass,
  PageTreeDocument,
  RootNode,
  ScrollViewNode,
  ServiceNode,
  SuperMapNode,
} from '../../../models/page-tree';
import { captionOf } from '../../../models/page-tree';

interface Kinds {
  root: RootNode;
  group: ScrollViewNode;
  content: FinalViewNode;
  service: ServiceNode;
  advert: AdvertNode;
  map: SuperMapNode;
  gallery: ImgViewNode;
  /** A class that the app doesn't know. */
  other: object;
  missing: undefined;
}

const KIND: Readonly<Record<NodeClass, keyof Kinds>> = {
  Root: 'root',
  ROOT: 'root',
  ScrollView: 'group',
  FinalView: 'content',
  'final-view': 'content',
  Service: 'service',
  Advert: 'advert',
  SuperMap: 'map',
  ImgView: 'gallery',
};

interface TargetBase {
  readonly id: NumberOrText;
  readonly caption?: string;
  /** The product of the back end for which the node stands. */
  readonly link?: NodeLink;
}

/** A resolved node, with the spellings of its class normalised to one `kind`. */
export type NodeTarget = { [K in keyof Kinds]: TargetBase & { readonly kind: K; readonly node: Kinds[K] } }[keyof Kinds];

/** Stands in for a node that a link marks as content but the document lacks. */
const EMPTY_CONTENT_NODE: FinalViewNode = {
  class: 'FinalView',
  Title: [],
  Subtitle: '',
  text: [],
  images: [],
  titleHTML5: '',
  hasTemplate: false,
};

const sameId = (a: NumberOrText | undefined, b: NumberOrText): boolean => Number(a) === Number(b);

/** The product that a node stands for. A link without the product or its type counts as missing. */
export const linkOf = (links: readonly NodeLink[] | undefined, node: NumberOrText): NodeLink | undefined =>
  links?.find(
    (link) => sameId(link.node, node) && (link.productType === 'facilitycategorygroup' ? link.group : link.productType && link.product),
  );

/** Resolves a node by its id, which may be a number or a numeric string. */
export const resolveNode = (
  document: PageTreeDocument,
  links: readonly NodeLink[] | undefined,
  id: NumberOrText,
  isContent = false,
): NodeTarget => {
  const node = document.screens_data[Number(id)] ?? (isContent ? EMPTY_CONTENT_NODE : undefined);
  return {
    id,
    kind: node ? (KIND[node.class] ?? 'other') : 'missing',
    node,
    caption: node && captionOf(node),
    link: linkOf(links, id),
  } as NodeTarget;
};
