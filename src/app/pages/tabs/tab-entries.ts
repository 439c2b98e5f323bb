import type { TabButton, TabsRecord } from '../../configurations/model';
import type { PageTreeDocument, PageTreeLink } from '../../models/page-tree';
import { linkEntries, rootOf } from '../../models/page-tree';
import { pictureAddress } from '../../services/utils/backend/addresses';

/** An entry of the bar: the configuration's own, or a link of the page tree. */
export type TabEntry = Omit<TabButton, 'action'> & { readonly action?: TabButton['action'] | PageTreeLink };

const ofPageTree = (document: PageTreeDocument): TabEntry[] => {
  const root = rootOf(document);
  return linkEntries(document, root?.slideBtns, root?.mainScrollImages).map(({ link, caption, picture }) => ({
    label: caption,
    src: picture && pictureAddress('tabs', picture),
    action: link,
  }));
};

/** The bar of a property: the set's own entries, the page tree's, and those that the set wants last. */
export const tabEntries = (tabs: TabsRecord, document: PageTreeDocument): TabEntry[] => {
  const { hotelId } = document.globals;
  const ofProperty = (buttons: readonly TabButton[] = [], filtered?: boolean) =>
    buttons.filter(({ hotelIds }) => !filtered || !hotelIds || hotelIds.includes(Number(hotelId)));
  return [
    ...ofProperty(tabs.buttons, tabs.specificHotelButtonsAction),
    ...ofPageTree(document),
    ...ofProperty(tabs.rightSideButtons, tabs.specificHotelRightButtonsAction),
  ];
};

export const showsTabBar = (tabs: TabsRecord, propertyId: string | number): boolean =>
  tabs.tabBarEnabled !== false && tabs.tabBarEnabledSpecificHotelId?.[propertyId] !== false;
