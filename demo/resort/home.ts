import type { ConfigurationSet, HomepageRecord } from '../../src/app/configurations/model';
import type { PageTreeDocument, PageTreeNode, RootNode } from '../../src/app/models/page-tree';
import { nodeLinks } from './page-tree.ts';

/** The picture with a name on it, for properties that show no names of their own. */
export const lettered = (file: string, name = ''): string => file.replace('.', `--${name}.`);

/** The picture of a home menu's card. A list that shows it again, beside a caption, shows it without the name. */
export const letteredCard = (file: string, name = ''): string => lettered(file, `~${name}`);

/** Whether the home menu leaves all names to the pictures. */
export const namesInPictures = ({ homepage }: ConfigurationSet): boolean => !!homepage.groupNameStyle;

/** The picture of a home tile, lettered if the set shows no caption there. */
export const letteredOnHome = (set: ConfigurationSet, file: string, name?: string): string => {
  if (namesInPictures(set)) return lettered(file, `-${name}`);
  return set.homepage.homeRootEnableCaption === false ? lettered(file, name) : file;
};

/** The same for a tile of a list. */
export const letteredInList = ({ scrollViewHolder }: ConfigurationSet, file: string, name?: string, isSocial = false): string =>
  scrollViewHolder?.isCaptionEnabled === false || (isSocial && scrollViewHolder?.isCaptionEnabledByType?.social === false)
    ? lettered(file, name)
    : file;

const withLetteredTiles = (set: ConfigurationSet, node: PageTreeNode): PageTreeNode =>
  node.class === 'ScrollView'
    ? { ...node, image: node.image.map((file, i) => letteredInList(set, file, node.buttons[i]?.titleHTML5)) }
    : node;

/** Leaves it to the back end to say what stands behind a node. */
const withoutPictures = (node: PageTreeNode): PageTreeNode => (node.class === 'FinalView' ? { ...node, images: ['aaa'] } : node);

/** How many quick buttons the home screen has room for; where the configuration adds its own, the page tree has but one. */
const quickButtonsOf = ({ customFlowButton, flowButtonsContainerStyle, flowButtonStyle }: HomepageRecord): number => {
  if (!flowButtonsContainerStyle && !flowButtonStyle) return 0;
  if (customFlowButton) return 1;
  return flowButtonStyle?.[2] && !flowButtonStyle[3] ? 3 : 4;
};

/** Entries of the page tree's menu, by the label under which a configuration may have them already. */
const MENU_ENTRIES: Readonly<Record<string, number>> = {
  'My Reservations': 77,
  'Tip of the day': 93,
  'Offer of the day': 94,
  'Common.MY STAY': 99,
};

/** The page tree's menu without the entries that the configuration's own menus have. */
const menuOf = ({ mainBtns, slideBtnsImages }: RootNode, { sideBar, profile }: ConfigurationSet, hotelId: string | number) => {
  const own = [...(sideBar?.menuItems ?? []), ...(sideBar?.specificHotelMenuItems?.[hotelId] ?? []), ...(profile?.profileMenu ?? [])];
  const isKept = (i: number) => !own.some(({ label }) => label in MENU_ENTRIES && MENU_ENTRIES[label] === mainBtns[i]?.id);
  return { mainBtns: mainBtns.filter((_, i) => isKept(i)), slideBtnsImages: slideBtnsImages.filter((_, i) => isKept(i)) };
};

/** The page tree as the owner of a property would fill it for the menu and the home screen that the configuration draws. */
export const forHome = (document: PageTreeDocument, set: ConfigurationSet): PageTreeDocument => {
  const { homepage } = set;
  const nodes = { ...document.screens_data };
  const root = nodes[1] as RootNode;
  if (homepage.homeview === 'scrollableView') {
    // Where groups are slides, only a category of facilities shows its entries; any other needs a picture of its own, as a map always does.
    const listed = nodeLinks.filter(({ productType }) => !homepage.showSwiperSlides || productType === 'facilitycategory');
    for (const { node } of listed) nodes[Number(node)] = withoutPictures(nodes[Number(node)]!);
    root.buttons.forEach(({ id, title }, i) => {
      const node = nodes[id ?? title];
      if (node?.class === 'SuperMap' || (homepage.showSwiperSlides && (node?.class === 'ScrollView' || node?.class === 'Service')))
        nodes[id ?? title] = Object.assign({ ...node }, { imageHTML5: root.image[i] });
    });
  }

  for (const id of Object.keys(nodes)) nodes[id] = withLetteredTiles(set, nodes[id]!);

  const places = homepage.buttonsSize ?? homepage.buttonSizeSpecificHotelId?.[document.globals.hotelId];
  // One size alone is that of the first tile.
  const tiles = places && (places.length === 1 ? 4 : places.flat().length);
  const quickButtons = quickButtonsOf(homepage);
  nodes[1] = {
    ...root,
    ...menuOf(root, set, document.globals.hotelId),
    buttons: root.buttons.slice(0, tiles),
    image: root.image.map((file, i) => letteredOnHome(set, file, root.buttons[i]?.titleHTML5)),
    homeFlowButtons: root.homeFlowButtons.slice(0, quickButtons),
    homeFlowImages: root.homeFlowImages.slice(0, quickButtons),
  };
  return { ...document, screens_data: nodes };
};
