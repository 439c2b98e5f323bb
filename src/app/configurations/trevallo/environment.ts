/*
 * Names the property 'trevallo' and turns on its home page's translate button.
 */
import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'trevallo', hasHomeTranslateBtn: true };
