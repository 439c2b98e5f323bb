import { Component, input } from '@angular/core';
import type { HomeButton } from '../../../models/home-button';
import { HomeRootComponent } from '../home-root/home-root.component';

/** Five tiles in fixed places: one wide above two small ones, and two beside them. */
@Component({
  selector: 'app-home-brannock',
  imports: [HomeRootComponent],
  template: `
    <div class="places">
      @for (place of [0, 1, 2, 3, 4]; track place) {
        <div class="place">
          @if (buttons()[place]; as button) {
            <app-home-root [data]="button" />
          }
        </div>
      }
    </div>
  `,
  styleUrl: './home-columns.css',
})
export class HomeBrannockComponent {
  readonly buttons = input.required<readonly HomeButton[]>();
}
