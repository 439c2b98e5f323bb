import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** A loading placeholder shaped like the content: a page's picture, tiles, list rows or lines of text. */
@Component({
  selector: 'app-skeleton',
  imports: [TranslatePipe],
  template: `
    @for (part of parts(); track $index) {
      <div [class]="shape()"></div>
    }
    <span class="app-unseen">{{ 'general.loading' | translate }}</span>
  `,
  styleUrl: './skeleton.component.css',
  host: { role: 'status' },
})
export class SkeletonComponent {
  readonly shape = input<'picture' | 'tile' | 'row' | 'text'>('tile');
  readonly count = input(4);

  protected readonly parts = computed(() => Array.from({ length: this.count() }));
}
