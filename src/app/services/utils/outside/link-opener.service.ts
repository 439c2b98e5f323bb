import { inject, Service } from '@angular/core';
import { lastValueFrom } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { LocalStorage } from '../../../constants/local-storage';
import type { NumberOrText } from '../../../models/number-or-text';
import { isOnPhone } from '../../../native/on-phone';
import { DinnerReservationsService } from '../../api/dinner-reservations.service';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';
import { holdTab } from '../device/open-window';
import { PermissionDeviceService } from '../device/permission-device.service';
import { AlertService } from '../dialogs/alert.service';
import { ModalService } from '../dialogs/modal.service';
import { ShowToastService } from '../dialogs/show-toast.service';
import { injectTexts } from '../language/texts';
import { ZelmarService } from '../page-tree/zelmar.service';
import { ScreenService } from '../routing/screen.service';
import { EncryptionService } from './encryption.service';
import {
  alenoDinnerReservation,
  ihostReservation,
  leadsTo,
  type LinkGuest,
  taxiAddress,
  urlReplace,
  vidaZeduroReservation,
  withCodes,
} from './guest-links';

/** The checks and rewrites applied before a URL opens. Every link source also requires a login where the property wants one. */
interface LinkSourceRules {
  /** Which URLs need a stay within the booking window, in properties with that rule. */
  readonly nearStay?: 'all' | 'restricted';
  /** Adapt the URLs of external booking systems to the guest. */
  readonly systems?: boolean;
  /** Fill the guest's data into the placeholders of some URLs. */
  readonly guestData?: boolean;
  /** Insert reservation codes into URLs that match the property's rules. */
  readonly codes?: boolean;
  /** The login route, overriding the property's. */
  readonly signIn?: string;
}

const RULES_BY_SOURCE = {
  link: { nearStay: 'all', systems: true, guestData: true },
  button: { nearStay: 'restricted', guestData: true },
  tile: { systems: true, guestData: true, signIn: '/log-in' },
  plain: {},
  flowButton: { codes: true, signIn: '/sign-in' },
} satisfies Readonly<Record<string, LinkSourceRules>>;

/** The link's source, which selects the rules for opening it. */
export type LinkSource = keyof typeof RULES_BY_SOURCE;

const { config } = environment.hotelEnvironment;
const { global } = config;

const WITH_GUEST_DATA = ['timeslots', 'restaurant_bookings', 'guestportal', 'survey', 'spa'];
const OPENS_UNCHANGED = /^(tel|mailto):|\.pdf$/;
const DAY = 86_400_000;

const isRestricted = (url: string): boolean => !!global.restrictedUrls?.some((part) => url.includes(part));

/** Opens external URLs for the guest. */
@Service()
export class LinkOpenerService {
  private readonly alerts = inject(AlertService);
  private readonly browser = inject(BrowserService);
  private readonly dinner = inject(DinnerReservationsService);
  private readonly encryption = inject(EncryptionService);
  private readonly modals = inject(ModalService);
  private readonly permissions = inject(PermissionDeviceService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();
  private readonly toasts = inject(ShowToastService);
  private readonly trees = inject(ZelmarService);
  private readonly user = inject(UserService);

  async open(url = '', source: LinkSource = 'link'): Promise<void> {
    const rules: LinkSourceRules = RULES_BY_SOURCE[source];
    if (!url || (rules.nearStay === 'all' && !this.mayBook())) return;
    const address = rules.systems ? await this.adapt(url, source) : url;
    if (!address) return;

    if (isRestricted(address)) {
      if (!this.user.isLoggedIn()) return this.signIn(source);
      if (rules.nearStay === 'restricted' && !this.mayBook()) return;
    }
    const filled = rules.guestData ? await this.fill(address) : address;
    if (filled) await this.browser.open(rules.codes ? this.withCodes(filled) : filled);
  }

  /** Opens a URL that needs the reservation code; does nothing in properties without rules for codes. */
  async openWithCode(url: string): Promise<void> {
    if (global.advertUrls?.replace.length) await this.open(url, 'flowButton');
  }

  signIn(source: LinkSource = 'link'): Promise<void> {
    const { signIn }: LinkSourceRules = RULES_BY_SOURCE[source];
    return this.screens.open(signIn ?? global.authGuardRedirectPath ?? '/sign-in');
  }

  /** Whether the guest's stay is near enough to book; shows an alert if not. */
  mayBook(): boolean {
    const days = global.restrictBookingDaysPrior;
    const checkin = this.user.getUserInfo()?.checkin;
    if (!days || (checkin && Math.floor((Date.parse(checkin) - Date.now()) / DAY) < days)) return true;
    const message = `You should have an active room reservation at most ${days} days prior to arrival`;
    void this.alerts.presentTwoButtonAlert('', message, 'CONNECT MY BOOKING', 'Cancel', '/my-room-reservations', undefined, false);
    return false;
  }

  /** The guest's table-booking URL, for one restaurant or all; undefined if the guest must log in or the request fails. */
  async dinnerReservation(url: string, restaurant?: NumberOrText, source: LinkSource = 'link'): Promise<string | undefined> {
    if (!this.user.isLoggedIn()) {
      await this.signIn(source);
      return undefined;
    }
    const reply = await this.alertOnFailure(lastValueFrom(holdTab(this.dinner.getExternalCustomerIds())));
    if (!reply) return undefined;
    const { foreignReservationId: internal, didorazExternal } = reply.result ?? {};
    const kind = `${internal ? 'internal' : 'external'}Customer-${restaurant ? 'with' : 'without'}Restaurant`;
    const place = restaurant ? [restaurant] : [];
    const path = internal ? [kind, internal, ...place] : [kind, ...place, didorazExternal ?? ''];
    return url + path.map(encodeURIComponent).join('/');
  }

  /** Adapts the URL of an external booking system; resolves to undefined if the guest was sent elsewhere. */
  private async adapt(url: string, source: LinkSource): Promise<string | undefined> {
    if (url.includes('integrationType=aleno')) return alenoDinnerReservation(url, await this.guest());
    if (leadsTo('dinner_reservations', url)) return this.dinnerReservation(url, undefined, source);
    const isTaxi = leadsTo('taxi_app', url);
    const isExcursion = leadsTo('vidazeduro', url);
    if (!isTaxi && !isExcursion && !leadsTo('ihost', url)) return url;

    const isOpenToAll = isExcursion && source === 'link' && global.vidazeduroWithoutLogin;
    if (!this.user.isLoggedIn() && !isOpenToAll) {
      await this.signIn(source);
      return undefined;
    }
    if (isTaxi) return this.callACar(url);
    return isExcursion ? vidaZeduroReservation(url, await this.guest()) : ihostReservation(url, await this.guest());
  }

  private async callACar(url: string): Promise<string | undefined> {
    // In a browser, the taxi's own page asks for it.
    if (isOnPhone() && !(await this.permissions.grantLocationPermission())) {
      this.alerts.presentAlertMessageForLocationAccessNeeded();
      return undefined;
    }
    const reply = await this.alertOnFailure(lastValueFrom(holdTab(this.user.authenticateCab())));
    return reply && taxiAddress(url, reply.data?.token ?? '', await this.guest());
  }

  /** Resolves to undefined if the guest doesn't enter a required e-mail address. */
  private async fill(url: string): Promise<string | undefined> {
    const isMenu = !!settings.menuHost && url.includes(settings.menuHost);
    if (isMenu || OPENS_UNCHANGED.test(url) || !WITH_GUEST_DATA.some((part) => url.includes(part))) return url;

    const guest = await this.guest();
    let email = '';
    if (config.booking?.askForEmailIfDoesNotExistForGuestPortal && !guest.profile?.email) {
      email = localStorage.getItem(LocalStorage.emailForGuestPortal) ?? '';
      if (!email && url.includes('guestportal')) {
        email = await this.askForEmail();
        if (!email) return undefined;
      }
    }
    return urlReplace(url, guest, this.trees.getZelmarConfig()?.globals.hotelName, email);
  }

  private async askForEmail(): Promise<string> {
    const file = await this.toasts.load(() => import('../../../components/dialogs/input-modal/input-modal.component'));
    if (!file) return '';
    const message = this.text('Booking.askForEmailMessage');
    const inputs = { message, firstPrimaryButton: 'OK' };
    const email = (await this.modals.open(file.InputModalComponent, inputs, { cssClass: 'inputPopup', label: message }))?.trim() ?? '';
    if (email) localStorage.setItem(LocalStorage.emailForGuestPortal, email);
    return email;
  }

  private withCodes(url: string): string {
    return withCodes(url, global.advertUrls?.replace ?? [], this.user.getUserInfo(), (value, { salt, minLenght, alphabet }) =>
      this.encryption.encode(value, salt, minLenght, alphabet),
    );
  }

  /** On failure, shows an alert and resolves to undefined, so that nothing opens. */
  private async alertOnFailure<T>(reply: Promise<T>): Promise<T | undefined> {
    try {
      return await reply;
    } catch (failure) {
      this.alerts.presentFailure(failure);
      return undefined;
    }
  }

  /** Right after a login the records are still on their way, while the guest may already tap. */
  private async guest(): Promise<LinkGuest> {
    const profile = await lastValueFrom(holdTab(this.user.whenProfile()));
    return { login: this.user.getUserInfo(), profile, stay: this.user.getCurrentGuestInfo() };
  }
}
