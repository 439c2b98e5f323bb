/*
 * Holds a booking preset and two photo addresses for reuse, each address built from a property
 * key, a folder and a file name.
 */
import { picturesOf } from '../../../environments/pictures';
import type { BookingRecord } from '../model';

export const activitiesAndRestaurants: BookingRecord = {
  myBookingsVisibleCategories: { activities: true, restaurantHistory: true },
};

/** Photos that several sets share. */
export const itineraryPhoto = picturesOf('stayvane-demo')('scroll-view', 'beach.jpg');
export const bookingConnectedPhoto = picturesOf('yavrel')('profile', 'sea-view.jpg');
