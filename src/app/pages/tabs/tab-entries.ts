import type { TabButton, TabsRecord } from '../../configurations/model';
import type { PageTreeDocument, PageTreeLink } from '../../models/page-tree';
import { linkEntries, rootOf } from '../../models/page-tree';
import { pictureAddress } from '../../services/utils/backend/addresses';

/** A tab bar entry: a configured one, or a link of the page tree. */
export type TabEntry = Omit<TabButton, 'action'> & { readonly action?: TabButton['action'] | PageTreeLink };

const entriesFromPageTree = (document: PageTreeDocument): TabEntry[] => {
  const root = rootOf(document);
  return linkEntries(document, root?.slideBtns, root?.mainScrollImages).map(({ link, caption, picture }) => ({
    label: caption,
    src: picture && pictureAddress('tabs', picture),
    action: link,
  }));
};

/** A property's tab bar: the set's entries, then the page tree's, then the set's right-side entries. */
export const tabEntries = (tabs: TabsRecord, document: PageTreeDocument): TabEntry[] => {
  const { hotelId } = document.globals;
  const filterByProperty = (buttons: readonly TabButton[] = [], filtered?: boolean) =>
    buttons.filter(({ hotelIds }) => !filtered || !hotelIds || hotelIds.includes(Number(hotelId)));
  return [
    ...filterByProperty(tabs.buttons, tabs.specificHotelButtonsAction),
    ...entriesFromPageTree(document),
    ...filterByProperty(tabs.rightSideButtons, tabs.specificHotelRightButtonsAction),
  ];
};

export const showsTabBar = (tabs: TabsRecord, propertyId: string | number): boolean =>
  tabs.tabBarEnabled !== false && tabs.tabBarEnabledSpecificHotelId?.[propertyId] !== false;
