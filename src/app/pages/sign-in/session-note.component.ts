import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GuestHistory } from '../../services/utils/routing/guest-history.service';
import { SessionState } from '../../services/utils/session/session-state.service';

/** Tells a guest whose session the back end has ended why the log-in is here. */
@Component({
  selector: 'app-session-note',
  imports: [TranslatePipe],
  template: `
    @if (hasEnded) {
      <p>
        {{ 'general.sessionEnded' | translate }}
        @if (isWorkKept) {
          {{ 'general.workKept' | translate }}
        }
      </p>
    }
  `,
  styles: `
    :host:empty {
      display: none;
    }

    p {
      margin: 0;
      padding: 4px var(--app-page);
      /* Without a fill, which would make it look like a field. */
      border-inline-start: 3px solid var(--app-accent);
      line-height: 1.5;
      text-align: start;
    }
  `,
})
export class SessionNoteComponent {
  protected readonly hasEnded = inject(GuestHistory).wasLost;
  /** What a guest has begun is only kept in memory. */
  protected readonly isWorkKept = inject(SessionState).isInterrupted;
}
