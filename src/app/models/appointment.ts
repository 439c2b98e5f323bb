import type { NumberOrText } from './number-or-text';
import { isRefused } from './result-envelope';

export interface AppointmentsRequest {
  /** "yyyy-MM-dd" */
  readonly date: string;
  readonly sessionid: string;
}

export interface AppointmentRequest extends AppointmentsRequest {
  readonly locationid: NumberOrText;
  readonly staffid: NumberOrText;
  readonly timeslot: string;
}

/** Read `nor` with `isAppointmentRefused`. */
export interface AppointmentReply {
  readonly nor?: NumberOrText;
  readonly message?: string;
}

export interface AppointmentsReply extends AppointmentReply {
  readonly selectedDate?: string;
  readonly data?: readonly StaffAvailability[];
}

/** The available time slots of one staff member. */
export interface StaffAvailability {
  readonly Staff: { readonly ID: NumberOrText; readonly FirstName?: string; readonly LastName?: string };
  readonly Location: { readonly ID: NumberOrText };
  readonly available: readonly string[];
}

/** Mindbody's number 1 means a failure, and 0 none. The property's own back end may refuse in its usual ways, such as the text "0". */
export const isAppointmentRefused = (reply: unknown): boolean => {
  const { nor, ...others } = (reply ?? {}) as AppointmentReply;
  return nor === 1 || nor === '0' || isRefused(others);
};
