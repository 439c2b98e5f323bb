import { computed, signal } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { HotelSettings } from '../../../models/hotel-settings';

const { hotelEnvironment } = environment;

/**
 * The current property's settings; null until the back end has sent them. `HotelSettingsService` keeps it up to date.
 * It is not a service, so that plain functions such as `priceText` can read it.
 */
export const hotelSettings = signal<HotelSettings | null>(null);

/** The text beside prices, such as "€". */
export const currency = computed(() => hotelSettings()?.currency ?? hotelEnvironment.currency);

/** The charge that the property adds to an order, as the property wrote it. */
export const roomServiceChargePrice = computed(() => hotelSettings()?.roomServiceChargePrice ?? hotelEnvironment.roomServiceChargePrice);

/** The lead time of room service and transport, in minutes; 0 without one. */
export const roomServiceTimeAhead = computed(() => Number(hotelSettings()?.roomserviceTimeAhead) || 0);
