/*
 * Joins the brand defaults, two theme colours and the page tree into the global settings.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { tamsora } from './zelmar-tamsora';

/**
 * Keys after the brand spread win over it.
 */
export const global: GlobalRecord = {
  ...brand('tamsora'),
  globalStyling: theme({ primary: '#0b6e75', secondary: '#b4443a' }),
  zelmalConfig: tamsora,
};
