import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MenuController } from '@ionic/angular/menu-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { Platform } from '@ionic/angular/platform';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircleOutline, chevronBack, menu } from 'ionicons/icons';
import { catchError, EMPTY, filter, Subscription, switchMap, tap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { HomeControllerComponent } from '../../components/home-layouts/home-controller.component';
import { ImageHeaderComponent } from '../../components/image-header/image-header.component';
import { SlideDirective, SlidesComponent } from '../../components/slides/slides.component';
import { TranslateButtonsComponent } from '../../components/translate-buttons/translate-buttons.component';
import { HotelSettings, HotelSettingsService } from '../../services/api/hotel-settings.service';
import { NodeLinksService } from '../../services/api/node-links.service';
import { UserService } from '../../services/api/user.service';
import { pictureAddress } from '../../services/utils/addresses';
import { GlobalService } from '../../services/utils/global.service';
import { appLanguage } from '../../services/utils/language';
import { conditionHolds } from '../../services/utils/stay-conditions';
import { ThemeSwitcherService } from '../../services/utils/theme-switcher.service';
import { ZelmarService } from '../../services/utils/zelmar.service';
import { homeContent } from './home-content';
import { homeLook } from './home-look';
import { logoSizes } from './home-sizes';

const { hotelEnvironment } = environment;
const { global, homepage } = hotelEnvironment.config;

/** Above every handler of the UI kit. */
const HOME_PRIORITY = 9999;

/** The icons that configurations name. */
const ICONS: Readonly<Record<string, string>> = { menu, 'alert-circle-outline': alertCircleOutline };

const tilePicture = (file: string): string =>
  pictureAddress('root', hotelEnvironment.hotelName === 'wendrel' ? `${appLanguage()}/${file}` : file);

/** The first screen of the app: the property's picture and the ways into everything else. */
@Component({
  selector: 'app-home',
  imports: [
    HomeControllerComponent,
    ImageHeaderComponent,
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    IonTitle,
    IonToolbar,
    NgTemplateOutlet,
    SlideDirective,
    SlidesComponent,
    TranslateButtonsComponent,
    TranslatePipe,
  ],
  templateUrl: './home.page.html',
  styleUrl: './home.page.css',
})
export class HomePage {
  private readonly menus = inject(MenuController);
  private readonly nav = inject(NavController);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly platform = inject(Platform);
  private readonly router = inject(Router);
  private readonly hotelSettings = inject(HotelSettingsService);
  private readonly themes = inject(ThemeSwitcherService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);
  private readonly values = inject(GlobalService);

  protected readonly homepage = homepage;
  protected readonly global = global;
  protected readonly icons = { back: chevronBack };
  protected readonly headerIcon = ICONS[homepage.headerBtn ?? ''];
  protected readonly headerLeftIcon = ICONS[homepage.headerLeftBtn ?? ''];
  protected readonly logoBlockStyle = { ...logoSizes[hotelEnvironment.hotelName], ...homepage.logoWrapperStyle };
  protected readonly photoOf = (file: string) => pictureAddress('logos', file);

  private readonly document = toSignal(this.trees.zelmarConfig, { requireSync: true });
  protected readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly profileInfo = toSignal(this.users.profileInfo, { requireSync: true });
  protected readonly hasStay = computed(() => conditionHolds('loggedInWithStayDates', this.userInfo()));

  protected readonly look = computed(() => homeLook(homepage, String(this.document()?.globals.hotelId ?? ''), appLanguage()));
  protected readonly content = computed(() => homeContent(this.document(), homepage, tilePicture));

  protected readonly backToChooser = computed(() => !!global.hasLandingPage && (!this.userInfo() || !!homepage.backButtonAlwaysEnabled));
  protected readonly title = computed(() => (this.hasStay() && homepage.loggedInTitle) || this.look().title);
  protected readonly topLogoBox = computed(
    () => homepage.topLogoContainerStyle ?? (this.userInfo() ? homepage.topLogoLoggedInStyle : undefined) ?? homepage.topLogoLoggedOutStyle,
  );
  protected readonly guestName = computed(() => {
    const guest = this.userInfo();
    return guest?.isAnonymized === 1 ? guest.surname : this.profileInfo()?.name;
  });
  protected readonly notice = settings.informationPage ? homepage.topButton : undefined;
  protected readonly greets = !!hotelEnvironment.homeGuestInfo;

  /** Whether this is the page on top. */
  protected readonly isShown = signal(false);
  private backButtonLock?: Subscription;

  constructor() {
    this.trees.zelmarConfig
      .pipe(
        filter((document) => !!document),
        tap(() => {
          this.themes.onSetTheme();
          this.nodeLinks.loadNodeLinks().subscribe();
        }),
        switchMap(({ globals }) => this.hotelSettings.get(Number(globals.hotelId)).pipe(catchError(() => EMPTY))),
        takeUntilDestroyed(),
      )
      .subscribe(({ result }) => {
        if (result) this.take(result);
      });
  }

  protected ionViewWillEnter(): void {
    this.isShown.set(true);
    this.backButtonLock = this.platform.backButton.subscribeWithPriority(HOME_PRIORITY, () => undefined);
  }

  protected ionViewWillLeave(): void {
    this.isShown.set(false);
    this.backButtonLock?.unsubscribe();
  }

  protected headerButton(): void {
    void this.menus.open('main');
  }

  protected onNavigateToLogin(): void {
    void this.nav.navigateForward('/log-in');
  }

  protected onNavigateToSearchPage(): void {
    void this.nav.navigateForward('/tabs/home/search');
  }

  protected onNavigateToBook(): void {
    void this.nav.navigateForward('/tabs/home/booking');
  }

  /** Leaves the property, and the login with it. */
  protected goBack(): void {
    this.trees.leaveProperty();
    this.users.leave();
    void this.router.navigateByUrl(homepage.backpage ?? '/', { replaceUrl: true });
  }

  /** The tiles follow the page tree by themselves; what stands behind them comes anew. */
  protected doRefresh(refresher: HTMLIonRefresherElement): void {
    this.nodeLinks.loadNodeLinks().subscribe();
    void refresher.complete();
  }

  protected onShowCovidInfoPopup(): void {
    window.open(settings.informationPage, '_blank', 'location=yes');
  }

  private take({ currency = '', roomServiceChargePrice = '', roomserviceTimeAhead = '' }: HotelSettings): void {
    hotelEnvironment.currency = currency;
    hotelEnvironment.roomServiceChargePrice = roomServiceChargePrice;
    this.values.set('roomServiceTimeAhead', roomserviceTimeAhead);
  }
}
