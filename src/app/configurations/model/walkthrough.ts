export interface WalkthroughSlide {
  readonly img: string;
  readonly title: string;
  /** May hold markup. */
  readonly subtitle: string;
}

export interface WalkthroughRecord {
  readonly openWalkthrough?: boolean;
  readonly navigateAfter?: string;
  readonly slides?: readonly WalkthroughSlide[];
}
