/*
 * Takes an identity number, asks the casino service for its valid points and hands them to the
 * confirmation page through the navigation state. A failed request, or a reply without points,
 * leaves the guest here with a message under the form. The number is held as an entry and the
 * message in a signal, which each new attempt empties first.
 */
import { Component, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { diceOutline } from 'ionicons/icons';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { isSearchRefused } from '../../../models/result-envelope';
import { failureText } from '../../../services/utils/dialogs/alert.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { injectEntry } from '../../../services/utils/view/entries';
import { CasinoService } from './casino.service';

/** Looks up a player's points by identity number. */
@Component({
  selector: 'app-casino-points',
  imports: [FormsModule, IonButton, IonContent, IonIcon, IonInput, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'CasinoPoints.Title' | translate" />
    <ion-content class="ion-padding">
      <form class="block" (ngSubmit)="onSubmit()">
        <ion-icon [icon]="icon" aria-hidden="true" />
        <h1>{{ 'CasinoPoints.EnterId' | translate }}</h1>
        <ion-input
          name="id"
          [attr.aria-label]="'CasinoPoints.EnterId' | translate"
          [placeholder]="'CasinoPoints.TypeHere' | translate"
          [(ngModel)]="idNumber"
        />
        <ion-button type="submit" expand="block">{{ 'CasinoPoints.Submit' | translate }}</ion-button>
        <p role="alert">{{ errorMessage() }}</p>
      </form>
    </ion-content>
  `,
  styleUrl: './casino.css',
})
export class CasinoPointsComponent {
  private readonly casino = inject(CasinoService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly isOnTop = injectOnTop();

  protected readonly icon = diceOutline;
  protected readonly idNumber = injectEntry<string | undefined>('id', undefined);
  protected readonly errorMessage = signal('');

  /**
   * Clears the last message before sending, so that an old error doesn't stand beside a new
   * attempt. An empty input isn't stopped here: the request then goes out with whatever `idNumber`
   * holds, undefined at first.
   */
  protected onSubmit(): void {
    this.errorMessage.set('');
    this.sender
      .submit(this.casino.getCasinoPoints({ id: this.idNumber() }), {
        refusal: { when: isSearchRefused },
        // Shows the failure in the form's alert paragraph, where the message about missing points
        // appears too.
        failed: (failure) => this.errorMessage.set(failureText(failure)),
      })
      .subscribe((reply) => {
        // Only the first record counts. A null reply, a missing list and an empty one all end as
        // undefined, and so in the message below, as do an empty text and the number 0.
        const points = reply?.data?.[0]?.CURRENT_POINTS_VALID;
        // The page is opened only while this one is on top, so a late reply doesn't pull the guest
        // away from elsewhere.
        if (!points) this.errorMessage.set(this.text('CasinoPoints.NoPoints'));
        else if (this.isOnTop()) void this.screens.open('/specific-hotel-pages/nurbain/casino-confirmation', {}, { state: { points } });
      });
  }
}
