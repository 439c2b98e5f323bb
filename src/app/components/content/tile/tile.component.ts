import { Component, computed, input, signal } from '@angular/core';
import { StyleMap } from '../../../configurations/model';

/** What a property changes of a tile. */
export interface TileLook {
  readonly class?: string;
  readonly tile?: StyleMap;
  /** The frame around the picture, and the picture. */
  readonly frame?: StyleMap;
  readonly image?: StyleMap;
  readonly texts?: StyleMap;
  readonly caption?: StyleMap;
  readonly subtitle?: StyleMap;
  /** Pictures that every such tile carries, such as an arrow. */
  readonly extras?: readonly { readonly src: string; readonly style?: StyleMap }[];
}

/**
 * A picture with a caption that the guest taps; listen to its `click`.
 * What stands between its tags follows the texts. Where the picture carries the name, `label` says it to screen readers, and shows if there is none.
 */
@Component({
  selector: 'app-tile',
  templateUrl: './tile.component.html',
  styleUrl: './tile.component.css',
})
export class TileComponent {
  readonly image = input<string | null>();
  readonly caption = input<string | null>();
  readonly subtitle = input<string | number | null>();
  readonly label = input<string | null>();
  readonly look = input<TileLook>({});

  /** The address of a picture that didn't come. */
  protected readonly lost = signal<string | undefined>(undefined);
  protected readonly picture = computed(() => (this.image() === this.lost() ? undefined : this.image()));
  protected readonly name = computed(() => this.caption() || (this.picture() ? null : this.label()));
}
