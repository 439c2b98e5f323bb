import { Component, computed, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { ButtonsSize } from '../../../configurations/model';
import type { HomeButton } from '../../../models/home-button';
import { HomeRootComponent } from '../home-root/home-root.component';

const { homepage } = environment.hotelEnvironment.config;

/** Columns of equal width, each with the tiles that the configuration lists for it. */
@Component({
  selector: 'app-home-pellathor',
  imports: [HomeRootComponent],
  template: `
    <div class="columns" [style]="homepage.homePellathorContainerStyle">
      @for (column of columns(); track $index) {
        <div class="column" [style]="column.style">
          @for (tile of column.tiles; track tile.index) {
            @if (tile.button; as button) {
              <app-home-root [data]="button" [index]="tile.index" />
            } @else {
              <span class="place"></span>
            }
          }
        </div>
      }
    </div>
  `,
  styleUrl: './home-columns.css',
})
export class HomePellathorComponent {
  readonly buttons = input.required<readonly HomeButton[]>();
  /** The positions of the tiles in each column. */
  readonly size = input<ButtonsSize>();

  protected readonly homepage = homepage;
  protected readonly columns = computed(() =>
    (this.size() ?? []).map((places, column) => ({
      style: homepage.homePellathorTileSpecificIndexStyle?.[column] ?? homepage.homePellathorTileStyle,
      tiles: [places].flat().map((place, row) => ({ index: `${column}.${row}`, button: this.buttons()[place] })),
    })),
  );
}
