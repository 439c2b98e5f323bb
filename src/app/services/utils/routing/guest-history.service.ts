import { inject, Service } from '@angular/core';
import { NavigationEnd, NavigationStart, Router } from '@angular/router';
import { LocalStorage } from '../../../constants/local-storage';
import type { UserInfo } from '../../../models/login';
import { textOf } from '../../../models/records';
import { storedRecord } from '../session/stored-record';
import { ScreenService } from './screen.service';

/** One guest's use of the app, up to the logout or to somebody else's login. It outlives a lost session. */
interface Visit {
  readonly id: string;
  /** Absent until the guest has logged in. */
  readonly customerId?: UserInfo['customerId'];
}

const storedVisit = () => storedRecord<Visit>(LocalStorage.visit);

/**
 * Keeps a guest out of the former guest's entries in the browser's history, whose URLs and states hold names and bookings.
 * An app can't delete entries, so each is stamped with its visit, and one of an ended visit is replaced by the first screen.
 */
@Service()
export class GuestHistory {
  constructor() {
    const screens = inject(ScreenService);
    inject(Router).events.subscribe((event) => {
      if (event instanceof NavigationEnd) this.stamp();
      if (!(event instanceof NavigationStart)) return;
      const visit: unknown = event.restoredState?.visit;
      if (visit && visit !== storedVisit()?.id) void screens.restart();
    });
  }

  isOfOtherGuest(customerId: string): boolean {
    const owner = textOf(storedVisit()?.customerId);
    return !!owner && owner !== customerId;
  }

  endVisit(): void {
    localStorage.removeItem(LocalStorage.visit);
  }

  private stamp(): void {
    const stored = storedVisit();
    const visit: Visit = {
      // No secret, and `crypto.randomUUID` is missing on a plain-HTTP host.
      id: stored?.id ?? Math.random().toString(36),
      customerId: storedRecord<UserInfo>(LocalStorage.userInfo)?.customerId ?? stored?.customerId,
    };
    localStorage.setItem(LocalStorage.visit, JSON.stringify(visit));
    history.replaceState({ ...(history.state as object), visit: visit.id }, '');
  }
}
