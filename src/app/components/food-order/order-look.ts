import { formatNumber } from '@angular/common';
import type { FoodOrderRecord } from '../../configurations/model/food-order';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { type Price, readPrice } from '../../services/utils/format/prices';
import { currency } from '../../services/utils/session/hotel-settings';

/** Formats a food's price with two decimals, and a line's or an order's in the property's pattern. An unreadable price counts as 0. */
export const foodPriceText = (price: Price, pattern = '1.2-2'): string =>
  `${formatNumber(readPrice(price) ?? 0, 'en-US', pattern)} ${currency()}`.trim();

const VEIL = 'color-mix(in srgb, var(--ion-background-color) 86%, transparent)';

/** The `--background` of a screen's content: the property's image, under a veil that keeps the texts readable. */
export const backgroundOf = ({ backgroundImage }: FoodOrderRecord): string | undefined =>
  backgroundImage && `linear-gradient(${VEIL}, ${VEIL}), url("${pictureAddress('room-service', backgroundImage)}") center / cover`;
