import type { ConfigurationSet } from '../../src/app/configurations/model';
import type { PageTreeDocument, PageTreeNode, RootNode } from '../../src/app/models/page-tree';
import { nodeLinks } from './page-tree.ts';

/** Writes a tile's name into its picture, for properties that show no names over their tiles. */
const lettered = ({ buttons, image }: RootNode): string[] =>
  buttons.map(({ titleHTML5 = '' }, i) => (image[i] ?? '').replace('.', `--${titleHTML5}.`));

/** Leaves it to the back end to say what stands behind a node. */
const withoutPictures = (node: PageTreeNode): PageTreeNode => (node.class === 'FinalView' ? { ...node, images: ['aaa'] } : node);

/** The page tree as the owner of a property would fill it for the home screen that the configuration draws. */
export const forHome = (document: PageTreeDocument, { homepage }: ConfigurationSet): PageTreeDocument => {
  const nodes = { ...document.screens_data };
  const root = nodes[1] as RootNode;
  if (homepage.homeview === 'scrollableView') for (const { node } of nodeLinks) nodes[Number(node)] = withoutPictures(nodes[Number(node)]!);

  const places = homepage.buttonsSize ?? homepage.buttonSizeSpecificHotelId?.[document.globals.hotelId];
  const tiles = places && Math.max(4, places.flat().length);
  // Some have a place for quick buttons; where the configuration adds its own, the page tree has but one.
  const hasQuickButtons = homepage.flowButtonsContainerStyle ?? homepage.flowButtonStyle;
  const quickButtons = hasQuickButtons ? (homepage.customFlowButton ? 1 : 4) : 0;
  nodes[1] = {
    ...root,
    buttons: root.buttons.slice(0, tiles),
    image: homepage.homeRootEnableCaption === false || homepage.groupNameStyle ? lettered(root) : root.image,
    homeFlowButtons: root.homeFlowButtons?.slice(0, quickButtons),
    homeFlowImages: root.homeFlowImages?.slice(0, quickButtons),
  };
  return { ...document, screens_data: nodes };
};
