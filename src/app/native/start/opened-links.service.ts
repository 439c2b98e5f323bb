import { inject, Service } from '@angular/core';
import { catchError, EMPTY } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import { UserService } from '../../services/api/user.service';
import { appLanguage } from '../../services/utils/language/language';
import { ZelmarService } from '../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../services/utils/routing/screen.service';
import { storedHotel } from '../../services/utils/session/stored-hotel';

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
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  open(url: string): void {
    const link = readLink(url);
    if (!link || !this.trees.hasProperty(link.hotelId)) return;
    const isCurrent = this.trees.isCurrentProperty(link.hotelId);
    if (!isCurrent && storedHotel()) this.resetApp(`/sclak-keys?code=${encodeURIComponent(link.code)}`);
    else void this.screens.open('/sclak-keys', {}, { queryParams: { code: link.code } });
    if (!isCurrent) {
      this.trees
        .chooseProperty(link.hotelId)
        .pipe(catchError(() => EMPTY))
        .subscribe();
    } else if (!localStorage.getItem(LocalStorage.groupHotelId)) localStorage.setItem(LocalStorage.groupHotelId, link.hotelId);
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
