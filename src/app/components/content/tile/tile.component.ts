import { afterNextRender, Component, computed, DestroyRef, ElementRef, inject, input, signal, viewChild } from '@angular/core';
import type { StyleMap } from '../../../configurations/model';
import { longestCapitals, longestWord } from '../../../services/utils/format/longest-word';
import { fitLabel } from './fit-label';

/** A property's style overrides for a tile. */
export interface TileLook {
  readonly class?: string;
  readonly tile?: StyleMap;
  /** The frame around the picture, and the picture. */
  readonly frame?: StyleMap;
  readonly image?: StyleMap;
  readonly texts?: StyleMap;
  readonly caption?: StyleMap;
  readonly subtitle?: StyleMap;
  /** Extra images on every such tile, such as an arrow. */
  readonly extras?: readonly { readonly src: string; readonly style?: StyleMap }[];
}

/**
 * A tappable picture with a caption; listen to its `click`. Projected content follows the texts.
 * Where the name is part of the picture, `label` provides it to screen readers, and is shown if the picture is missing.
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

  private readonly words = viewChild.required<ElementRef<HTMLElement>>('words');

  /** The URL of a picture that failed to load. */
  protected readonly lost = signal<string | undefined>(undefined);
  protected readonly picture = computed(() => (this.image() === this.lost() ? undefined : this.image()));
  protected readonly name = computed(() => this.caption() || (this.picture() ? null : this.label()));
  protected readonly longestWord = computed(() => longestWord(this.name() ?? ''));
  protected readonly longestCapitals = computed(() => longestCapitals(this.name() ?? ''));

  constructor() {
    const destroyed = inject(DestroyRef);
    afterNextRender(() => destroyed.onDestroy(fitLabel(this.words().nativeElement)));
  }
}
