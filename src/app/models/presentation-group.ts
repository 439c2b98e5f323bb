/** A slide: an image and its texts. */
export interface SlideRecord {
  readonly img?: string;
  readonly title?: string;
  /** HTML */
  readonly subtitle?: string;
}

/** A picture card. */
export interface PresentationItem {
  readonly image?: string | null;
  readonly title?: string;
  readonly name?: string;
  readonly subtitle?: string;
  /** Shows over the picture. */
  readonly place?: string;
  readonly titleHTML5?: string;
}

/** Picture cards under one heading. */
export interface PresentationGroup {
  readonly groupName?: string;
  readonly groupData: readonly PresentationItem[];
  /** Keeps the place of its cards until they are there. */
  readonly loading?: boolean;
  readonly backgroundUrl?: string;
  readonly slides?: readonly SlideRecord[];
}
