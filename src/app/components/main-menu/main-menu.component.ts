import { Component, computed, DestroyRef, inject, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenu } from '@ionic/angular/ion-menu';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronBackCircle, chevronForwardCircle, globeOutline } from 'ionicons/icons';
import { filter, merge } from 'rxjs';
import { environment } from '../../../environments/environment';
import { type AppLanguage, languages } from '../../configurations/languages';
import type { PageTreeDocument } from '../../models/page-tree';
import { rootOf } from '../../models/page-tree';
import { UserService } from '../../services/api/user.service';
import { legalDocumentUrl, LegalDocumentsService } from '../../services/utils/account/legal-documents.service';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { AlertService } from '../../services/utils/dialogs/alert.service';
import { appLanguage } from '../../services/utils/language/language';
import { LanguageService } from '../../services/utils/language/language.service';
import { injectTexts } from '../../services/utils/language/texts';
import { arrivals, browserSteps } from '../../services/utils/routing/browser-steps';
import { RememberedLogin } from '../../services/utils/session/remembered-login.service';
import { LoaderService } from '../../services/utils/view/loader.service';
import { ScreenFocus } from '../../services/utils/view/screen-focus.service';
import { SideMenuService } from '../../services/utils/view/side-menu.service';
import { BuildLineComponent } from '../page/build-line/build-line.component';
import { MainButtonsComponent } from './main-buttons/main-buttons.component';
import { ProfileInfoComponent } from './profile-info/profile-info.component';

const { global, sideBar = {} } = environment.hotelEnvironment.config;

/** The side menu: profile, navigation and language. Screens open it by its id, "main". */
@Component({
  selector: 'app-main-menu',
  imports: [BuildLineComponent, IonContent, IonIcon, IonMenu, MainButtonsComponent, ProfileInfoComponent, TranslatePipe],
  templateUrl: './main-menu.component.html',
  styleUrl: './main-menu.component.css',
})
export class MainMenuComponent {
  private readonly alerts = inject(AlertService);
  private readonly documents = inject(LegalDocumentsService);
  private readonly languageService = inject(LanguageService);
  private readonly loader = inject(LoaderService);
  private readonly remembered = inject(RememberedLogin);
  private readonly sideMenu = inject(SideMenuService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  /** The page tree of the property that is shown. */
  readonly document = input<PageTreeDocument>();

  protected readonly sideBar = sideBar;
  protected readonly side = sideBar.side ?? 'start';
  protected readonly cssClassName = sideBar.mainMenuCssClass || 'primary-colors';
  protected readonly icons = { close: this.side === 'end' ? chevronForwardCircle : chevronBackCircle, language: globeOutline };

  private readonly propertyId = computed(() => this.document()?.globals.hotelId ?? '');
  protected readonly customCloseBtn = computed(() => sideBar.customCloseBtnSpecificHotelId?.[this.propertyId()] ?? sideBar.customCloseBtn);
  protected readonly imageBackground = computed(() => {
    const document = this.document();
    const picture = document && rootOf(document)?.slideBackgroundImage.at(-1);
    return picture && pictureAddress('background', picture);
  });
  protected readonly privacyPolicy = computed(() => {
    // Each property of a group may have its own.
    this.propertyId();
    return legalDocumentUrl('privacy');
  });

  protected readonly languages = (Object.keys(languages) as AppLanguage[]).filter((code) => global.availableTranslations?.includes(code));
  protected readonly language = languages[appLanguage()].name;

  private readonly menu = viewChild.required(IonMenu);

  /** Most guests never open the menu, so its content is rendered on first open. */
  protected readonly wasOpened = signal(false);
  protected readonly profileInfoOpen = signal(false);

  constructor() {
    const router = inject(Router);
    merge(browserSteps(router), arrivals)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.closeMenu());
    // Ionic follows swipes on the whole screen: a menu that opened under a page outside the tabs would lock that page.
    router.events
      .pipe(
        filter((event) => event instanceof NavigationEnd),
        takeUntilDestroyed(),
      )
      .subscribe(() => (this.menu().swipeGesture = router.url.startsWith('/tabs')));
    // Ionic's menu goes with the tabs, and then takes the focus from the screen to which the guest has returned.
    const focus = inject(ScreenFocus);
    inject(DestroyRef).onDestroy(() => setTimeout(() => focus.recover()));
  }

  protected menuOpened(): void {
    this.wasOpened.set(true);
    // A remembered login is renewed at start-up; any other may have expired meanwhile.
    if (!this.users.isLoggedIn() || this.remembered.isHeld) return;
    this.loader.inBackground(this.users.healthCheck()).subscribe({ error: () => undefined });
  }

  protected closeSubMenus(): void {
    this.profileInfoOpen.set(false);
  }

  /** From the last row the browser would leave the menu, and Ionic would bring the focus back to that same row. */
  protected wrapFocus(event: Event): void {
    const rows = (event.currentTarget as HTMLElement).querySelectorAll('button');
    if (event.target !== rows[rows.length - 1]) return;
    event.preventDefault();
    rows[0]?.focus();
  }

  protected closeMenu(): void {
    void this.sideMenu.close();
  }

  protected async chooseLanguage(): Promise<void> {
    await this.alerts.open({
      header: this.text('Language'),
      inputs: this.languages.map((code) => ({
        type: 'radio',
        label: this.text(languages[code].name),
        value: code,
        checked: code === appLanguage(),
      })),
      buttons: [
        { text: this.text('Common.Cancel'), role: 'cancel' },
        { text: 'OK', handler: (code: AppLanguage) => void this.languageService.change(code) },
      ],
    });
  }

  protected goToPrivacyPolicy(): void {
    this.closeMenu();
    this.documents.open('privacy');
  }
}
