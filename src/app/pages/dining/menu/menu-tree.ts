import { menuButtons } from '../../../models/facility';
import type { FacilityRecord } from '../../../models/facility-record';
import type { MenuNode, MenuObject } from '../../../models/menu-object';
import { recordsOf, textOf } from '../../../models/records';

/** A node's sub-menus: by position, or by key with whole numbers first and rising. */
export const childrenOf = ({ children }: MenuNode): readonly MenuNode[] => recordsOf(Object.values(children ?? {}));

/** Searches depth first, below the top menus. */
export const findNode = (menus: readonly MenuNode[], id: string): MenuNode | undefined => {
  for (const child of menus.flatMap(childrenOf)) {
    const found = Number(child.id) === Number(id) ? child : findNode([child], id);
    if (found) return found;
  }
  return undefined;
};

/** The URL of a node's PDF in a language, or else in English. */
export const pdfOf = ({ pdf }: MenuNode, language: string | undefined): string | undefined => {
  const inLanguage = (wanted?: string) => recordsOf(pdf).find(({ code }) => code === wanted);
  return (inLanguage(language) ?? inLanguage('en_us'))?.url;
};

/** The same catalogue or menu, from a newly fetched record of its facility. */
export const sameMenuIn = (facility: FacilityRecord | undefined, { id, facilityId }: MenuObject): MenuObject | undefined =>
  menuButtons({ ...facility, id: facilityId })
    .flatMap((button) => (button.type === 'restaurantMenu' ? [button.content] : []))
    .find((menu) => textOf(menu.id) === textOf(id));
