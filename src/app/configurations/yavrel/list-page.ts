/*
 * Sets up the list page for the activities, with an image header, a bookings button and a count of
 * results.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ListPageRecord } from '../model';

/**
 * Fixes brand and folder for the pictures below.
 */
const picture = (file: string) => picturesOf('yavrel')('scroll-view', file);

/**
 * 307 is the Activities list in the page tree; a new id there has to be entered in all three
 * places here.
 */
export const listPage: ListPageRecord = {
  imgSrc: picture(''),
  pageImgPerId: { 307: picture('sailing.jpg') },
  showImageHeader: true,
  getGroupImage: true,
  activitiesId: 307,
  hideBackButtonIds: [307],
  showBookingsButton: true,
  reservationsNavigateKey: 'FACILITY',
  showResultsCount: true,
};
