import type { ConfigurationSet } from '../../src/app/configurations/model';
import type { PageTreeDocument, PageTreeNode, RootNode } from '../../src/app/models/page-tree';
import { nodeLinks } from './page-tree.ts';

/** Writes a tile's name into its picture, for properties that show no names over their tiles. */
const lettered = ({ buttons, image }: RootNode): string[] =>
  buttons.map(({ titleHTML5 = '' }, i) => (image[i] ?? '').replace('.', `--${titleHTML5}.`));

/** Leaves it to the back end to say what stands behind a node. */
const withoutPictures = (node: PageTreeNode): PageTreeNode => (node.class === 'FinalView' ? { ...node, images: ['aaa'] } : node);

/** The page tree as a property's home screen wants it. */
export const forHome = (document: PageTreeDocument, { homepage }: ConfigurationSet): PageTreeDocument => {
  const nodes = { ...document.screens_data };
  const root = nodes[1] as RootNode;
  const isMenu = homepage.homeview === 'scrollableView';
  if (isMenu) for (const { node } of nodeLinks) nodes[Number(node)] = withoutPictures(nodes[Number(node)]!);
  nodes[1] = {
    ...root,
    image: homepage.homeRootEnableCaption === false || homepage.groupNameStyle ? lettered(root) : root.image,
    // Where the property adds buttons of its own, the page tree has but one.
    ...(homepage.customFlowButton && {
      homeFlowButtons: root.homeFlowButtons?.slice(0, 1),
      homeFlowImages: root.homeFlowImages?.slice(0, 1),
    }),
  };
  return { ...document, screens_data: nodes };
};
