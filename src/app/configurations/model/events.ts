import type { StyleMap } from './values';

export interface EventsRecord {
  readonly eventsCssClass?: string;
  readonly showPlaceContainer?: boolean;
  readonly eventsContainerStyle?: StyleMap;
  readonly menuItemClass?: string;
  readonly selectedMenuItemClass?: string;

  /** The cards of the week overview have no backing behind their texts. */
  readonly plainCards?: boolean;
  /** File name of the picture on cards whose event has none. */
  readonly defaultCardPicture?: string;

  readonly buttonsDivStyle?: StyleMap;
  readonly buttonLinkClassName?: string;
  readonly buttonLinkStyle?: StyleMap;
  readonly buttonLinkFill?: 'solid' | 'outline' | 'clear';
}
