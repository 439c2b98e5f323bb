import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { picturesOf } from '../../../../environments/pictures';
import { UserService } from '../../../services/api/user.service';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { LogoComponent } from '../../page/logo/logo.component';

const WELCOME =
  'As a member of the Yavrel family, you earn exclusive, complimentary rewards. Earn STARS each time you return to Yavrel Resort to unlock new privileges.';
const UPGRADE =
  'Your last stay at Yavrel Resort was so full of experiences that you have been upgraded. Your new tier unlocks a new spectrum of complimentary rewards. Explore your new benefits.';

/** Greets a new member of the loyalty scheme, or one who has reached a higher tier. */
@Component({
  // eslint-disable-next-line @angular-eslint/component-selector -- the themes target this selector
  selector: 'loyalty-message-modal',
  imports: [IonButton, LogoComponent],
  template: `
    <header><app-logo /><span>REWARDS</span></header>
    <img [src]="photo" alt="" />
    <h2>{{ title }}</h2>
    <p>{{ message }}</p>
    <ion-button expand="block" (click)="dismiss()">OK</ion-button>
  `,
  styleUrl: '../../dialogs/card.css',
  styles: `
    header {
      display: grid;
      grid-template-columns: 1fr 1fr;
      align-items: center;
    }

    img {
      border-radius: var(--app-radius);
    }
  `,
})
export class LoyaltyMessageModalComponent extends Modal<void> {
  private readonly card = inject(UserService).getCurrentGuestInfo()?.externalLoyalty;
  private readonly isNew = this.card?.welcomePopUp === 0;
  private readonly tier = this.card?.level?.toLowerCase();

  protected readonly photo = picturesOf('yavrel')('rewards', 'loyaltyPopupPhoto.png');
  protected readonly title = this.isNew
    ? 'Welcome to Yavrel Rewards'
    : `Welcome to ${this.tier ? this.tier.charAt(0).toUpperCase() + this.tier.slice(1) : 'your new'} tier`;
  protected readonly message = this.isNew ? WELCOME : UPGRADE;

  protected dismiss(): void {
    void this.close();
  }
}
