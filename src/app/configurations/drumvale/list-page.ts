/*
 * Sets drumvale's list page. Id 111 gets a picture and a class through two separate maps, so a
 * changed id must change in both.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ListPageRecord } from '../model';

const picture = (file: string) => picturesOf('drumvale')('scroll-view', file);

export const listPage: ListPageRecord = {
  cssClassName: 'drumvale',
  imgSrc: picture(''),
  pageImgPerId: { 111: picture('garden.jpg') },
  showCustomHeader: true,
  showImageHeader: true,
  differentClassIds: { 111: 'secondStyleContainer' },
};
