import { inject, Service } from '@angular/core';
import { catchError, EMPTY, Observable, Subject, takeUntil, throwIfEmpty } from 'rxjs';
import type { NumberOrText } from '../../models/number-or-text';
import type { PageTreeDocument } from '../../models/page-tree';
import { AlertService } from './alert.service';
import { ZelmarService } from './zelmar.service';

/** The one way in which a guest chooses a property of a group. */
@Service()
export class PropertyService {
  private readonly alerts = inject(AlertService);
  private readonly trees = inject(ZelmarService);
  private readonly newerChoice = new Subject<void>();

  /** Yields once the property's content stands. Without content the guest is told and no property is chosen; a newer choice ends this one. */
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
