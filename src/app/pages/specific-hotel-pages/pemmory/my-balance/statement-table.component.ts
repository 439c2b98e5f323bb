/*
 * Draws a table inside a folding section from a heading, a map of columns and rows of finished
 * text. The map supplies both the headings and the widths, and the cells are placed by position.
 */
import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FoldingSectionComponent } from '../../../../components/content/folding-section/folding-section.component';
import type { Row } from './statement';

/** The columns' widths in twelfths, by the last part of their headings' translation keys. */
type Columns = Readonly<Record<string, number>>;

/** One folding table of the statement; projected content follows it. */
@Component({
  selector: 'app-statement-table',
  imports: [FoldingSectionComponent, TranslatePipe],
  template: `
    <app-folding-section [heading]="heading()">
      <table [class.amounts]="columns().Amount" [style.--widths]="widths()">
        <thead>
          <tr>
            @for (name of names(); track name) {
              <th scope="col">{{ 'Pemmory.MyBalance.' + name | translate }}</th>
            }
          </tr>
        </thead>
        <!-- Scrollable, so it must be keyboard-focusable. -->
        <tbody [attr.tabindex]="rows().length ? 0 : null">
          @for (row of rows(); track $index) {
            <tr>
              @for (cell of row; track $index) {
                <td>{{ cell }}</td>
              }
            </tr>
          }
        </tbody>
      </table>
      <ng-content />
    </app-folding-section>
  `,
  styleUrl: './statement-table.component.css',
})
export class StatementTableComponent {
  readonly heading = input.required<string>();
  readonly columns = input.required<Columns>();
  /**
   * The cells must come in the order of the keys in columns, since nothing ties a cell to its
   * heading by name.
   */
  readonly rows = input.required<readonly Row[]>();

  protected readonly names = computed(() => Object.keys(this.columns()));
  /**
   * Keys and values of one object come in the same order, so widths and headings line up. { Date:
   * 8, Amount: 4 } gives "minmax(0, 8fr) minmax(0, 4fr)"; the 0 lets a column become narrower than
   * its content.
   */
  protected readonly widths = computed(() =>
    Object.values(this.columns())
      .map((width) => `minmax(0, ${width}fr)`)
      .join(' '),
  );
}
