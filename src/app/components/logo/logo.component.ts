import { Component } from '@angular/core';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';
import { appLanguage } from '../../services/utils/language';

const { global, homepage } = environment.hotelEnvironment.config;

/** The property's logo, in the middle of its row. */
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
  protected logo = global.localizedLogo
    ? homepage.localizedLogo?.[localStorage.getItem(LocalStorage.hotelId) ?? '']?.[appLanguage()]
    : global.logoUrl;
  protected readonly width = global.logoWidth || '50%';
}
