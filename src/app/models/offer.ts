import type { BannerLink } from './banner-link';
import type { NumberOrText } from './number-or-text';

type Switch = boolean | NumberOrText;

/** An offer: an image, plus a title, body and button that each show only if their flag is on. */
export interface GeneralOffer {
  readonly id: NumberOrText;
  /** URL of the image. */
  readonly path?: string | null;
  readonly showTitle?: Switch;
  readonly title?: string;
  readonly showBody?: Switch;
  /** HTML */
  readonly body?: string;
  readonly showButton?: Switch;
  readonly buttonText?: string;
  /** The URL that the button opens. */
  readonly link?: string;
}

/** The tip or the offer of the day. */
export interface TipOfferItem extends GeneralOffer {
  readonly bookinglinks?: readonly BannerLink[];
  /** 1: shown again each time the app opens. */
  readonly showOnOpenApp?: number;
}
