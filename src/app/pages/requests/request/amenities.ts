import { catchError, forkJoin, map, Observable, of } from 'rxjs';
import type { AmenityType, RequestChoice } from '../../../models/guest-request';
import { LostAnswer } from '../../../models/lost-answer';
import { recordsOf, textOf } from '../../../models/records';
import { isAccepted, outcomeOf, type ResultEnvelope } from '../../../models/result-envelope';

/** The amenities of a group, whatever its letter case; without a group, the general ones. */
export const filterAmenitiesByGroup = (amenities: readonly AmenityType[] | undefined, group?: string): readonly AmenityType[] =>
  recordsOf(amenities).filter(({ groupName }) =>
    group ? typeof groupName === 'string' && groupName.toLowerCase() === group.toLowerCase() : ['', 'amenities'].includes(groupName ?? ''),
  );

export interface AmenitiesOutcome {
  /** Null where the request has failed. */
  readonly replies: readonly (ResultEnvelope | null)[];
  /** Whether an answer got lost, so that one of the rest may have been accepted. */
  readonly isUnclear: boolean;
  /** The amenities that failed or were refused. */
  readonly rest: readonly RequestChoice[];
  /** A line for each of those, with the back end's reason if it gave one. */
  readonly reasons: readonly string[];
}

/** Sends a request for each amenity at once, and waits for all of them, whichever fail. */
export const requestEach = (
  amenities: readonly RequestChoice[],
  send: (amenity: RequestChoice) => Observable<ResultEnvelope>,
): Observable<AmenitiesOutcome> => {
  let isUnclear = false;
  const failed = (failure: unknown) => {
    isUnclear ||= failure instanceof LostAnswer;
    return of(null);
  };
  return forkJoin(amenities.map((amenity) => send(amenity).pipe(catchError(failed)))).pipe(
    map((replies) => {
      const unsent = amenities.map((amenity, i) => ({ amenity, reply: replies[i] })).filter(({ reply }) => !isAccepted(reply));
      return {
        replies,
        isUnclear,
        rest: unsent.map(({ amenity }) => amenity),
        reasons: unsent.map(({ amenity, reply }) => [amenity.name, outcomeOf(reply)?.msg].map(textOf).filter(Boolean).join(': ')),
      };
    }),
  );
};
