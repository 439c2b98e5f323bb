import { computed, Service, signal } from '@angular/core';

/** Counts the requests that the guest waits for. */
@Service()
export class LoaderService {
  private readonly pending = signal(0);
  readonly isLoading = computed(() => this.pending() > 0);

  /** Counts a request until the returned function is called; further calls change nothing. */
  start(): () => void {
    let ended = false;
    this.pending.update((n) => n + 1);
    return () => {
      if (!ended) this.pending.update((n) => n - 1);
      ended = true;
    };
  }
}
