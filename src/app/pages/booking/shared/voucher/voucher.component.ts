/*
 * Shows a form with one text field and asks WebHotelierService for the property's vouchers when it
 * is created. The two are independent: the form exists before the request and doesn't wait for it,
 * and a failed request changes nothing on the page.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { WebHotelierService } from '../../core/engines/webhotelier.service';

/** The voucher box. Neither the property's vouchers nor a code typed here count: a booking carries the code of its search. */
@Component({
  selector: 'app-voucher',
  imports: [IonButton, IonInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <form class="stack" [formGroup]="form">
      <h2>{{ 'Booking.Voucher.Title' | translate }}</h2>
      <p class="muted">{{ 'Booking.Voucher.Desc' | translate }}</p>
      <div class="row">
        <ion-input formControlName="voucher" labelPlacement="floating" [label]="'Booking.BookingSearch.voucherCode' | translate" />
        <ion-button type="submit" fill="outline">{{ 'Booking.Voucher.CTA' | translate }}</ion-button>
      </div>
    </form>
  `,
  styleUrl: '../booking.css',
})
export class VoucherComponent {
  protected readonly form = inject(NonNullableFormBuilder).group({ voucher: '' });

  /**
   * `takeUntilDestroyed` without an argument needs an injection context, which the constructor
   * provides.
   */
  constructor() {
    inject(WebHotelierService)
      .getWebhotelierVouchers()
      .pipe(takeUntilDestroyed())
      .subscribe({ error: () => undefined });
  }
}
