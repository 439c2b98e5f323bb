/*
 * Builds the derwyn tab bar by turning each shared button into two, one per property, with its own
 * picture.
 */
import type { TabButton, TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, loyalty } = tabButtonsOf('derwyn');

/** The same entry for both properties, with pictures of their own. */
const ofBoth = (button: TabButton & { readonly src: string }): readonly TabButton[] =>
  [1, 2].map((property) => ({ ...button, src: button.src.replace('.svg', `-${property}.svg`), hotelIds: [property] }));

/**
 * The spread gives profile for 1, profile for 2, then notifications for 1 and 2. A picture 'x.svg'
 * becomes 'x-1.svg' and 'x-2.svg', so both files must exist; a name without '.svg' would stay
 * unchanged.
 */
export const tabs: TabsRecord = {
  imgStyle: { height: '28px' },
  specificHotelButtonsAction: true,
  specificHotelRightButtonsAction: true,
  buttons: [...ofBoth(profile), ...ofBoth(notifications)],
  rightSideButtons: ofBoth(loyalty),
};
