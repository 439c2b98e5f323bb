import { computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { SenderService, type Submission, type SubmitOptions } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';

/** Where an outcome leads, under its open alert. */
type Next = 'back' | 'home';

/** How a page tells what has become of its requests. Create it in the page's injection context. */
export class Outcomes {
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();

  private readonly isOnTop = injectOnTop();
  private readonly isLeaving = signal(false);
  /** The last one, whose outcome the page tells. */
  private submission?: Submission;

  /** Whether the page's button must wait: for a reply, or for the page to slide away after it. */
  readonly isBusy = computed(() => this.sender.sending() || this.isLeaving());

  /** Submits, and by default shows the general error if the request fails. */
  submit<T>(request: Observable<T>, options: SubmitOptions<T> = {}): Observable<T> {
    this.submission = this.sender.begin();
    return this.sender.submit(request, { submission: this.submission, failed: () => this.error(), ...options });
  }

  /** Shows an alert wherever the guest is, but navigates only from the page itself. `header` is a translation key. */
  tell(header: string, message: string, next?: Next): void {
    this.sender.tell(this.submission ?? this.sender.begin(), this.text(header), message);
    if (!next || !this.isOnTop()) return;
    this.isLeaving.set(true);
    void (next === 'home' ? this.screens.openRoot('/tabs/home') : this.screens.pop());
  }

  /** The "Error" alert, by default with the cruise line's general text. */
  error(message?: string, next?: Next): void {
    this.tell('Error', message || this.text('Pemmory.Generic.AnErrorOccured'), next);
  }
}
