import type { GlobalRecord } from '../model';

/** A property's page at the outside check-in service; the guest's booking takes the place of the placeholders. */
export const webCheckInPage = (form: string): string => `https://www.example.com/check-in/${form}?code=booking_code&lastname=last_name`;

/** Tells guests who are too early or too late for the web check-in, and leads them to their bookings. */
export const webCheckInHours = (button: string, route: string): GlobalRecord => ({
  passportScanAlertTitle:
    'Check In is available 15 days prior to arrival and until 12:00 of the day prior to arrival. Please head to the Room Reservations section and connect your booking.',
  passportScanAlertButton: button,
  passportScanRedirect: [route],
});
