import type { BannerLink } from './banner-link';
import type { NumberOrText } from './number-or-text';

type Switch = boolean | NumberOrText;

/** An offer: a picture, and what the three switches show of the rest. */
export interface GeneralOffer {
  readonly id: NumberOrText;
  /** Address of the picture. */
  readonly path: string;
  readonly showTitle?: Switch;
  readonly title?: string;
  readonly showBody?: Switch;
  /** HTML */
  readonly body?: string;
  readonly showButton?: Switch;
  readonly buttonText?: string;
  /** The address that the button opens. */
  readonly link?: string;
}

/** The tip or the offer of the day. */
export interface TipOfferItem extends GeneralOffer {
  readonly bookinglinks?: readonly BannerLink[];
  /** 1: it comes back each time the app opens. */
  readonly showOnOpenApp?: number;
}
