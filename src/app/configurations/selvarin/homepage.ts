import type { HomepageRecord } from '../model';
import { dimmed, logoAlone } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeRootEnableCaption: true,
  homeGenericContainerStyle: { 'padding-bottom': '8px' },
  homeGenericTileStyle: { '--tile-gap': '6px' },
  homeRootCssClass: 'caption-selvarin',
  homeRootContainerStyle: { '--app-radius': '0' },
  homeRootCaptionStyle: { 'letter-spacing': '0.08em' },
  cssClassName: 'content',
  cssLogo: 'plain-logo',
  logoWrapperStyle: dimmed('selvarin', 'pier-lake.jpg'),
  ...logoAlone('selvarin', [1]),
  logoStyle: { width: '64%' },
};
