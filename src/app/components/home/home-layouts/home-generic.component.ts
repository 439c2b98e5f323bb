import { Component, computed, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { ButtonsSize, StyleMap } from '../../../configurations/model';
import type { HomeButton } from '../../../models/home-button';
import { HomeRootComponent } from '../home-root/home-root.component';

const { homepage } = environment.hotelEnvironment.config;

/** Tiles in a 12-column grid. */
@Component({
  selector: 'app-home-generic',
  imports: [HomeRootComponent],
  templateUrl: './home-generic.component.html',
  styleUrl: './home-generic.component.css',
})
export class HomeGenericComponent {
  readonly buttons = input.required<readonly HomeButton[]>();
  /** The tiles' widths in twelfths of a row; tiles without an entry share their row. */
  readonly size = input<ButtonsSize>();

  protected readonly homepage = homepage;
  protected readonly cells = computed(() => this.buttons().map((button, i) => ({ button, style: this.styleOf(i) })));

  private styleOf(index: number): StyleMap {
    const { homeGenericTileSpecificIndexStyle: byIndex, homeGenericTileStyle } = homepage;
    const width = this.size()?.[index];
    return { ...(width && { '--twelfths': String(width) }), ...(byIndex?.[index] ?? homeGenericTileStyle) };
  }
}
