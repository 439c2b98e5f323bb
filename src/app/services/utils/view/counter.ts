import { computed, signal } from '@angular/core';

/** Counts what is under way. */
export class Counter {
  private readonly open = signal(0);
  readonly any = computed(() => this.open() > 0);

  /** Counts one more until the returned function is called; further calls change nothing. */
  begin(): () => void {
    let ended = false;
    this.open.update((n) => n + 1);
    return () => {
      if (!ended) this.open.update((n) => n - 1);
      ended = true;
    };
  }
}
