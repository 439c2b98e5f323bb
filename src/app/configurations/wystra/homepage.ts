/*
 * Describes a home page of slim tiles under a logo block with a coast road picture behind it.
 */
import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';

/**
 * The logoAlone spread comes last, so any key it returns wins over the same key above. In
 * logoWrapperStyle the backdrop comes first, and the two sizes after it win.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content wystra',
  homeRootCaptionStyle: { 'letter-spacing': '0.04em' },
  // Slim bands
  homeControllerContainerStyle: { '--tile-ratio': '3', '--tile-gap': '2px' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: { ...backdrop('wystra', 'coast-road-noon.jpg'), '--block-height': '180px', '--logo-height': '80%' },
  ...logoAlone('wystra', [1]),
};
