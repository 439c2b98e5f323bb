/*
 * Joins brand, colours and page tree for Quellis; the brand is spread first, so the keys written
 * here win over it.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { quellis } from './zelmar-quellis';

export const global: GlobalRecord = {
  ...brand('quellis'),
  globalStyling: theme({ primary: '#2b6658', secondary: '#4c5f8f', tertiary: '#9a7b4f' }),
  linkPageLogo: '2.png',
  hotelId: 2,
  zelmalConfig: quellis,
};
