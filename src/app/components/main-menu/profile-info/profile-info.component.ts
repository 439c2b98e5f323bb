/*
 * Shows who is logged in and lets the guest log in or out. The user service's streams become
 * signals, from which the name, the detail rows and the room are derived, so the header follows
 * each login, logout or profile update by itself. Until both profile and stay have arrived, only
 * the login's own data is available. An anonymized guest is shown from that data alone, even after
 * the profile has loaded.
 */
import { Component, computed, inject, input, model } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronDownOutline, chevronForwardOutline, logInOutline, personCircle } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import type { ProfileRow } from '../../../configurations/model';
import { nameAndEmail } from '../../../configurations/shared/side-bar';
import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument } from '../../../models/page-tree';
import { UserService } from '../../../services/api/user.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { SideMenuService } from '../../../services/utils/view/side-menu.service';

const { sideBar = {} } = environment.hotelEnvironment.config;

/**
 * The detail rows when the configuration has no `listMap`. Each `keyValue` must be a key of the
 * merged `profile`.
 */
const ROWS: readonly ProfileRow[] = [
  ...nameAndEmail,
  { label: 'Profile.Mobile', keyValue: 'mobile' },
  { label: 'Profile.RoomNo', keyValue: 'roomNumber' },
  { label: 'Profile.checkInDate', keyValue: 'checkIn' },
  { label: 'Profile.checkOutDate', keyValue: 'checkOut' },
];

/** The back end's placeholder for an unknown value. */
const UNKNOWN = 'NO';

/** The side menu's header: the logged-in guest, or a login button. */
@Component({
  selector: 'app-profile-info',
  imports: [IonButton, IonIcon, TranslatePipe],
  templateUrl: './profile-info.component.html',
  styleUrl: './profile-info.component.css',
})
export class ProfileInfoComponent {
  private readonly links = inject(LinkOpenerService);
  private readonly sideMenu = inject(SideMenuService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  readonly document = input<PageTreeDocument>();
  /**
   * A model, so the parent can also fold the details from outside.
   */
  readonly profileIsOpen = model(false);

  protected readonly sideBar = sideBar;
  protected readonly icons = { person: personCircle, closed: chevronForwardOutline, open: chevronDownOutline, logIn: logInOutline };

  /**
   * `requireSync` makes `toSignal` throw if the stream has no value on subscription. The three
   * streams must therefore emit at once, even if only an empty value.
   */
  protected readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });
  private readonly profileInfo = toSignal(this.users.profileInfo, { requireSync: true });
  private readonly currentGuestInfo = toSignal(this.users.currentGuestInfo, { requireSync: true });

  protected readonly hideProfileInfo = computed(() => sideBar.hideProfileInfoSpecificHotelId?.[this.document()?.globals.hotelId ?? '']);
  private readonly isAnonymized = computed(() => this.userInfo()?.isAnonymized === 1);
  /**
   * Guest and stay in one record, with the stay's fields renamed to the keys that the rows use
   * (`checkin` becomes `checkIn`). If either is missing the record is empty, so a half-loaded
   * profile never shows.
   */
  private readonly profile = computed((): Readonly<Record<string, NumberOrText | undefined>> => {
    const [guest, stay] = [this.profileInfo(), this.currentGuestInfo()];
    return guest && stay ? { ...guest, roomNumber: stay.roomNumber, checkIn: stay.checkin, checkOut: stay.checkout } : {};
  });

  protected readonly name = computed(() => {
    const { name, surname } = this.profile();
    const login = this.userInfo();
    if (this.isAnonymized()) return login?.surname;
    // Falls back to the login's name until the profile has loaded.
    return [name, surname].filter((part) => !!part).join(' ') || login?.surname || login?.nickname;
  });
  /**
   * For an anonymized guest the two rows are fixed, stay even when empty, and aren't marked as the
   * room.
   */
  protected readonly details = computed(() => {
    const { surname = '', room = '' } = this.userInfo() ?? {};
    if (this.isAnonymized()) {
      return [
        { label: 'Reservation Surname', value: surname, isRoom: false },
        { label: 'Room No', value: room, isRoom: false },
      ];
    }
    return (sideBar.listMap ?? ROWS)
      .map(({ label, keyValue, ...texts }) => {
        // `texts` holds whatever else a configured row has: wordings for certain values, keyed by
        // the value.
        const value = this.profile()[keyValue];
        // Null, undefined and the placeholder become empty text, and the filter below drops the
        // row. A 0 becomes "0" and stays.
        const text = value === UNKNOWN ? '' : String(value ?? '');
        // With `{ label, keyValue, 1: 'Yes' }` the value 1 is shown as "Yes", and 2, which has no
        // wording, as "2". `hasOwn` keeps inherited names such as "toString" from matching.
        return { label, value: Object.hasOwn(texts, text) ? texts[text] : text, isRoom: keyValue === 'roomNumber' };
      })
      .filter(({ value }) => value);
  });
  /**
   * Taken from the finished rows, so it is undefined if the list has no room row, the room is
   * unknown or the guest is anonymized.
   */
  protected readonly room = computed(() => this.details().find(({ isRoom }) => isRoom)?.value);

  protected openProfileInfo(): void {
    this.profileIsOpen.update((isOpen) => !isOpen);
  }

  /** If the logout redirects to the property chooser, the guest also leaves the property. */
  protected logout(): void {
    // The route also decides below whether the property is left: the default "/sign-in" keeps it,
    // a route containing "landing" doesn't.
    const route = sideBar.redirectAfterLogout ?? '/sign-in';
    void this.sideMenu.close();
    this.users.signOut(route);
    if (route.includes('landing')) this.trees.leaveProperty();
  }

  protected async login(): Promise<void> {
    // Unlike the logout, this waits until the menu has closed before the sign-in begins.
    await this.sideMenu.close();
    await this.links.signIn();
  }
}
