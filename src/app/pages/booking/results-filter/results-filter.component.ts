/*
 * Lets the guest pick a sort order and tick the boards to show, as a draft that reaches the opener
 * only on closing. The inputs seed two writable signals, which the controls then change. The
 * header's back button hands both over as the answer.
 */
import { Component, input, linkedSignal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import type { Board } from '../core/models/booking';
import { sortingOptions } from '../core/models/offers';

interface FilterAnswer {
  readonly sortId: number;
  /**
   * Holds all boards that were offered, unticked ones too, so the receiver must look at
   * `isChecked`.
   */
  readonly mealTypes: readonly (Board & { readonly isChecked: boolean })[];
}

/** The order of the results and the boards to show. Only its back button gives an answer. */
@Component({
  selector: 'app-results-filter',
  imports: [IonCheckbox, IonContent, IonSelect, IonSelectOption, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'Booking.ResultsFilter.Header' | translate" [custom]="false" [back]="closeModal" />
    <ion-content class="ion-padding">
      <ion-select interface="popover" labelPlacement="stacked" [value]="sorting()" (ionChange)="sorting.set($event.detail.value)">
        <span slot="label">{{ 'Booking.ResultsFilter.Sorting' | translate }}</span>
        @for (option of sortingOptions; track option.id) {
          <ion-select-option [value]="option.id">{{ option.label }}</ion-select-option>
        }
      </ion-select>
      <h2 class="caption">{{ 'Booking.ResultsFilter.BoardTypes' | translate }}</h2>
      @for (board of boards(); track board.id) {
        <ion-checkbox justify="space-between" [checked]="board.isChecked" (ionChange)="check(board, $event.detail.checked)">
          <span [class.app-unseen]="!board.label">{{ board.label || ('Booking.ResultsFilter.OtherBoard' | translate) }}</span>
        </ion-checkbox>
      }
    </ion-content>
  `,
  styleUrl: '../shared/booking.css',
  styles: `
    h2.caption {
      margin: 32px 0 var(--app-gap);
    }

    ion-checkbox {
      padding-block: var(--app-page);
      border-bottom: 1px solid var(--app-line);
    }
  `,
})
export class ResultsFilterComponent extends Modal<FilterAnswer> {
  readonly sortId = input.required<number>();
  readonly mealTypes = input.required<readonly Board[]>();
  /** The ids of the boards that are excluded. */
  readonly filter = input.required<ReadonlySet<string>>();

  protected readonly sortingOptions = sortingOptions;
  /**
   * Writable, but set back to the input's value whenever `sortId` changes.
   */
  protected readonly sorting = linkedSignal(() => this.sortId());
  /**
   * Turns the set of exclusions into ticks: with boards BB and HB and a filter holding HB, BB
   * starts ticked and HB unticked. The boards are copied, so the opener's objects stay as they
   * are. A change of `mealTypes` or `filter` computes the list anew and discards the guest's
   * ticks.
   */
  protected readonly boards = linkedSignal(() => this.mealTypes().map((board) => ({ ...board, isChecked: !this.filter().has(board.id) })));

  /**
   * An arrow function, because the template passes it to the header as a value and it must keep
   * its `this`.
   */
  protected readonly closeModal = (): void => void this.close({ sortId: this.sorting(), mealTypes: this.boards() });

  protected check({ id }: Board, isChecked: boolean): void {
    // Builds a new array and a new object for the changed board, since a signal notifies its
    // readers only when the reference differs. Boards are matched by id, as the template tracks
    // them.
    this.boards.update((boards) => boards.map((board) => (board.id === id ? { ...board, isChecked } : board)));
  }
}
