import type { BookingRecord } from '../model';

export const activitiesAndRestaurants: BookingRecord = {
  myBookingsVisibleCategories: { activities: true, restaurantHistory: true },
};
