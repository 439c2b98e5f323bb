import type { NumberOrText } from './number-or-text';

export interface FeedbackQuestion {
  readonly id: number;
  readonly question?: string;
  /** 1 stars, 2 yes or no, 3 text, 13 one of the answers, 14 several of them */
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

/** The short questionnaire about a stay, in the property's own words. */
export interface ShortFeedback {
  readonly hasFeedback?: boolean;
  readonly feedbackData?: {
    readonly shortFeedbackId?: NumberOrText;
    readonly questionStars?: string;
    readonly questionDescription?: string;
    readonly submitBtn?: string;
  };
}
