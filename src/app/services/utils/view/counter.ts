import { computed, signal } from '@angular/core';

/** Counts operations in progress. */
export class Counter {
  private readonly open = signal(0);
  readonly any = computed(() => this.open() > 0);

  /** Increments the count until the returned function is called; further calls have no effect. */
  begin(): () => void {
    let ended = false;
    this.open.update((n) => n + 1);
    return () => {
      if (!ended) this.open.update((n) => n - 1);
      ended = true;
    };
  }
}
