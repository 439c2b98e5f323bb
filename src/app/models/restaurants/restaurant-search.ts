/** Tags of restaurants by the name of their group. */
export type RestaurantTagGroups = Readonly<Record<string, readonly RestaurantTag[]>>;

export interface RestaurantTag {
  readonly tagId: number;
  readonly name: string;
}

/** The guest's restaurant search filters. */
export interface CuisineFiltersData {
  /** "quickSearch": free tables for a party at a time; "normalSearch": restaurants with the ticked tags. */
  readonly searchType?: 'quickSearch' | 'normalSearch';
  readonly guests?: number;
  /** "yyyy-MM-dd" */
  readonly date?: string;
  /** "HH:mm" */
  readonly time?: string;
  /** Selected tag ids by group name, in the order of selection. */
  readonly tags?: Readonly<Record<string, readonly number[]>>;
}

/** The table that the guest is about to book. */
export interface TableBookingData {
  /** The screen on which the guest chose the party and the day. */
  readonly source: 'quickFinder' | 'form';
  readonly restaurantId: string;
  readonly restaurant: string;
  readonly date: string;
  /** Seconds since 1970 of that day's midnight in UTC. */
  readonly dateTimestamp: number;
  readonly time?: string;
  /** The whole party. */
  readonly guests: number;
  readonly adults?: number;
  readonly children?: number;
  readonly babies?: number;
  readonly bookingName?: string;
  readonly mobile?: string;
}
