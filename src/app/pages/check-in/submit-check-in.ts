import { DestroyRef, inject } from '@angular/core';
import { Router } from '@angular/router';
import type { Observable } from 'rxjs';
import { failureText } from '../../services/utils/dialogs/alert.service';
import { SenderService, type Submission } from '../../services/utils/forms/sender.service';
import { injectTexts } from '../../services/utils/language/texts';
import { currentPage } from '../../services/utils/routing/current-page';
import { ScreenService } from '../../services/utils/routing/screen.service';
import type { Entries } from '../../services/utils/view/entries';

/** Returns the function that ends a wizard: success leads to the first screen, a failure stays. Call it in the page's injection context. */
export const injectSubmitCheckIn = (entries: Entries): ((request: Observable<unknown>) => void) => {
  const page = inject(DestroyRef);
  const router = inject(Router);
  const screens = inject(ScreenService);
  const sender = inject(SenderService);
  const text = injectTexts();

  const failed = (failure: unknown, submission: Submission) => {
    const reason = failureText(failure);
    const advice = text(page.destroyed && !entries.isWaiting ? 'FastCheckIn.ERROR_CHECKIN_LEFT' : 'FastCheckIn.ERROR_CHECKIN_MESSAGE');
    sender.tell(submission, text('FastCheckIn.ERROR_CHECKIN_HEADER'), reason === failureText(undefined) ? advice : reason);
  };
  return (request) => {
    const submission = sender.begin();
    sender.submit(request, { submission, creates: 'checkIn', failed }).subscribe(() => {
      // After a message, the guest may have found the same entries in a new page.
      const isOpen = !page.destroyed || (entries.isWaiting && currentPage(router) === submission.page);
      entries.forget();
      sender.tell(submission, text('FastCheckIn.SUCCESS_CHECKIN_HEADER'), text('FastCheckIn.SUCCESS_CHECKIN_MESSAGE'));
      if (isOpen) void screens.restart();
    });
  };
};
