import { Component, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { LogoComponent } from '../../page/logo/logo.component';

/** The property's welcome message; a tap anywhere closes it. */
@Component({
  selector: 'app-welcome-message-modal',
  imports: [LogoComponent],
  template: `
    <button type="button" (click)="dismiss()">
      <app-logo />
      @if (pattern) {
        <img [src]="pattern" alt="" />
      }
      <span>{{ welcomeMessage() }}</span>
      @if (pattern) {
        <img [src]="pattern" alt="" />
      }
    </button>
  `,
  styles: `
    button {
      display: flex;
      flex-direction: column;
      gap: var(--app-page);
      width: 100%;
      padding: 24px;
      text-align: center;
    }

    app-logo {
      width: 100%;
      margin: 24px 0;
    }
  `,
})
export class WelcomeMessageModalComponent extends Modal<void> {
  readonly welcomeMessage = input('');

  protected readonly pattern = environment.hotelEnvironment.config.homepage.welcomeMessagePattern;

  protected dismiss(): void {
    void this.close();
  }
}
