import { inject, Service } from '@angular/core';
import type { FacilityRecord } from '../../models/facility-record';
import { SessionState } from '../utils/session/session-state.service';

/** The facility that the guest is looking at or booking. */
@Service()
export class FacilityService {
  facility?: FacilityRecord;
  /** The largest party, unless the facility has a limit of its own. */
  readonly maxPeople = 12;

  constructor() {
    inject(SessionState).ofProperty(() => (this.facility = undefined));
  }
}
