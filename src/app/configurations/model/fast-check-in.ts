/**
 * Two optional switches for the leader's name fields at check-in.
 */
export interface FastCheckInRecord {
  readonly disableLeaderName?: boolean;
  readonly disableLeaderSurname?: boolean;
}
