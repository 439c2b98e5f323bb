import { inject, Injector, Service } from '@angular/core';
import type { Subscription } from 'rxjs';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';
import { UserService } from '../../services/api/user.service';
import { lateAlerts } from '../../services/utils/dialogs/late-alerts';
import { appLanguage } from '../../services/utils/language/language';
import { UnknownProperty, ZelmarService } from '../../services/utils/page-tree/zelmar.service';
import { arrivals } from '../../services/utils/routing/browser-steps';
import { ScreenService } from '../../services/utils/routing/screen.service';
import { offersProperties, storedHotel } from '../../services/utils/session/stored-hotel';

/** Parses a deep link such as "scheme://host/5/ABC" into a property id and the code for its mobile keys. */
export const readLink = (url: string): { readonly hotelId: string; readonly code: string } | undefined => {
  const [, , , id = '', text = ''] = (url.split(/[?#]/)[0] ?? '').split('/');
  const hotelId = /^0*([1-9]\d{0,8})$/.exec(id)?.[1];
  try {
    const code = decodeURIComponent(text).trim();
    return hotelId && code ? { hotelId, code } : undefined;
  } catch {
    return undefined;
  }
};

/** Handles deep links. */
@Service()
export class OpenedLinksService {
  private readonly injector = inject(Injector);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  private pending?: Subscription;

  /**
   * Any web page can offer a link, so one to another property changes nothing until that property's page tree has come. Where the guest
   * can't choose a property, no link does it either.
   */
  open(url: string): void {
    const link = readLink(url);
    if (!link || !this.trees.hasProperty(link.hotelId)) return;
    this.pending?.unsubscribe();
    const isCurrent = this.trees.isCurrentProperty(link.hotelId);
    if (!isCurrent && offersProperties(environment.hotelEnvironment.config)) {
      const leave = storedHotel()
        ? () => this.resetApp(`/sclak-keys?code=${encodeURIComponent(link.code)}`)
        : () => this.openKeys(link.code);
      this.pending = this.trees.switchProperty(link.hotelId, leave).subscribe({ error: (failure: unknown) => void this.refuse(failure) });
      return;
    }
    if (isCurrent && !localStorage.getItem(LocalStorage.groupHotelId)) localStorage.setItem(LocalStorage.groupHotelId, link.hotelId);
    this.openKeys(link.code);
  }

  private openKeys(code: string): void {
    arrivals.next();
    void this.screens.open('/sclak-keys', {}, { queryParams: { code } });
  }

  private async refuse(failure: unknown): Promise<void> {
    const alerts = await lateAlerts(this.injector);
    if (failure instanceof UnknownProperty) alerts.presentAlertMessage('Error', 'The provided link is incorrect');
    else alerts.presentFailure(failure);
  }

  /** Resets the app for another property, keeping only the language, the id of the push inbox's owner, and an unsent logout. */
  private resetApp(next: string): void {
    this.users.leave(next);
    const kept = {
      [LocalStorage.language]: appLanguage(),
      [LocalStorage.lastCustomerId]: localStorage.getItem(LocalStorage.lastCustomerId),
      [LocalStorage.pendingLogout]: localStorage.getItem(LocalStorage.pendingLogout),
    };
    localStorage.clear();
    sessionStorage.clear();
    for (const [key, value] of Object.entries(kept)) if (value) localStorage.setItem(key, value);
  }
}
