import type { IsList, PageTreeDocument, PageTreeLink, PageTreeNode, RootNode } from '../../models/page-tree';

const NO_PICTURE = ['', 'aaa', 'aaaa', 'dummy.png'];

interface Captioned {
  readonly class: string;
  readonly Title?: string | readonly string[];
  readonly titleHTML5?: string;
  readonly title?: string;
}

/** What a guest reads as the name of a node. */
export const captionOf = ({ Title, titleHTML5, title }: Captioned): string | undefined =>
  (typeof Title === 'string' ? Title : Title?.[0]) || titleHTML5 || title || undefined;

/** The node that an id names, be it a number or its text, or else a service code or the caption of a map. */
export const findNode = (document: PageTreeDocument | null, reference: string | number): PageTreeNode | undefined => {
  const nodes = document?.screens_data ?? {};
  if (reference !== '' && !Number.isNaN(Number(reference))) return nodes[Number(reference)];
  return Object.values(nodes).find((node) => 'title' in node && node.title === reference);
};

/** The line under a node's name. */
export const ownSubtitle = (node: PageTreeNode): string | undefined =>
  ('Subtitle' in node && node.Subtitle) || ('subtitle' in node && node.subtitle) || undefined;

/** The same by reference; of several nodes with one service code, the last that has one. */
export const subtitleOf = (document: PageTreeDocument | null, reference: string | number): string | undefined =>
  Object.entries(document?.screens_data ?? {})
    .filter(([id, node]) => id === String(reference) || ('title' in node && node.title === reference))
    .map(([, node]) => ownSubtitle(node))
    .findLast((text) => !!text);

export const rootOf = (document: PageTreeDocument): RootNode | undefined =>
  Object.values(document.screens_data).find((node): node is RootNode => node.class === 'Root' || node.class === 'ROOT');

/** Whether a map opens as a list of its categories; the text "0" says no. */
export const opensAsList = (isList: IsList | undefined): boolean => isList === true || isList === '1';

/** The file name, unless it stands for no picture. */
export const pictureName = (file: string | undefined): string | undefined => (file && !NO_PICTURE.includes(file) ? file : undefined);

/** Links in their order on menus and bars. */
export const inOrder = <L extends Pick<PageTreeLink, 'rootOrdering'>>(links: readonly L[]): L[] =>
  [...links].sort((a, b) => Number(a.rootOrdering || 0) - Number(b.rootOrdering || 0));

/** An entry of a menu or bar that the page tree makes. */
interface LinkEntry {
  readonly link: PageTreeLink;
  readonly caption: string;
  /** File name of the picture, or the name of an icon. */
  readonly picture?: string;
}

/** Links as entries of a menu or bar; the pictures belong to their order there. */
export const linkEntries = (
  document: PageTreeDocument,
  links: readonly PageTreeLink[] = [],
  pictures: readonly string[] = [],
): LinkEntry[] =>
  inOrder(links).map((link, i) => {
    const node = findNode(document, link.id ?? link.title);
    return { link, caption: (node && captionOf(node)) ?? '', picture: pictures[i] };
  });
