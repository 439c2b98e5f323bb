import { DOCUMENT, inject, Service } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslateService } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { type AppLanguage, languages } from '../../../configurations/languages';
import { LocalStorage } from '../../../constants/local-storage';
import { GlobalService } from '../session/global.service';
import { storedJson } from '../session/stored-record';
import { appLanguage, languageTag } from './language';

/** The start-up language: the guest's own choice, else the device's if the property offers it, else English. */
const languageAtStart = (device: string, offered: readonly AppLanguage[] = []): AppLanguage => {
  if (storedJson(LocalStorage.languageChangedManually) === true) return appLanguage();
  return offered.find((language) => [languages[language].tag, ...languages[language].regionalTags].includes(device)) ?? 'en';
};

/** Sets the app's language. */
@Service()
export class LanguageService {
  private readonly document = inject(DOCUMENT);
  private readonly global = inject(GlobalService);
  private readonly nav = inject(NavController);
  private readonly translate = inject(TranslateService);

  start(): void {
    this.translate.setFallbackLang('en');
    this.use(languageAtStart(navigator.language, environment.hotelEnvironment.config.global.availableTranslations));
  }

  /** Stores the guest's choice and reloads the app at home, with translations and page tree in that language. */
  async change(language: AppLanguage): Promise<void> {
    if (language === appLanguage()) return;
    localStorage.setItem(LocalStorage.languageChangedManually, 'true');
    localStorage.setItem(LocalStorage.language, language);
    await this.nav.navigateRoot('/tabs/home');
    this.document.location.reload();
  }

  private use(language: AppLanguage): void {
    localStorage.setItem(LocalStorage.language, language);
    this.global.set('deviceLanguage', language);
    this.translate.use(language);
    this.document.documentElement.lang = languageTag();
  }
}
