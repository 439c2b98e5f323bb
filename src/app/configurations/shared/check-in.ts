import type { GlobalRecord } from '../model';

/** Tells guests who are too early or too late for the web check-in, and leads them to their bookings. */
export const webCheckInHours = (button: string, route: string): GlobalRecord => ({
  passportScanAlertTitle:
    'Check In is available 15 days prior to arrival and until 12:00 of the day prior to arrival. Please head to the Room Reservations section and connect your booking.',
  passportScanAlertButton: button,
  passportScanRedirect: [route],
});
