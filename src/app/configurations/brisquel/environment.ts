/*
 * Names the Brisquel property and enables iHost as an additional booking type.
 */
import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'brisquelhotel', additionalBookingTypes: { iHost: true } };
