import { type LocationChangeListener, PathLocationStrategy } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { Observable } from 'rxjs';
import { whileOnTop } from './current-page';

/** Above the handler that leaves a page, and below those of the menu and the overlays. */
const PRIORITY = 2;

/** The place in the browser's history; always 0 where the browser doesn't tell. */
const position = (): number => (globalThis.navigation as Navigation | undefined)?.currentEntry?.index ?? 0;

/** Lets a page take steps back itself: those of the phone's button or gesture, and the browser's, which the router then doesn't hear of. */
@Injectable({ providedIn: 'root' })
export class OwnSteps extends PathLocationStrategy {
  private readonly platform = inject(Platform);

  /** Whether the page on top has taken the browser's step. */
  private takes = (): boolean => false;

  override onPopState(listener: LocationChangeListener): void {
    super.onPopState((event) => {
      if (!this.takes()) listener(event);
    });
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
    const own = position();
    let isReturning = false;
    return () => {
      const steps = own - position();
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
}
