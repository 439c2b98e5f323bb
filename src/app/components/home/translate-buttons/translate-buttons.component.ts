import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { environment } from '../../../../environments/environment';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { appLanguage } from '../../../services/utils/language/language';
import { LanguageService } from '../../../services/utils/language/language.service';

/** The flag of the other language, English or Greek; a tap switches to it. */
@Component({
  selector: 'app-translate-buttons',
  imports: [IonButton],
  template: `
    @if (isShown) {
      <ion-button fill="clear" (click)="useLanguage()" [attr.aria-label]="isEn ? 'Ελληνικά' : 'English'">
        <img [src]="flag" alt="" />
      </ion-button>
    }
  `,
  styles: `
    img {
      width: 32px;
    }
  `,
})
export class TranslateButtonsComponent {
  private readonly languages = inject(LanguageService);

  protected readonly isShown = environment.hotelEnvironment.hasHomeTranslateBtn;
  protected readonly isEn = appLanguage() === 'en';
  protected readonly flag = pictureAddress('other/translate-buttons', this.isEn ? 'GR.png' : 'GB.png');

  protected useLanguage(): void {
    void this.languages.change(this.isEn ? 'gr' : 'en');
  }
}
