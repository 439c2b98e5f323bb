import { Component } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { appLanguage } from '../../../services/utils/language/language';
import { storedHotel } from '../../../services/utils/session/stored-hotel';

const { global, homepage } = environment.hotelEnvironment.config;

/** The property's logo, centred. */
@Component({
  selector: 'app-logo',
  template: `
    @if (logo) {
      <img [src]="logo" [style.width]="width" alt="logo" (error)="logo = undefined" />
    }
  `,
  styles: `
    :host {
      display: flex;
      justify-content: center;
    }
  `,
})
export class LogoComponent {
  protected logo = global.localizedLogo ? homepage.localizedLogo?.[storedHotel()]?.[appLanguage()] : global.logoUrl;
  protected readonly width = global.logoWidth || '50%';
}
