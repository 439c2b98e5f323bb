import { inject, Service } from '@angular/core';
import type { BikeRecord } from '../../models/shops/bike';
import { SessionState } from '../utils/session/session-state.service';

/** The bike that the catalogue passes to the details page. */
@Service()
export class BikeService {
  bike: BikeRecord | null = null;

  constructor() {
    inject(SessionState).ofProperty(() => this.clear());
  }

  clear(): void {
    this.bike = null;
  }
}
