import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { caretForward, chevronForward } from 'ionicons/icons';
import type { Card } from './card';

/** One booking: title, time, status, rows and buttons. Projected content adds buttons, or with `slot="mark"` an icon after the title. */
@Component({
  selector: 'app-booking-card',
  imports: [IonButton, IonIcon, TranslatePipe],
  templateUrl: './booking-card.component.html',
  styleUrl: './booking-card.component.css',
  host: { role: 'article' },
})
export class BookingCardComponent {
  readonly card = input.required<Card>();
  /** Makes the whole card a button that leads to another page. */
  readonly link = input(false);
  /** If set, the whole card is a button that shows and hides all below the title. */
  readonly expanded = input<boolean>();
  readonly tapped = output();

  protected readonly icons = { caretForward, chevronForward };
}
