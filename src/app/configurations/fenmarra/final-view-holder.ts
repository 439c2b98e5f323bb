/*
 * Places the button for fenmarra's restaurant menus at 'infoleft'.
 */
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { restaurantMenusButtonPosition: 'infoleft' };
