import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = {
  hotelName: 'zandrel',
  didorazUrl: 'https://tables.example.com/dinner_reservations/',
  additionalBookingTypes: { vidaZeduro: true },
};
