/*
 * Gathers the app-wide settings of the two costalusandro hotels. Brand comes first, then the
 * settings shared through lusandroApp, then the keys written here, each layer winning over the one
 * before.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroApp } from '../shared/lusandro';
import { theme } from '../shared/theme';
import { costaLusandro } from './zelmar-costalusandro';

const picture = picturesOf('costalusandro');

/**
 * The page trees are keyed by hotel id and the same id is passed to the builder, so key and
 * argument must change together.
 */
export const global: GlobalRecord = {
  ...brand('costalusandro'),
  ...lusandroApp,
  globalStyling: theme({ primary: '#155a8a', secondary: '#a8502f' }),
  versionCheck: true,
  defaultFeedback: [120],
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  cartButtonImage: picture('icon', 'cart.svg'),
  zelmalConfig: { 4: costaLusandro(4), 5: costaLusandro(5) },
};
