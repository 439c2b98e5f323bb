import { environment } from '../../../../environments/environment';
import type { LinkRule } from '../../../configurations/model/global';
import type { CurrentGuestInfo, ProfileInfo, UserInfo } from '../../../models/login';

/** The guest data from which an external URL is built. */
export interface LinkGuest {
  readonly login: UserInfo | null;
  readonly profile: ProfileInfo | null;
  readonly stay: CurrentGuestInfo | null;
}

type Value = string | number | undefined;

const { alenoHotelName } = environment.hotelEnvironment;

/** The outside systems that get the guest's data, by the name that their addresses bear. */
type System = 'dinner_reservations' | 'ihost' | 'taxi_app' | 'vidazeduro';

/** Whether a URL's host or path bears a system's name as a word of its own: "/ihost/" or "bay_ihost" does, "minihostel" doesn't. */
export const leadsTo = (system: System, url: string): boolean =>
  new RegExp(`(?<![a-z])${system}(?![a-z])`).test(url.replace(/\?[^#]*/, ''));

const PLACEHOLDER = /\{#(\w+)#\}/g;

/** Percent-encodes characters that are invalid in a URL, without double-encoding. */
const encodeUrlOnce = (url: string): string => encodeURI(url).replace(/%25(?=[\da-f]{2})/gi, '%');

const withValues = (url: string, values: Readonly<Record<string, Value>>): string =>
  encodeUrlOnce(url) +
  Object.entries(values)
    .map(([name, value]) => `&${name}=${encodeURIComponent(value ?? '')}`)
    .join('');

const nameOf = ({ name: firstName, surname: lastName, email }: ProfileInfo) => ({ firstName, lastName, email });

/** The URL for booking a table through aleno. */
export const alenoDinnerReservation = (url: string, { profile, stay }: LinkGuest): string => {
  const { roomNumber, ratePlanName, checkin, checkout } = stay ?? {};
  const hotel = alenoHotelName ? `,hotelName:${alenoHotelName}` : '';
  const comment = `Room:${roomNumber ?? ''},rateplan:${ratePlanName ?? ''},checkin:${checkin ?? ''},checkout:${checkout ?? ''}${hotel}`;
  return withValues(url, { ...(profile && nameOf(profile)), ...(stay && { comment }) });
};

/** The URL for booking an excursion through VidaZeduro. */
export const vidaZeduroReservation = (url: string, { login, profile, stay }: LinkGuest): string =>
  withValues(url, profile ? { guestId: login?.customerId, ...nameOf(profile), mobile: profile.mobile, room: stay?.roomNumber } : {});

/** The URL for booking a table through iHost. */
export const ihostReservation = (url: string, { login, profile }: LinkGuest): string =>
  withValues(url, profile ? { ...nameOf(profile), other: '', externalCustomerId: login?.customerId } : {});

/** The URL for booking a taxi, with the token that the taxi system has issued. */
export const taxiAddress = (url: string, token: string, { login, profile }: LinkGuest): string => {
  const [name, surname, room] = [profile?.name, profile?.surname, profile?.roomNumber].map((value) => encodeURIComponent(value ?? ''));
  return `${url}/${token}/${login?.customerId ?? ''}/${name}%20${surname},%20Room%20:%20${room}`;
};

/** Replaces the URL's placeholders with the guest's data; unknown placeholders are kept. */
export const urlReplace = (url: string, { login, profile, stay }: LinkGuest, hotelName = '', typedEmail = ''): string => {
  const values: Readonly<Record<string, Value>> = {
    firstName: profile?.name,
    lastName: profile?.surname,
    email: profile?.email || typedEmail,
    hotel: profile ? hotelName.replaceAll(' ', '_') : '',
    ...(login && { globalResId: login.bookingNoOrigin, resId: login.reservationId }),
    ...(stay && { roomNo: stay.roomNumber, roomType: stay.roomType, roomPlan: stay.ratePlanName }),
  };
  return url.replace(PLACEHOLDER, (whole, key: string) => (Object.hasOwn(values, key) ? encodeURIComponent(values[key] ?? '') : whole));
};

/** Inserts a reservation code into URLs that match the property's rules; without a value to encode the URL is unchanged. */
export const withCodes = (
  url: string,
  rules: readonly LinkRule[],
  login: UserInfo | null,
  encode: (value: string, settings: LinkRule['encodingSettings']) => string,
): string =>
  rules.reduce((link, { urlContains, replaceKey, withUserInfoKey, encodingSettings }) => {
    const value = login?.[withUserInfoKey];
    return value && link.includes(urlContains) ? link.replace(replaceKey, () => `reg/${encode(value, encodingSettings)}`) : link;
  }, url);
