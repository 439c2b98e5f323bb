import { computed, inject, Service, signal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { Router } from '@angular/router';
import { catchError, defer, EMPTY, finalize, Observable } from 'rxjs';
import { globalVariables } from '../../../configurations/global-variables';
import type { ResultOutcome } from '../../../models/result-envelope';
import { AlertService } from '../dialogs/alert.service';
import { textByLanguage } from '../language/language';
import { injectTexts } from '../language/texts';

/** How the guest is answered; by default with the back end's words, after which OK leads one step back. */
interface Answer<T> {
  readonly header?: string;
  readonly message?: (reply: T) => string | undefined;
  /** Where OK leads once the back end has accepted: "list" is the one from which the guest came to a shop. */
  readonly ok?: 'back' | 'list' | 'stay';
  /** What else follows then, such as an empty cart. */
  readonly accepted?: (reply: T) => void;
}

/** Sends what a guest submits. */
@Service()
export class SenderService {
  private readonly alerts = inject(AlertService);
  private readonly router = inject(Router);
  private readonly text = injectTexts();

  private readonly page = computed(() => {
    this.router.lastSuccessfulNavigation();
    return this.router.url;
  });
  private readonly busyPages = signal<readonly string[]>([]);

  /** Whether the page on top waits for its answer; its button is disabled meanwhile. */
  readonly sending = computed(() => this.busyPages().includes(this.page()));

  /** Sends, and tells the guest how it went. The form is emptied only once the back end has accepted. */
  send<T extends { readonly result?: ResultOutcome }>(request: Observable<T>, form?: AbstractControl, answer: Answer<T> = {}): void {
    const page = this.page();
    this.submit(request).subscribe((reply) => {
      const header = answer.header ?? textByLanguage(globalVariables.alertHeaderMap);
      const message = answer.message?.(reply) ?? reply.result?.msg;
      if (reply.result?.nor === '0') return this.alerts.presentFailure(message);

      form?.reset();
      answer.accepted?.(reply);
      const text = message || this.text('general.received');
      if (answer.ok === 'stay') this.alerts.presentAlertMessage(header, text);
      else if (answer.ok === 'list') void this.alerts.presentAlertMessageForGuestServicesShoppingCarts(header, text, page);
      else void this.alerts.presentAlertMessageForGuestServices(header, text, page);
    });
  }

  /** Yields the reply alone: a second tap sends nothing, and a failure is told to the guest here. */
  submit<T>(request: Observable<T>): Observable<T> {
    return defer(() => {
      if (this.sending()) return EMPTY;
      const page = this.page();
      this.busyPages.update((pages) => [...pages, page]);
      return request.pipe(
        finalize(() => this.busyPages.update((pages) => pages.filter((busy) => busy !== page))),
        catchError((failure: unknown) => {
          this.alerts.presentFailure(failure);
          return EMPTY;
        }),
      );
    });
  }
}
