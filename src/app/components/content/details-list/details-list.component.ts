import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { checkmark, close } from 'ionicons/icons';
import type { DetailsField } from '../../../configurations/model';
import { propertyOffset } from '../../../services/utils/format/property-zone';
import { detailsRows } from './details-rows';

/** Shows a record as labelled rows; `config` sets the fields, their order and their format. */
@Component({
  selector: 'app-details-list',
  imports: [IonIcon],
  template: `
    @if (rows().length) {
      <dl>
        @for (row of rows(); track $index) {
          <div>
            <dt>{{ row.label }}</dt>
            <dd>
              @if (row.value === true) {
                <ion-icon class="yes" [icon]="icons.checkmark" aria-label="Yes" role="img" />
              } @else if (row.value === false) {
                <ion-icon class="no" [icon]="icons.close" aria-label="No" role="img" />
              } @else {
                {{ row.value }}
              }
            </dd>
          </div>
        }
      </dl>
    }
  `,
  styleUrl: './details-list.component.css',
})
export class DetailsListComponent {
  readonly config = input<readonly DetailsField[]>([]);
  readonly data = input<object | null>();

  private readonly offset = propertyOffset();

  protected readonly icons = { checkmark, close };
  protected readonly rows = computed(() => detailsRows(this.config(), this.data() ?? {}, this.offset));
}
