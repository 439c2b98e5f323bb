import type { NumberOrText } from './number-or-text';

export interface FeedbackQuestion {
  readonly id: number;
  readonly question?: string;
  /** 1 stars, 2 yes or no, 3 text, 13 single choice, 14 multiple choice */
  readonly typeof?: number;
  readonly required?: boolean;
  readonly answers?: readonly { readonly id: NumberOrText; readonly name: string }[];
}

export interface FeedbackCategory {
  readonly name?: string;
  readonly questions?: readonly FeedbackQuestion[];
}

export interface FeedbackAnswers {
  readonly answers: readonly { readonly id: number; readonly answer: unknown }[];
  readonly lang: string;
}

/** The short survey about a stay, with texts from the property. */
export interface ShortFeedback {
  readonly hasFeedback?: boolean;
  readonly feedbackData?: {
    readonly shortFeedbackId?: NumberOrText;
    readonly questionStars?: string;
    readonly questionDescription?: string;
    readonly submitBtn?: string;
  };
}
