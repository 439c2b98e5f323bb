import type { StyleMap } from './values';

export interface EventsRecord {
  readonly eventsCssClass?: string;
  readonly showPlaceContainer?: boolean;
  readonly eventsContainerStyle?: StyleMap;
  readonly menuItemClass?: string;
  readonly selectedMenuItemClass?: string;

  readonly buttonsDivStyle?: StyleMap;
  readonly buttonLinkClassName?: string;
  readonly buttonLinkStyle?: StyleMap;
  readonly buttonLinkFill?: 'solid' | 'outline' | 'clear';
}
