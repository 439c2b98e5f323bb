import { inject, Service } from '@angular/core';
import { catchError, EMPTY } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import { UserService } from '../../services/api/user.service';
import { appLanguage } from '../../services/utils/language/language';
import { ZelmarService } from '../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../services/utils/routing/screen.service';
import { storedHotel } from '../../services/utils/session/stored-hotel';

/** What a link such as "scheme://host/5/ABC" asks for: the keys of a property, with the code that opens them. */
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

/** Answers the links that open the app. */
@Service()
export class OpenedLinksService {
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  open(url: string): void {
    const link = readLink(url);
    if (!link) return;
    const present = storedHotel();
    if (present && present !== link.hotelId) this.startAnew();
    if (present === link.hotelId) localStorage.setItem(LocalStorage.groupHotelId, link.hotelId);
    else
      this.trees
        .chooseProperty(link.hotelId)
        .pipe(catchError(() => EMPTY))
        .subscribe();
    void this.screens.open('/sclak-keys', {}, { queryParams: { code: link.code } });
  }

  /** For another property the app is as new, but for its language and whose push messages lie in the inbox. */
  private startAnew(): void {
    this.users.leave();
    const kept = {
      [LocalStorage.language]: appLanguage(),
      [LocalStorage.lastCustomerId]: localStorage.getItem(LocalStorage.lastCustomerId),
    };
    localStorage.clear();
    sessionStorage.clear();
    for (const [key, value] of Object.entries(kept)) if (value) localStorage.setItem(key, value);
  }
}
