interface WalkthroughSlide {
  readonly img: string;
  /** A translation key, as is the subtitle; a plain text shows as written. */
  readonly title: string;
  /** May hold markup. */
  readonly subtitle: string;
}

export interface WalkthroughRecord {
  readonly openWalkthrough?: boolean;
  readonly navigateAfter?: string;
  readonly slides?: readonly WalkthroughSlide[];
}
