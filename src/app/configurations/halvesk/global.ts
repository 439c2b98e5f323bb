import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { halvesk } from './zelmar-halvesk';

export const global: GlobalRecord = {
  ...brand('halvesk'),
  globalStyling: theme({
    primary: '#1c3f5f',
    onPrimary: '#f4f8fb',
    secondary: '#a23b2a',
    onSecondary: '#fff9f6',
    tertiary: '#5b7c8d',
    headingFont: SANS,
  }),
  zelmalConfig: halvesk,
};
