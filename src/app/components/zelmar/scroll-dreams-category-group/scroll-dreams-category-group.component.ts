/*
 * Renders one category of extras as a tile and, on a tap, opens the dreams screen. The tile's
 * label is all that travels with the navigation, as the caption. Until the input has a value,
 * nothing is drawn.
 */
import { Component, inject, input } from '@angular/core';
import type { Dream } from '../../../models/shops/extras';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { TileComponent } from '../../content/tile/tile.component';

/** A category of extras for the stay. */
@Component({
  selector: 'app-scroll-dreams-category-group',
  imports: [TileComponent],
  template: `
    @if (data(); as category) {
      <app-tile [image]="category.path" [caption]="category.label" (click)="goToNextPage(category)" />
    }
  `,
  styleUrl: './scroll-dreams-category-group.component.css',
})
export class ScrollDreamsCategoryGroupComponent {
  readonly data = input<Dream>();

  private readonly screens = inject(ScreenService);

  protected goToNextPage({ label }: Dream): void {
    void this.screens.open('/tabs/home/dreams', { caption: label });
  }
}
