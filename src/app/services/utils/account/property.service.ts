import { inject, Service } from '@angular/core';
import { catchError, EMPTY, Observable, Subject, takeUntil, throwIfEmpty } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument } from '../../../models/page-tree';
import { UserService } from '../../api/user.service';
import { AlertService } from '../dialogs/alert.service';
import { ZelmarService } from '../page-tree/zelmar.service';

/** The single entry point for choosing and leaving a property of a group. */
@Service()
export class PropertyService {
  private readonly alerts = inject(AlertService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);
  private readonly newerChoice = new Subject<void>();

  /** Logs out and returns to the property chooser. */
  leave(): void {
    this.trees.leaveProperty();
    this.users.leave(environment.hotelEnvironment.config.homepage.backpage);
  }

  /** Emits once the page tree has loaded. On failure it alerts and leaves no property chosen; a newer choice cancels this one. */
  choose(id: NumberOrText): Observable<PageTreeDocument> {
    this.newerChoice.next();
    return this.trees.chooseProperty(id).pipe(
      throwIfEmpty(),
      catchError((failure: unknown) => {
        this.trees.leaveProperty();
        this.alerts.presentFailure(failure);
        return EMPTY;
      }),
      takeUntil(this.newerChoice),
    );
  }
}
