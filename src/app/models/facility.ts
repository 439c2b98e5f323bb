/*
 * Turns a facility's links and menus into buttons of one common shape, and gathers its pictures.
 * Link buttons take their position from the link's own `nameOfClass`, while menu buttons take it
 * from the caller. The functions share no state and can be called in any order.
 */
import type { BannerLink, ButtonLink } from './banner-link';
import type { FacilityRecord } from './facility-record';
import type { MenuObject } from './menu-object';
import { recordsOf } from './records';

interface Button<Type extends string, Content> {
  readonly type: Type;
  readonly name?: string;
  /** Where the facility's screen places it. */
  readonly position?: string;
  readonly content: Content;
}

/**
 * Checking `type` narrows `content` to the matching link or menu type.
 */
export type FacilityButton = Button<'BUTTONLINK', ButtonLink> | Button<'BOOKINGLINK', BannerLink> | Button<'restaurantMenu', MenuObject>;

export const buttonLinks = ({ buttonlinks }: FacilityRecord): FacilityButton[] =>
  recordsOf(buttonlinks).map((content) => ({ type: 'BUTTONLINK', name: content.name, position: content.nameOfClass, content }));

export const bookingLinks = ({ bookinglinks }: FacilityRecord): FacilityButton[] =>
  recordsOf(bookinglinks).map((content) => ({ type: 'BOOKINGLINK', name: content.name, position: content.nameOfClass, content }));

/** One button per menu, or one per catalogue if `sliding` is set. */
export const menuButtons = ({ id: facilityId, restaurantMenus }: FacilityRecord, position?: string): FacilityButton[] => {
  const { settings, catalogsCategories } = restaurantMenus ?? {};
  const button = (name: string | undefined, part: Omit<MenuObject, 'settings' | 'facilityId'>): FacilityButton => ({
    type: 'restaurantMenu',
    name,
    position,
    content: { ...part, settings, facilityId },
  });
  // Absent settings count as not sliding. A catalogue of two menus gives two buttons then, but a
  // single one holding both if `sliding` is set.
  return recordsOf(catalogsCategories).flatMap(({ id, label, menus }) =>
    settings?.sliding
      ? [button(label, { menus: recordsOf(menus), id, label })]
      : recordsOf(menus).map((menu) => button(menu.title, { menus: [menu], id: menu.id })),
  );
};

/**
 * Skips absent and empty pictures but keeps the order, so an index doesn't identify the field:
 * with only `image` and `image3` set, `image3` is at index 1.
 */
export const facilityImages = ({ image, image2, image3, image4, image5 }: FacilityRecord): string[] =>
  [image, image2, image3, image4, image5].filter((picture) => !!picture) as string[];
