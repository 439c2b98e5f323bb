/*
 * Narrows the given tags to those that have an icon to show, and renders no list at all when none
 * is left.
 */
import { Component, computed, input } from '@angular/core';
import type { EntityTag } from '../../../models/facility-record';
import { recordsOf } from '../../../models/records';

/** A facility's tags, such as "Sea view", each with its icon. */
@Component({
  selector: 'app-facility-tags',
  template: `
    @if (shown().length) {
      <ul>
        @for (tag of shown(); track $index) {
          <li><img [src]="tag.imagePath" alt="" />{{ tag.name }}</li>
        }
      </ul>
    }
  `,
  styleUrl: './facility-tags.component.css',
})
export class FacilityTagsComponent {
  readonly tags = input<readonly EntityTag[] | null>();

  /**
   * `showImage` must be exactly `true`, so a missing value or the text "true" hides the tag.
   */
  protected readonly shown = computed(() => recordsOf(this.tags()).filter(({ imagePath, showImage }) => !!imagePath && showImage === true));
}
