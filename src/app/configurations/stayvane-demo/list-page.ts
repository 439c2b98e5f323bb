/*
 * Sets up the list page: one class, a header picture and pictures for seven page ids, built
 * through one helper that fixes the brand and picture group.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ListPageRecord } from '../model';

const picture = (file: string) => picturesOf('stayvane-demo')('scroll-view', file);

/**
 * The activitiesId, 196, is also a key of pageImgPerId, which gives it beach.jpg.
 */
export const listPage: ListPageRecord = {
  cssClassName: 'stayvane-demo',
  imgSrc: picture(''),
  pageImgPerId: {
    172: picture('garden.jpg'),
    174: picture('pool.jpg'),
    191: picture('spa.jpg'),
    192: picture('sailing.jpg'),
    193: picture('tennis.jpg'),
    196: picture('beach.jpg'),
    222: picture('town.jpg'),
  },
  showImageHeader: true,
  activitiesId: 196,
};
