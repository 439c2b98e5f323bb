import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { UserService } from '../../../services/api/user.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { SessionState } from '../../../services/utils/session/session-state.service';

/** Tells a guest whose session the back end has ended why the log-in is here. */
@Component({
  selector: 'app-session-note',
  imports: [TranslatePipe],
  template: `
    @if (hasEnded()) {
      <p>
        {{ 'general.sessionEnded' | translate }}
        @if (isWorkKept()) {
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
  private readonly session = inject(SessionState);

  protected readonly hasEnded = inject(UserService).isSessionLost;
  /** Some log-in pages let the guest choose another property. */
  protected readonly isWorkKept = toSignal(inject(ZelmarService).zelmarConfig.pipe(map(() => this.session.isWorkKept)));
}
