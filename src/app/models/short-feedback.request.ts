import type { NumberOrText } from './number-or-text';

/** The guest's answers to the short questionnaire about a stay. */
export interface ShortFeedbackRequest {
  /** Stars, 1 to 10. */
  readonly starAnswer?: number;
  readonly descriptionAnswer?: string;
  readonly reservationId?: NumberOrText;
  readonly shortFeedbackId?: NumberOrText;
  readonly source: 'MOBILE';
}
