/*
 * Builds the side menu as one flat list from two sources, the configuration and the property's
 * page tree. Both are brought into the same row shape, and `menuRows` joins them in a fixed order:
 * configured entries, links of the page tree, the way back to the chooser, the app settings and
 * the bottom entries. The login state and the property decide which of these groups appear.
 */
import type { ConfigurationSet, PropertyEnvironment, SideMenuItem } from '../../../configurations/model';
import type { PageTreeDocument, PageTreeLink } from '../../../models/page-tree';
import { linkEntries, rootOf } from '../../../models/page-tree';
import { pictureAddress } from '../../../services/utils/backend/addresses';

/** A row of the side menu: an entry of the configuration, or a link of the page tree with its caption. */
export interface MenuRow {
  readonly icon?: string;
  readonly image?: string;
  readonly item?: SideMenuItem;
  readonly link?: PageTreeLink;
  readonly caption?: string;
  /** Keeps the menu open behind the row's confirmation alert. */
  readonly staysOpen?: boolean;
}

const APP_SETTINGS: SideMenuItem = { label: 'App Settings', icon: 'settings-outline', link: '/tabs/home/app-settings' };
const GO_TO_ROOT: SideMenuItem = { label: 'MainMenu.GoToRoot', icon: 'home', function: 'navigateToRootAndLogout' };

/**
 * An entry without an image keeps none, instead of getting an address that lacks a file name.
 */
const rowFromConfig = (item: SideMenuItem): MenuRow => ({
  icon: item.icon,
  image: item.image && pictureAddress('sidebar', item.image),
  item,
});

const rowsFromPageTree = (document: PageTreeDocument): MenuRow[] => {
  const root = rootOf(document);
  // The ending decides how a picture is shown: "last.png" becomes an image address, while
  // "sunny-outline", or no picture at all, goes to `icon`.
  return linkEntries(document, root?.mainBtns, root?.slideBtnsImages).map(({ link, caption, picture }) => ({
    link,
    caption,
    ...(picture?.endsWith('.png') ? { image: pictureAddress('sidebar', picture) } : { icon: picture }),
  }));
};

/** All rows of the menu, for a guest who is logged in or not. */
export const menuRows = (
  { global, sideBar = {} }: Pick<ConfigurationSet, 'global' | 'sideBar'>,
  { authorizedNavigation }: Pick<PropertyEnvironment, 'authorizedNavigation'>,
  document: PageTreeDocument,
  isLoggedIn: boolean,
): MenuRow[] => {
  if (authorizedNavigation && !isLoggedIn) return [];
  const { menuItems = [], specificHotelMenuItems, menuItemsNeedLogin, menuItemsBottom = [], logoutImg } = sideBar;
  // Entries for one hotel follow the general ones. A hotel without a list of its own adds nothing.
  const own = [...menuItems, ...(specificHotelMenuItems?.[document.globals.hotelId] ?? [])];
  const goToRoot = { item: GO_TO_ROOT, staysOpen: true, ...(logoutImg ? { image: logoutImg } : { icon: GO_TO_ROOT.icon }) };
  // A configured entry with the same function takes the place of the built-in row, so guests don't
  // see two ways to the chooser.
  const hasOwnGoToRoot = own.some((item) => item.function === GO_TO_ROOT.function);
  return [
    ...(isLoggedIn || !menuItemsNeedLogin ? own.map(rowFromConfig) : []),
    ...rowsFromPageTree(document),
    ...(isLoggedIn && global.hasLandingPage && !hasOwnGoToRoot ? [goToRoot] : []),
    ...[APP_SETTINGS, ...menuItemsBottom].map(rowFromConfig),
  ];
};
