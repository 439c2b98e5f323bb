import { type LocationChangeListener, PathLocationStrategy } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { Observable } from 'rxjs';
import { whileOnTop } from './current-page';

/** Above the handler that leaves a page, and below those of the menu and the overlays. */
const PRIORITY = 2;

/**
 * Lets a page take steps back itself: those of the phone's button or gesture, and the browser's, which the router then doesn't hear of.
 * It also numbers the entries of the browser's history, since older browsers don't tell their order.
 */
@Injectable({ providedIn: 'root' })
export class OwnSteps extends PathLocationStrategy {
  private readonly platform = inject(Platform);

  /** The place of the current entry in the browser's history, kept in its state, which outlives a reload. */
  position = this.heldPosition() ?? 0;
  /** Whether the page on top has taken the browser's step. */
  private takes = (): boolean => false;

  override pushState(state: object, ...address: [title: string, url: string, queryParams: string]): void {
    this.position += 1;
    super.pushState({ ...state, position: this.position }, ...address);
  }

  override replaceState(state: object, ...address: [title: string, url: string, queryParams: string]): void {
    super.replaceState({ ...state, position: this.position }, ...address);
  }

  /**
   * As the router writes the same URL, or each step to it would add an entry: with the fragment, and with the apostrophes that browsers
   * encode in a query string.
   */
  override path(): string {
    return super.path(true).replaceAll('%27', "'");
  }

  override onPopState(listener: LocationChangeListener): void {
    super.onPopState((event) => {
      // A changed fragment also sends a "popstate".
      if (event.type === 'hashchange') return;
      // Only an entry that the browser has just added, as for a changed fragment, holds none.
      this.position = this.heldPosition() ?? this.position + 1;
      if (!this.takes()) listener(event);
    });
  }

  /** The router writes no state for a URL that it shows already, as after a bare "#". Without a number, each return would give it another. */
  keepPosition(): void {
    if (!this.getState()) history.replaceState({ position: this.position }, '');
  }

  /** Runs `goBack` for each step back as long as `isNeeded`, in place of leaving the calling page. Call it in an injection context. */
  take(isNeeded: () => boolean, goBack: () => void): void {
    const steps = new Observable<never>(() => {
      this.takes = this.browserSteps(isNeeded);
      const phoneSteps = this.platform.backButton.subscribeWithPriority(PRIORITY, (leave) => {
        if (isNeeded()) goBack();
        else leave();
      });
      return () => {
        this.takes = () => false;
        phoneSteps.unsubscribe();
      };
    });
    whileOnTop(steps).subscribe();
  }

  /** Undoes a step, and presses the phone's back button in its place, which closes an open dialog first. */
  private browserSteps(isNeeded: () => boolean): () => boolean {
    const own = this.position;
    let isReturning = false;
    return () => {
      const steps = own - this.position;
      if (isReturning) {
        isReturning = false;
        return !steps;
      }
      if (steps !== 1 || !isNeeded()) return false;
      isReturning = true;
      this.historyGo(steps);
      document.dispatchEvent(new Event('backbutton'));
      return true;
    };
  }

  private heldPosition(): number | undefined {
    return (this.getState() as { position?: number } | null)?.position;
  }
}
