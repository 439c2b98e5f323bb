import { computed, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { map } from 'rxjs';
import type { ByTier } from '../../../configurations/model';
import type { CurrentGuestInfo } from '../../../models/login';
import { UserService } from '../../../services/api/user.service';
import { LoaderService } from '../../../services/utils/view/loader.service';

type TierCard = CurrentGuestInfo['externalLoyalty'];

/**
 * The guest's card in an outside scheme, as it was when the page opened. It is read again only when the stay record comes or goes,
 * so that it ends with the login. Call it in an injection context.
 */
export const injectTierCard = (): Signal<TierCard> => {
  const users = inject(UserService);
  const hasStay = toSignal(users.currentGuestInfo.pipe(map(Boolean)));
  inject(LoaderService).waitWhile(() => !hasStay());
  return computed(() => (hasStay() ? users.getCurrentGuestInfo()?.externalLoyalty : undefined));
};

/** The entry of a table for a card's tier. */
export const ofTier = <T>(table: ByTier<T> | undefined, card: TierCard): T | undefined =>
  Object.entries(table ?? {}).find(([tier]) => tier === String(card?.level).toLowerCase())?.[1];
