import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 6, 6, 12, 6, 6],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content quarnel',
  homeRootCssClass: 'caption-center',
  homeRootSpecificIndexStyle: { 4: 'caption-center caption-quarnel', 5: 'caption-center caption-quarnel' },
  cssClassName: 'content',
  logoWrapperStyle: backdrop('halvesk', 'quiet-water-noon.jpg'),
  ...logoAlone('halvesk', [3]),
};
