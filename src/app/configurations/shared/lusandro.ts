import type { GlobalRecord } from '../model';

/** The two hotels at Costa Lusandro; the residences beside them share their events. */
export const lusandroHotels = [
  { hotelId: '4', hotelName: 'Lusandro Bay' },
  { hotelId: '5', hotelName: 'Lusandro Village' },
];

export const lusandroEventAreas: GlobalRecord['eventFilterObject'] = [
  { label: 'All Areas', value: null },
  ...lusandroHotels.map(({ hotelId, hotelName }) => ({ label: hotelName, value: hotelId })),
];
