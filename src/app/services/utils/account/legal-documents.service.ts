import { inject, Service } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { BrowserService } from '../device/browser.service';
import { appLanguage } from '../language/language';
import { storedHotel } from '../session/stored-hotel';

const { config, hotelSpecificTNC, ...addresses } = environment.hotelEnvironment;

const KEYS = { terms: 'termsAndConditions', privacy: 'privacyPolicy' } as const;

export type LegalDocument = keyof typeof KEYS;

/** The URL of a legal document, which may differ by property and language. */
export const legalDocumentUrl = (document: LegalDocument): string => {
  const key = KEYS[document];
  if (!hotelSpecificTNC) return addresses[key] ?? '';
  const language = config.global.availableTranslations && appLanguage() !== 'en' ? appLanguage() : '';
  return hotelSpecificTNC[`${key}${storedHotel()}${language}`] ?? '';
};

/** Opens the terms and conditions or the privacy policy. */
@Service()
export class LegalDocumentsService {
  private readonly browser = inject(BrowserService);

  open(document: LegalDocument): void {
    void this.browser.open(legalDocumentUrl(document));
  }
}
