import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'stayvane-demo', webhotelierVouchers: true, customCountryList: true };
