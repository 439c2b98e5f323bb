/*
 * Assembles the property's global settings from shared helpers and its own hotel table, whose keys
 * also yield an address per hotel.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { fadingSlides } from '../shared/slides';
import { theme } from '../shared/theme';
import { brannock, preCheckInUrl } from './zelmar-brannock';

/**
 * The shared brand is spread first, so a key repeated below overrides it.
 */
export const global: GlobalRecord = {
  ...brand('brannock'),
  globalStyling: theme({ primary: '#5b3a63', secondary: '#4f6033', tertiary: '#8d6a3f' }),
  linkPageLogo: 'logo-page.png',
  hasLandingPage: true,
  landingPageSlideOpts: fadingSlides(),
  serviceIdsForCustomNavigation: ['25', '295', '41', '57', '9'],
  serviceCustomNavigationPerHotel: Object.fromEntries(Object.keys(brannock).map((hotel) => [hotel, preCheckInUrl(Number(hotel))])),
  zelmalConfig: brannock,
};
