import { computed, inject, signal } from '@angular/core';
import { reasonOfRefusal } from '../../../models/result-envelope';
import { SenderService, type Submission } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';

export interface OutcomeOptions {
  /** Where the outcome leads, under its open alert. */
  readonly next?: 'back' | 'home';
  /** What the guest has submitted; absent if the page has just loaded something. */
  readonly submission?: Submission;
}

/** How a page tells what has become of its requests. Create it in the page's injection context. */
export class Outcomes {
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();

  private readonly isOnTop = injectOnTop();
  private readonly isLeaving = signal(false);

  /** Whether the page's button must wait: for a reply, or for the page to slide away after it. */
  readonly isBusy = computed(() => this.sender.sending() || this.isLeaving());

  /** Shows the reason for a refusal, or else the general error; pass it as a submission's `failed`. */
  readonly failed = (failure: unknown, submission: Submission): void => this.error(reasonOfRefusal(failure), { submission });

  /** Shows an alert wherever the guest is, but navigates only from the page itself. `header` is a translation key. */
  tell(header: string, message: string, { next, submission = this.sender.begin() }: OutcomeOptions = {}): void {
    this.sender.tell(submission, this.text(header), message);
    if (!next || !this.isOnTop()) return;
    this.isLeaving.set(true);
    void this.screens.leave(next === 'home' ? '/tabs/home' : undefined);
  }

  /** The "Error" alert, by default with the cruise line's general text. */
  error(message?: string, options?: OutcomeOptions): void {
    this.tell('Error', message || this.text('Pemmory.Generic.AnErrorOccured'), options);
  }
}
