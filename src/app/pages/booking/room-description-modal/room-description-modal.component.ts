/*
 * Renders a list of prepared sections in the order given, each with an optional title, rich text,
 * plain lines and bullets. It closes without an answer on a click that reaches its host element.
 */
import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { RichTextComponent } from '../../../components/content/rich-text/rich-text.component';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import type { Section } from './sections';

/** A room's facts and the policies of its rate and hotel. A tap anywhere closes it; the button is for the keyboard. */
@Component({
  selector: 'app-room-description-modal',
  imports: [IonIcon, RichTextComponent, TranslatePipe],
  template: `
    <header>
      <h2>{{ 'Booking.RoomDetails.modalTitle' | translate }}</h2>
      <button type="button" [attr.aria-label]="'general.close' | translate"><ion-icon [icon]="closeIcon" aria-hidden="true" /></button>
    </header>
    @for (section of sections(); track $index) {
      @if (section.title) {
        <h3>{{ section.title | translate }}</h3>
      }
      <app-rich-text [html]="section.html" />
      @for (line of section.lines; track $index) {
        <p>{{ line }}</p>
      }
      @if (section.bullets) {
        <ul>
          @for (bullet of section.bullets; track $index) {
            <li>{{ bullet }}</li>
          }
        </ul>
      }
    }
  `,
  styleUrl: './room-description-modal.component.css',
  host: { '(click)': 'dismiss()' },
})
export class RoomDescriptionModalComponent extends Modal<void> {
  /**
   * A title is a translation key, whereas lines and bullets are shown as they come; markup in them
   * would appear as text, so HTML belongs in `html`.
   */
  readonly sections = input.required<readonly Section[]>();

  protected readonly closeIcon = close;

  /**
   * The close button has no handler of its own: its click, also when triggered by Enter or Space,
   * bubbles up to the host.
   */
  protected dismiss(): void {
    void this.close();
  }
}
