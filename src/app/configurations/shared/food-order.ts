/*
 * Offers presets for room service and table orders. The villa preset spreads the contactless one,
 * so a change to the payment methods or delivery options there reaches villas too.
 */
import type { FacilityReservationRecord, RoomServiceRecord } from '../model';

/**
 * The name serves as label and value alike, so rewording 'Cash' also changes the value that stands
 * for it.
 */
export const paymentMethods = ['Room Charge', 'Credit Card', 'Cash'].map((name) => ({ label: name, value: name }));

export const contactlessRoomService: RoomServiceRecord = {
  deliveryOptions: true,
  showExtrasPrice: true,
  paymentsMethods: paymentMethods,
};

/** For villas: the order identifies the occupants, and there is no button to request a call back. */
export const villaRoomService: RoomServiceRecord = {
  ...contactlessRoomService,
  feeInfo: false,
  showRoomInput: true,
  reservationSurnameAsComment: true,
  numberOfPersonsAsComment: true,
  hideContactButton: true,
  footerButtonColor: 'var(--ion-color-primary-contrast)',
};

export const tableOrderToRoom: FacilityReservationRecord = { showRoomInput: true, showExtrasPrice: true };

export const themedOrderButton: RoomServiceRecord = {
  footerButtonColor: 'var(--ion-color-primary-contrast)',
  footerButtonBackgroundColor: 'var(--ion-color-primary)',
};
