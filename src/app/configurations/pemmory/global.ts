import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { pemmory } from './zelmar-pemmory';

export const global: GlobalRecord = {
  ...brand('pemmory'),
  globalStyling: theme({
    primary: '#0c2a4d',
    onPrimary: '#fdfaf3',
    secondary: '#8c6a1f',
    tertiary: '#b0413e',
    background: '#fbfaf6',
    itemBorder: '#ddd8c9',
  }),
  disableSidebar: true,
  dictionary: {
    14: 'specific-hotel-pages/pemmory/fast-check-in',
    21: 'specific-hotel-pages/pemmory/my-cruise',
    22: 'specific-hotel-pages/pemmory/my-balance',
    23: '/tabs/home/events1',
    37: 'specific-hotel-pages/pemmory/book-your-excursions',
    42: 'specific-hotel-pages/pemmory/crew-categories',
  },
  zelmalConfig: pemmory,
};
