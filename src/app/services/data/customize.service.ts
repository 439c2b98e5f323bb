import { inject, Service, signal } from '@angular/core';
import type { Dream } from '../../models/shops/extras';
import { SessionState } from '../utils/session/session-state.service';

/** The categories of extras, from whoever fetched them to the extras pages. */
@Service()
export class CustomizeService {
  readonly dreams = signal<readonly Dream[]>([]);

  constructor() {
    inject(SessionState).ofProperty(() => this.dreams.set([]));
  }
}
