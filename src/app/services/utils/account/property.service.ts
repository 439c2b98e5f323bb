import { inject, Service } from '@angular/core';
import { catchError, EMPTY, Observable, Subject, takeUntil, throwIfEmpty } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument } from '../../../models/page-tree';
import { textOf } from '../../../models/records';
import { UserService } from '../../api/user.service';
import { AlertService } from '../dialogs/alert.service';
import { ZelmarService } from '../page-tree/zelmar.service';
import { ScreenService } from '../routing/screen.service';
import { isSignInPage } from '../routing/sign-in-pages';

const { global, homepage } = environment.hotelEnvironment.config;

/** The single entry point for choosing and leaving a property of a group. */
@Service()
export class PropertyService {
  private readonly alerts = inject(AlertService);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);
  private readonly newerChoice = new Subject<void>();

  /** Logs out and returns to the property chooser. */
  leave(): void {
    this.trees.leaveProperty();
    this.users.leave(homepage.backpage);
  }

  /** Chooses a property, and opens the page that the guest had asked for before; else home, or the sign-in page if home needs a login. */
  enter(id: NumberOrText, from?: string): void {
    // A link that names two pages brings a list.
    const path = textOf(from);
    this.choose(id).subscribe(() => {
      const isDone = isSignInPage(path) && this.users.isLoggedIn();
      // It takes the place of the chooser, so that back leads home.
      if (path && !isDone) void this.screens.leaveSignIn(path);
      else if (global.needLoginToNavigate) void this.screens.open('/sign-in', { fromLanding: true });
      else void this.screens.open('/tabs/home');
    });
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
