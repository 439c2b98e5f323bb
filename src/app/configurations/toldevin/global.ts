/*
 * Holds the global settings of a brand with two hotels, each with its own theme and page tree.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { toldevinGrand } from './zelmar-toldevin-grand';
import { toldevinLodge } from './zelmar-toldevin-lodge';

/**
 * Hotel ids 1 and 3 must be keys in both per-hotel maps. Page 29 in defaultFeedback is the
 * feedback service in the Grand's tree.
 */
export const global: GlobalRecord = {
  ...brand('toldevin'),
  globalStylingPerHotel: {
    1: theme({ primary: '#6a4a2c', onPrimary: '#fdf8f0', secondary: '#33635f', tertiary: '#a06b3b' }),
    3: theme({ primary: '#18294a', onPrimary: '#f5f8fd', secondary: '#5a5f9a', tertiary: '#8a9bc4' }),
  },
  logoWidth: '50%',
  hasLandingPage: true,
  defaultFeedback: [29],
  zelmalConfig: { 1: toldevinGrand, 3: toldevinLodge },
};
