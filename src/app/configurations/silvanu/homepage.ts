import type { HomepageRecord } from '../model';
import { dimmed, logoAlone, overPicture } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeGenericContainerStyle: { 'padding-bottom': '8px' },
  homeGenericTileStyle: { '--tile-ratio': '0.8' },
  homeRootTitleContainerStyle: { 'align-items': 'flex-start', 'justify-content': 'flex-end', 'text-align': 'start' },
  homeRootCaptionStyle: { 'font-weight': '300' },
  headerBtn: 'menu',
  headerToolbarStyle: { ...overPicture, top: '12px', right: '12px' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: dimmed('silvanu', 'coast-cove.jpg'),
  ...logoAlone('silvanu', [1]),
  logoStyle: { width: '64%' },
};
