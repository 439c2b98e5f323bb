import type { GlobalRecord } from '../model';

/** A property's URL at the external check-in service; the placeholders are filled from the guest's booking. */
export const webCheckInPage = (form: string): string => `https://www.example.com/check-in/${form}?code=booking_code&lastname=last_name`;

/** The alert for guests who are too early or too late for the web check-in; its button opens their bookings. */
export const webCheckInHours = (button: string, route: string): GlobalRecord => ({
  passportScanAlertTitle:
    'Check In is available 15 days prior to arrival and until 12:00 of the day prior to arrival. Please head to the Room Reservations section and connect your booking.',
  passportScanAlertButton: button,
  passportScanRedirect: [route],
});
