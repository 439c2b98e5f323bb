/*
 * Describes the fields of bookings and guest profiles: their labels, the codes of their values and
 * their order. The longer table lists spread the shorter ones, so a change to tableDetails reaches
 * the three lists built on it, while reservationDetails and profileDetails stand alone.
 */
import type { DetailsField } from '../model';

/**
 * Table bookings and reservations share this pattern, so changing it alters the dates of both.
 */
const DAY = 'EEE. dd MMM. yyyy';

const restaurant: DetailsField = { label: 'Restaurant', code: 'restaurant', type: 'normal' };
const reservationNumber: DetailsField = { label: 'Reservation Number', code: 'reservationNumber', type: 'normal' };

/** The details of a table booking before its time is chosen. */
export const tableDetails: readonly DetailsField[] = [
  { label: 'Reservation name', code: 'name', codeTwo: 'surname', type: 'dual' },
  { label: 'Guests', code: 'guests', type: 'normal' },
  { label: 'Date', code: 'dateTimestamp', type: 'date', dateView: DAY },
];
export const tableDetailsWithTime: readonly DetailsField[] = [...tableDetails, { label: 'Time', code: 'time', type: 'normal' }];
/**
 * Spreading keeps the order of the source: Restaurant, Reservation name, Guests, Date, Time.
 */
export const tableConfirmation: readonly DetailsField[] = [restaurant, ...tableDetailsWithTime];
/**
 * The number comes sixth, after the time.
 */
export const tableConfirmationWithNumber: readonly DetailsField[] = [...tableConfirmation, reservationNumber];

/** One booked table, treatment, activity or event. */
export const reservationDetails: readonly DetailsField[] = [
  { label: 'Date', code: 'startDateTimestamp', type: 'date', dateView: DAY },
  { label: 'Time', code: 'startDateTimestamp', type: 'date', dateView: 'HH:mm' },
  { label: 'Guests', code: 'persons', type: 'normal' },
  { label: 'Booking name', code: 'reservationFirstName', codeTwo: 'reservationLastName', type: 'dual' },
  { label: 'Email', code: 'reservationEmail', type: 'normal' },
  { label: 'Room number', code: 'room', type: 'normal' },
];

export const profileDetails: readonly DetailsField[] = [
  { label: 'First Name', code: 'name', type: 'normal' },
  { label: 'Last Name', code: 'surname', type: 'normal' },
  { label: 'Email address', code: 'email', type: 'normal' },
  { label: 'Phone number', code: 'mobile', type: 'normal' },
  { label: 'Nationality', code: 'nationality', type: 'normal' },
];
