/*
 * Lays valquin's theme and page tree over the shared brand values, and turns the sidebar off.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { valquin } from './zelmar-valquin';

export const global: GlobalRecord = {
  ...brand('valquin'),
  globalStyling: theme({ primary: '#41622f', secondary: '#84502f' }),
  disableSidebar: true,
  zelmalConfig: valquin,
};
