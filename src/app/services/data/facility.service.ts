import { inject, Service } from '@angular/core';
import type { FacilityRecord } from '../../models/facility-record';
import { SessionState } from '../utils/session-state.service';

/** Knows the facility that the guest is looking at; the forms that book it read its limit of guests. */
@Service()
export class FacilityService {
  facility?: FacilityRecord;
  /** Holds where the facility sets no limit of its own. */
  readonly maxPeople = 12;

  constructor() {
    inject(SessionState).ofProperty(() => (this.facility = undefined));
  }
}
