export interface GuestServicesRecord {
  readonly amenitiesDatepickerPresentation?: 'date-time' | 'date';
  readonly amenitiesDisplayDateFormat?: string;
  /** The hours at which a transport can be ordered. */
  readonly transportHourtValues?: readonly number[];
  /** The transport form also counts children. */
  readonly countsChildren?: boolean;
}
