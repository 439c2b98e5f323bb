import { inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { map } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { LoyaltyRecord } from '../../configurations/model';
import type { LoyaltyCustomerInfo } from '../../models/loyalty/loyalty-customer-info';
import { UserService } from '../../services/api/user.service';
import { phalconApi } from '../../services/utils/backend/addresses';

/** The set's loyalty record; without one, every switch is off. */
export const scheme: LoyaltyRecord = environment.hotelEnvironment.config.loyalty ?? {};

/** The logged-in guest's customer id, as a signal. Call it in an injection context. */
export const injectCustomerId = (): Signal<string | undefined> =>
  toSignal(inject(UserService).userInfo.pipe(map((login) => login?.customerId)), { requireSync: true });

/** The URL of the picture of a member's card. */
export const cardPicture = (member: LoyaltyCustomerInfo | null | undefined): string | undefined => {
  const file = member?.cardData?.card_img;
  return file ? phalconApi`img/loyalty/${file}` : undefined;
};
