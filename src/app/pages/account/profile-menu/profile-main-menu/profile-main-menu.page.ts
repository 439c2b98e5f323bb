import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { filter } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { BuildLineComponent } from '../../../../components/page/build-line/build-line.component';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import type { ProfileMenuFunction } from '../../../../configurations/model';
import { ScreenName } from '../../../../models/analytics';
import { isRefused } from '../../../../models/result-envelope';
import { ConnectBookingService } from '../../../../services/api/connect-booking.service';
import { PassportScanCheckInService } from '../../../../services/api/passport-scan-check-in.service';
import { UserService } from '../../../../services/api/user.service';
import { AccountDeletionService } from '../../../../services/utils/account/account-deletion.service';
import { GdprPreferencesService } from '../../../../services/utils/account/gdpr-preferences.service';
import { LegalDocumentsService } from '../../../../services/utils/account/legal-documents.service';
import { conditionHolds } from '../../../../services/utils/account/stay-conditions';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { BannerService } from '../../../../services/utils/navigation/banner.service';
import { NavigationService } from '../../../../services/utils/navigation/navigation.service';
import { ZelmarService } from '../../../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { profileEntries, type ProfileEntry } from './profile-entries';

const { global, profile } = environment.hotelEnvironment.config;

/** The profile menu of a logged-in guest. */
@Component({
  selector: 'app-profile-main-menu',
  imports: [BuildLineComponent, ImageHeaderComponent, IonContent, IonFooter, IonItem, IonList],
  templateUrl: './profile-main-menu.page.html',
  styleUrl: './profile-main-menu.page.css',
})
export class ProfileMainMenuPage {
  private readonly banners = inject(BannerService);
  private readonly bookings = inject(ConnectBookingService);
  protected readonly documents = inject(LegalDocumentsService);
  private readonly checkIn = inject(PassportScanCheckInService);
  private readonly gdpr = inject(GdprPreferencesService);
  private readonly deletion = inject(AccountDeletionService);
  private readonly navigation = inject(NavigationService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly config = profile;
  private readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  private readonly details = toSignal(this.users.profileInfo, { requireSync: true });
  private readonly document = toSignal(inject(ZelmarService).zelmarConfig.pipe(filter((document) => !!document)), { initialValue: null });

  private readonly menuItems = computed(() => profileEntries(this.document(), profile));
  protected readonly entries = computed(() => this.menuItems().filter(({ criteria }) => conditionHolds(criteria, this.guest())));
  protected readonly name = computed(() => {
    const [guest, details] = [this.guest(), this.details()];
    if (!details) return '';
    return guest?.isAnonymized === 1 ? guest.surname : [details.name, details.surname].filter(Boolean).join(' ');
  });

  private readonly functions: Readonly<Record<ProfileMenuFunction, () => void>> = {
    onLogout: () => this.onLogout(),
    onUnlickBooking: () => this.onUnlickBooking(),
    onCheckIn: () => void this.checkIn.onPassportScanCheckIn(),
    onEditMyGDPR: () => this.gdpr.open(),
    onTipPerDay: () => this.banners.fetchTipOfTheDay(true),
    onOfferPerDay: () => this.banners.fetchOfferOfTheDay(true),
    onAccountDeletion: () => this.deletion.onAccountDeletion(),
  };

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.profile);
  }

  protected onMapFunction({ id, path, function: name }: ProfileEntry): void {
    if (id) this.navigation.onFindZelmarAction(id);
    else if (path) void this.screens.open(`/${path.replace(/^\//, '')}`);
    else if (name) this.functions[name]();
  }

  private onLogout(): void {
    this.users.signOut(global.redirectAfterLogout ?? '/sign-in');
  }

  private onUnlickBooking(): void {
    const submission = this.sender.begin();
    const request = this.bookings.unlinkActiveReservation({ hotelId: '1' });
    this.sender.submit(request, { submission, refusal: { when: isRefused } }).subscribe(() => {
      // The reply has ended the session, or the stay can't be refreshed, and no screen shows the change.
      const tell = () => this.sender.tell(submission, '', this.text('registerBooking.unlinked'));
      if (!this.users.isLoggedIn()) return tell();
      this.sender
        .submit(this.users.onUpdateUserInfo(), { submission, refusal: false, failed: tell })
        .subscribe((isUpdated) => isUpdated || tell());
      void this.screens.openRoot('/tabs/home');
    });
  }
}
