import type { HomepageRecord } from '../model';
import { dimmed, logoAlone } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 12, 12, 12, 12],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content wystra',
  homeRootSubtitleStyle: { width: '100%', padding: '4px', background: 'rgb(0 0 0 / 45%)' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: dimmed('quellis', 'garden-palms.jpg'),
  ...logoAlone('quellis', [2]),
};
