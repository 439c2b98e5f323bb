import { picturesOf } from '../../../environments/pictures';
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'pemmory',
  finalViewFacilityNormal: false,
  finalViewFacilityMapBtnStyle: { background: `url(${picturesOf('pemmory')('icon', 'map-white.svg')}) center / 28px no-repeat` },
  finalViewFacilitySliderLockSwipes: true,
  eventDetailPageCssClass: 'content pemmory',
  spaPageCssClass: 'pemmory',
};
