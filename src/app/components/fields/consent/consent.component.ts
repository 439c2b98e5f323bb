import { Component, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import type { LegalDocument } from '../../../services/utils/account/legal-documents.service';

export interface DocumentLink {
  readonly text?: string;
  readonly document: LegalDocument;
  /** The text, such as "Read it here", doesn't say which document it opens. */
  readonly isVague?: boolean;
}

const NAMES = { privacy: 'general.privacyPolicy', terms: 'general.termsAndConditions' } as const satisfies Record<LegalDocument, string>;

/** A consent checkbox with links to its documents. Its value is null until the guest has touched it. */
@Component({
  selector: 'app-consent',
  imports: [IonCheckbox, TranslatePipe],
  template: `
    <ion-checkbox
      labelPlacement="end"
      justify="start"
      [checked]="!!value()"
      [disabled]="disabled()"
      [style]="look"
      (ionChange)="value.set($event.detail.checked)"
    >
      {{ text() }}
    </ion-checkbox>
    @if (note()) {
      <p>{{ note() }}</p>
    }
    <div class="links">
      @for (link of links(); track $index) {
        <button class="app-link" type="button" (click)="read.emit(link.document)">
          {{ link.text }}
          @if (link.isVague) {
            <span class="app-unseen">({{ names[link.document] | translate }})</span>
          }
        </button>
      }
    </div>
  `,
  styleUrl: './consent.component.css',
})
export class ConsentComponent implements FormValueControl<boolean | null> {
  readonly value = model<boolean | null>(null);
  readonly disabled = input(false);
  readonly text = input.required<string>();
  readonly note = input<string>();
  readonly links = input<readonly DocumentLink[]>([]);
  readonly read = output<LegalDocument>();

  protected readonly names = NAMES;
  protected readonly look = environment.hotelEnvironment.config.login?.checkboxStyle;
}
