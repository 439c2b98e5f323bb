import { inject, Service, signal } from '@angular/core';
import type { Dream } from '../../models/shops/extras';
import { SessionState } from '../utils/session/session-state.service';

/** Holds the fetched categories of extras for the extras pages. */
@Service()
export class CustomizeService {
  readonly dreams = signal<readonly Dream[]>([]);

  constructor() {
    inject(SessionState).ofProperty(() => this.dreams.set([]));
  }
}
