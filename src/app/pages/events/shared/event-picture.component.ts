import { Component, computed, input, signal } from '@angular/core';
import { pictureAddress } from '../../../services/utils/backend/addresses';

/** An event's picture, or the property's default one where that is missing or fails to load. It fills its host. */
@Component({
  selector: 'app-event-picture',
  template: `<img [src]="shown()" alt="" loading="lazy" (error)="lost.set(image())" />`,
  styles: `
    :host {
      display: block;
      position: relative;
      background: var(--app-surface);
    }

    img {
      position: absolute;
      width: 100%;
      height: 100%;
      inset: 0;
      object-fit: cover;
    }
  `,
})
export class EventPictureComponent {
  readonly image = input.required<string>();
  readonly fallback = input('event.png');

  protected readonly lost = signal('');
  protected readonly shown = computed(() => (this.image() !== this.lost() && this.image()) || pictureAddress('events', this.fallback()));
}
