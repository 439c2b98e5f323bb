import type { NumberOrText } from './number-or-text';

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

/** Unlike elsewhere, `nor` 1 (the number) means a failure here. */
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
