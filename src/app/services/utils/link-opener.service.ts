import { inject, Service } from '@angular/core';
import { environment } from '../../../environments/environment';
import { UserService } from '../api/user.service';
import { BrowserService } from './browser.service';
import { ScreenService } from './screen.service';

/** Who opens the link: what stands between the guest and the address differs. */
export type LinkRoad = 'link' | 'button' | 'tile' | 'plain' | 'flowButton';

const { global } = environment.hotelEnvironment.config;

const SIGN_IN: Readonly<Partial<Record<LinkRoad, string>>> = { tile: '/log-in', flowButton: '/sign-in' };

/** Opens addresses outside the app for the guest. */
@Service()
export class LinkOpenerService {
  private readonly browser = inject(BrowserService);
  private readonly screens = inject(ScreenService);
  private readonly user = inject(UserService);

  async open(url = '', road: LinkRoad = 'link'): Promise<void> {
    if (!this.user.isLoggedIn() && global.restrictedUrls?.some((part) => url.includes(part))) return this.signIn(road);
    await this.browser.open(url);
  }

  signIn(road: LinkRoad = 'link'): Promise<void> {
    return this.screens.open(SIGN_IN[road] ?? global.authGuardRedirectPath ?? '/sign-in');
  }
}
