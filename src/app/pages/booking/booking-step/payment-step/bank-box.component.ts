/*
 * Lists the details of one bank account under two translated headings. A constant table decides
 * which fields appear, in which order and with which label; the template walks it and looks each
 * field up in the given account. Fields without a value are left out together with their label.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BankInfo } from '../../../../configurations/model';

/**
 * Keys are checked against BankInfo, so a misspelt one does not compile. Both IBAN rows share a
 * label, which is why the template tracks rows by key. Section titles are tracked as well and must
 * stay unique.
 */
const SECTIONS: readonly { readonly title: string; readonly rows: readonly (readonly [keyof BankInfo, label: string])[] }[] = [
  {
    title: 'Booking.bankTransferAccountLabel',
    rows: [
      ['accountHolder', 'Booking.bankTransferAccountHolder'],
      ['bngIBAN', 'Booking.bankTransferIBANLabel'],
      ['eurIBAN', 'Booking.bankTransferIBANLabel'],
    ],
  },
  {
    title: 'Booking.bankTransferBankInfoLabel',
    rows: [
      ['bankName', 'Booking.bankTransferBankNameLabel'],
      ['postalAddress', 'Booking.bankTransferBankAddressLabel'],
      ['bankCountry', 'Booking.bankTransferBankCountryLabel'],
      ['branchName', 'Booking.bankTransferBankBranchName'],
      ['bankCode', 'Booking.bankTransferBankCodeLabel'],
    ],
  },
];

/** The account to which the guest transfers the price. */
@Component({
  selector: 'app-bank-box',
  imports: [TranslatePipe],
  template: `
    <div class="panel stack">
      @for (section of sections; track section.title) {
        <h3>{{ section.title | translate }}</h3>
        <dl>
          @for (row of section.rows; track row[0]) {
            @if (bank()[row[0]]; as value) {
              <dt class="muted">{{ row[1] | translate }}</dt>
              <dd>{{ value }}</dd>
            }
          }
        </dl>
      }
    </div>
  `,
  styleUrl: '../../shared/booking.css',
  styles: `
    dl {
      margin: calc(-2 * var(--app-gap)) 0 0;
    }

    dt {
      margin-top: var(--app-gap);
    }

    dd {
      user-select: text;
    }
  `,
})
export class BankBoxComponent {
  readonly bank = input.required<BankInfo>();

  /**
   * Templates reach class members only, not constants of the module.
   */
  protected readonly sections = SECTIONS;
}
