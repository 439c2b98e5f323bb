/*
 * Shows the booking reference it is given behind a translated label and colon; it holds no state
 * of its own.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

@Component({
  selector: 'app-confirmation-step',
  imports: [TranslatePipe],
  template: `<p class="panel">
    {{ 'Booking.BookingStep.Confirmation.Reference' | translate }}{{ 'general.colon' | translate }} {{ reference() }}
  </p>`,
  styleUrl: '../../shared/booking.css',
})
export class ConfirmationStepComponent {
  readonly reference = input.required<string>();
}
