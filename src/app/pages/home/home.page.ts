/*
 * Builds the home screen from two sources: the static configuration of the property and the page
 * tree, which arrives later and can change while the page is alive. Signals derive the look,
 * tiles, buttons and titles from the tree and the guest's login, so the template follows both.
 * Each new tree also runs enter() and then loads the hotel's settings, which take() writes into
 * the shared environment and values. The phone's back button is locked while this screen is the
 * one shown.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, effect, inject } from '@angular/core';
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
import { catchError, EMPTY, filter, map, switchMap, take, tap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { FlowButtonsComponent } from '../../components/flow-buttons/flow-buttons.component';
import { HomeControllerComponent } from '../../components/home-layouts/home-controller.component';
import { ImageHeaderComponent } from '../../components/image-header/image-header.component';
import { SlideDirective, SlidesComponent } from '../../components/slides/slides.component';
import { TranslateButtonsComponent } from '../../components/translate-buttons/translate-buttons.component';
import { ScreenName } from '../../models/analytics';
import type { PageTreeGlobals } from '../../models/page-tree';
import { HotelSettings, HotelSettingsService } from '../../services/api/hotel-settings.service';
import { NodeLinksService } from '../../services/api/node-links.service';
import { UserService } from '../../services/api/user.service';
import { pictureAddress } from '../../services/utils/addresses';
import { BannerService } from '../../services/utils/banner.service';
import { FirebaseCloudMessagingService } from '../../services/utils/firebase-cloud-messaging.service';
import { FirebaseAnalyticsService } from '../../services/utils/firebase-analytics.service';
import { GlobalService } from '../../services/utils/global.service';
import { appLanguage } from '../../services/utils/language';
import { conditionHolds } from '../../services/utils/stay-conditions';
import { ThemeSwitcherService } from '../../services/utils/theme-switcher.service';
import { ZelmarService } from '../../services/utils/zelmar.service';
import { homeContent } from './home-content';
import { HomeDialogs } from './home-dialogs';
import { homeLook } from './home-look';
import { flowPlaces, headerSizes, logoSizes } from './home-sizes';

/**
 * Kept as an object besides its parts, because take() writes the currency and the room service
 * charge into it for other code to read.
 */
const { hotelEnvironment } = environment;
const { config, hotelName } = hotelEnvironment;
const { global, homepage } = config;

/** Above every handler of the UI kit. */
const HOME_PRIORITY = 9999;

/** The icons that configurations name. */
const ICONS: Readonly<Record<string, string>> = { menu, 'alert-circle-outline': alertCircleOutline };

/**
 * One property keeps a set of tile pictures per language: with the language fr, pool.jpg becomes
 * fr/pool.jpg there and stays pool.jpg elsewhere.
 */
const tilePicture = (file: string): string => pictureAddress('root', hotelName === 'wendrel' ? `${appLanguage()}/${file}` : file);

/** The first screen of the app: the property's picture and the ways into everything else. */
@Component({
  selector: 'app-home',
  imports: [
    FlowButtonsComponent,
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
  providers: [HomeDialogs],
})
export class HomePage {
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly banners = inject(BannerService);
  /**
   * Comes from this component's own providers, so each instance of the page has its own dialogs.
   */
  private readonly dialogs = inject(HomeDialogs);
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

  protected readonly notificationCount = inject(FirebaseCloudMessagingService).notificationCount;

  protected readonly homepage = homepage;
  protected readonly global = global;
  protected readonly icons = { back: chevronBack };
  /**
   * A missing name, or one that ICONS does not list, gives undefined and thus no icon.
   */
  protected readonly headerIcon = ICONS[homepage.headerBtn ?? ''];
  /**
   * The configuration is spread last, so its styles win over the built-in sizes. A property in
   * neither gets an empty style.
   */
  protected readonly headerStyle = { ...headerSizes[hotelName], ...homepage.headerStyle };
  protected readonly logoBlockStyle = { ...logoSizes[hotelName], ...homepage.logoWrapperStyle };
  /**
   * Any place other than the default makes showsFlowButtons false.
   */
  protected readonly flowPlace = flowPlaces[hotelName] ?? 'picture';
  protected readonly backdrop = `url(${pictureAddress('background', 'background.jpg')})`;
  protected readonly photoOf = (file: string) => pictureAddress('logos', file);

  /**
   * With requireSync the source must emit at once on subscription, or toSignal throws. Until a
   * page tree is loaded this first value is empty, which the readers below allow for.
   */
  private readonly document = toSignal(this.trees.zelmarConfig, { requireSync: true });
  protected readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly profileInfo = toSignal(this.users.profileInfo, { requireSync: true });
  protected readonly hasStay = computed(() => conditionHolds('loggedInWithStayDates', this.userInfo()));

  /**
   * Before the tree arrives the hotel id is an empty text; the look is worked out again once the
   * id is known.
   */
  protected readonly look = computed(() => homeLook(homepage, String(this.document()?.globals.hotelId ?? ''), appLanguage()));
  protected readonly content = computed(() => homeContent(this.document(), homepage, tilePicture));

  /** Whether there is no picture but only what stands over it. */
  protected readonly isBare = computed(
    () => !this.look().imgLogoSrc && !this.look().imgLogoSrcLayer && !this.content().sliderPhotos.length,
  );

  /**
   * Needs a landing page to go back to. A logged-in guest gets the way back only if the
   * configuration keeps it enabled throughout.
   */
  protected readonly backToChooser = computed(() => !!global.hasLandingPage && (!this.userInfo() || !!homepage.backButtonAlwaysEnabled));
  /** A bar with a way back to the chooser has one to the menu, too. */
  protected readonly headerLeftIcon = computed(
    () => ICONS[homepage.headerLeftBtn ?? (this.backToChooser() && !this.headerIcon ? 'menu' : '')],
  );
  /**
   * An empty or missing loggedInTitle falls through to the title of the look, even for a guest
   * with a stay.
   */
  protected readonly title = computed(() => (this.hasStay() && homepage.loggedInTitle) || this.look().title);
  /**
   * A general style beats both others. A logged-in guest without a style of their own gets the
   * logged-out one.
   */
  protected readonly topLogoBox = computed(
    () => homepage.topLogoContainerStyle ?? (this.userInfo() ? homepage.topLogoLoggedInStyle : undefined) ?? homepage.topLogoLoggedOutStyle,
  );
  /**
   * Buttons and their pictures are separate lists, and both must have entries.
   */
  protected readonly hasFlowButtons = computed(() => !!this.content().flowButtons.length && !!this.content().flowButtonsImages.length);
  /**
   * Despite its name, the option asks for a stay with dates and not just for a login.
   */
  protected readonly showsFlowButtons = computed(
    () => this.flowPlace === 'picture' && this.hasFlowButtons() && (!homepage.showFlowButtonsOnlyOnLoggedIn || this.hasStay()),
  );
  /**
   * An anonymized guest is called by the surname of the login; everyone else by the name in the
   * profile, which is undefined until the profile is there.
   */
  protected readonly guestName = computed(() => {
    const guest = this.userInfo();
    return guest?.isAnonymized === 1 ? guest.surname : this.profileInfo()?.name;
  });
  /**
   * The button opens the information page, so it is left out where no such page is set.
   */
  protected readonly notice = settings.informationPage ? homepage.topButton : undefined;
  protected readonly greets = !!hotelEnvironment.homeGuestInfo;

  /** Whether the guest sees this screen; it stays alive under others. */
  protected readonly isShown = computed(() => {
    // Read for its dependency alone: router.url is no signal, so without this line the result
    // would stay at its first value.
    this.router.lastSuccessfulNavigation();
    // Matches /tabs/home and /tabs/home?x=1 but not /tabs/home/search.
    return /^\/tabs\/home(\?|$)/.test(this.router.url);
  });

  constructor() {
    // The phone's own back button does nothing here.
    effect((onCleanup) => {
      if (!this.isShown()) return;
      // The handler with the highest priority runs first, and since this one does not pass the
      // event on, no lower one runs.
      const lock = this.platform.backButton.subscribeWithPriority(HOME_PRIORITY, () => undefined);
      // Runs before the effect's next run and when the page is destroyed. Without it the back
      // button would stay dead on the screens above this one.
      onCleanup(() => lock.unsubscribe());
    });
    // A new tree cancels the settings request of the one before, so a late reply cannot overwrite
    // the new property's values. The error is caught inside switchMap: a failed request then ends
    // alone, and the outer stream goes on to serve the next tree.
    this.trees.zelmarConfig
      .pipe(
        filter((document) => !!document),
        tap(({ globals }) => this.enter(globals)),
        switchMap(({ globals }) => this.hotelSettings.get(Number(globals.hotelId)).pipe(catchError(() => EMPTY))),
        takeUntilDestroyed(),
      )
      .subscribe(({ result }) => {
        if (result) this.take(result);
      });
    // Must be called from the constructor, because takeUntilDestroyed() without an argument needs
    // the injection context.
    if (hotelEnvironment.homeBanner) this.fetchHomeBanner();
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
    // Replaces the history entry, so that going back from the chooser does not return to the
    // property just left.
    void this.router.navigateByUrl(homepage.backpage ?? '/', { replaceUrl: true });
  }

  /** The tiles follow the page tree by themselves; what stands behind them comes anew. */
  protected doRefresh(refresher: HTMLIonRefresherElement): void {
    // The refresher closes without waiting for this request.
    this.nodeLinks.loadNodeLinks().subscribe();
    void refresher.complete();
  }

  protected onShowCovidInfoPopup(): void {
    window.open(settings.informationPage, '_blank', 'location=yes');
  }

  /** What the app does each time a property comes up. */
  private enter({ hotelName: name }: PageTreeGlobals): void {
    // Runs for every tree that is not empty, and before the request for the hotel's settings
    // starts.
    this.themes.onSetTheme();
    this.nodeLinks.loadNodeLinks().subscribe();
    this.analytics.setScreenName(`${name} ${ScreenName.Home}`);
    this.banners.startChecking();
  }

  private fetchHomeBanner(): void {
    // Takes the first banner marked for the root. take(1) stands after the filters, so a property
    // without such a banner, or a failed request, does not use up the one chance, and a later tree
    // can still bring a banner.
    this.trees.zelmarConfig
      .pipe(
        filter((document) => !!document),
        switchMap(({ globals }) => this.banners.homeBanner(globals.hotelId, appLanguage()).pipe(catchError(() => EMPTY))),
        map((banners) => banners.find(({ showInRoot }) => showInRoot)),
        filter((banner) => !!banner),
        take(1),
        takeUntilDestroyed(),
      )
      .subscribe((banner) => void this.banners.checkForBanner(banner));
  }

  /**
   * A setting missing from the reply becomes an empty text, so the value of the previous property
   * does not linger. The defaults apply to undefined and not to null.
   */
  private take({ currency = '', roomServiceChargePrice = '', roomserviceTimeAhead = '', welcomeMessage }: HotelSettings): void {
    // Changes the shared environment object: code that reads the property later sees the new
    // value, while a copy taken earlier does not.
    hotelEnvironment.currency = currency;
    hotelEnvironment.roomServiceChargePrice = roomServiceChargePrice;
    this.values.set('roomServiceTimeAhead', roomserviceTimeAhead);
    this.dialogs.welcome(welcomeMessage);
  }
}
