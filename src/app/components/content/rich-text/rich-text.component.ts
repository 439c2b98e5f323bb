import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import type { Html } from '../../../models/page-tree';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';

/** Renders back-end HTML, sanitized by Angular. Its links open outside the app. */
@Component({
  selector: 'app-rich-text',
  host: { '[innerHTML]': 'markup()', '(click)': 'follow($event)' },
  template: '',
  styleUrl: './rich-text.component.css',
  encapsulation: ViewEncapsulation.None,
})
export class RichTextComponent {
  private readonly links = inject(LinkOpenerService);

  readonly html = input<string | Html | null>();
  protected readonly markup = computed(() => [this.html() ?? ''].flat().join(''));

  protected follow(event: Event): void {
    const link = (event.target as Element).closest('a, area');
    if (!link) return;
    event.preventDefault();
    // The text may lie on a tile, which has a tap of its own.
    event.stopPropagation();
    void this.links.open(link.getAttribute('href') ?? '', 'plain');
  }
}
