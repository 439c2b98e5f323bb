import { inject, Service } from '@angular/core';
import { NavigationEnd, NavigationStart, Router } from '@angular/router';
import { LocalStorage } from '../../../constants/local-storage';
import type { UserInfo } from '../../../models/login';
import { textOf } from '../../../models/records';
import { storedRecord } from '../session/stored-record';
import { claimTab, currentOwner } from '../session/tab-owner';
import { ScreenService } from './screen.service';

/** One guest's use of the app, up to the logout or to somebody else's login. It outlives a lost session. */
export interface Visit {
  readonly id: string;
  /** Absent until the guest has logged in. */
  readonly customerId?: UserInfo['customerId'];
  /** The URL that the guest was on, or on the way to, when the session was lost. */
  readonly lostUrl?: string;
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
    addEventListener('storage', ({ key, newValue }) => {
      const hasVisitEnded = key === LocalStorage.visit && !newValue;
      if (hasVisitEnded || key === LocalStorage.groupHotelId) this.startAfresh();
    });
    this.watchKeptPage();
  }

  /** Whether the guest's session was lost, and nobody has logged in since. */
  get wasLost(): boolean {
    return !!storedVisit()?.lostUrl;
  }

  /** Whether the visit is that of a guest who has logged in, not of a visitor. */
  get isOfGuest(): boolean {
    return this.wasLost || !!storedVisit()?.customerId;
  }

  endVisit(): void {
    localStorage.removeItem(LocalStorage.visit);
    sessionStorage.removeItem(LocalStorage.urlTexts);
  }

  /** Ends the visit if it is that of another guest, whose session was lost, and returns it. */
  endVisitOfOther(customerId: string): Visit | undefined {
    const visit = storedVisit();
    const owner = textOf(visit?.customerId);
    if (!visit || !owner || owner === customerId) return undefined;
    this.endVisit();
    return visit;
  }

  /** Stored, because the guest's URL may stay in the parameters of the log-in page, also after a reload. */
  noteLostSession(lostUrl: string): void {
    this.store({ ...this.visit(), lostUrl });
  }

  /**
   * When the guest goes on to another site, the browser may keep the page as it is, for the way back. Meanwhile the page hears of no change,
   * so it comes back hidden, and shows only if it is still this guest's.
   */
  private watchKeptPage(): void {
    const { style } = document.documentElement;
    let keptFor: string;
    addEventListener('pagehide', ({ persisted }) => {
      if (!persisted) return;
      keptFor = currentOwner();
      style.opacity = '0';
    });
    addEventListener('pageshow', ({ persisted }) => {
      if (!persisted) return;
      if (keptFor === currentOwner()) style.opacity = '';
      else this.startAfresh();
    });
  }

  /**
   * The visit has ended elsewhere, or the property has changed there. This page still holds the guest's pages, carts and records,
   * or would send orders from one property's screens to the other.
   */
  private startAfresh(): void {
    // Last of all: what outlives a reload is written as the page is hidden.
    addEventListener('pagehide', () => sessionStorage.clear());
    location.replace(document.baseURI);
  }

  private stamp(): void {
    const visit = this.visit();
    const guest = storedRecord<UserInfo>(LocalStorage.userInfo);
    this.store(guest ? { id: visit.id, customerId: guest.customerId ?? visit.customerId } : visit);
    history.replaceState({ ...(history.state as object), visit: visit.id }, '');
    claimTab();
  }

  private visit(): Visit {
    // No secret, and `crypto.randomUUID` is missing on a plain-HTTP host.
    return storedVisit() ?? { id: Math.random().toString(36) };
  }

  private store(visit: Visit): void {
    localStorage.setItem(LocalStorage.visit, JSON.stringify(visit));
  }
}
