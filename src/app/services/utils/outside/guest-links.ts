import { environment } from '../../../../environments/environment';
import type { LinkRule } from '../../../configurations/model/global';
import type { CurrentGuestInfo, ProfileInfo, UserInfo } from '../../../models/login';

/** The guest for whom an outside address is made. */
export interface LinkGuest {
  readonly login: UserInfo | null;
  readonly profile: ProfileInfo | null;
  readonly stay: CurrentGuestInfo | null;
}

type Value = string | number | undefined;

const PLACEHOLDER = /\{#(\w+)#\}/g;

/** Encodes what an address may not hold, and nothing twice. */
const tidy = (url: string): string => encodeURI(url).replace(/%25(?=[\da-f]{2})/gi, '%');

const withValues = (url: string, values: Readonly<Record<string, Value>>): string =>
  tidy(url) +
  Object.entries(values)
    .map(([name, value]) => `&${name}=${encodeURIComponent(value ?? '')}`)
    .join('');

const nameOf = ({ name: firstName, surname: lastName, email }: ProfileInfo) => ({ firstName, lastName, email });

/** A table at a restaurant that aleno manages. */
export const alenoDinnerReservation = (url: string, { profile, stay }: LinkGuest): string => {
  const { roomNumber = '', ratePlanName = '', checkin = '', checkout = '' } = stay ?? {};
  const hotel = environment.hotelEnvironment.hotelName === 'pellathor' ? ',hotelName:Brechthaus' : '';
  const comment = `Room:${roomNumber},rateplan:${ratePlanName},checkin:${checkin},checkout:${checkout}${hotel}`;
  return withValues(url, { ...(profile && nameOf(profile)), ...(stay && { comment }) });
};

/** An excursion at VidaZeduro. */
export const vidaZeduroReservation = (url: string, { login, profile, stay }: LinkGuest): string =>
  withValues(url, profile ? { guestId: login?.customerId, ...nameOf(profile), mobile: profile.mobile, room: stay?.roomNumber } : {});

/** A table at a restaurant that iHost manages. */
export const ihostReservation = (url: string, { login, profile }: LinkGuest): string =>
  withValues(url, profile ? { ...nameOf(profile), other: '', externalCustomerId: login?.customerId } : {});

/** A car of the taxi system, under the token that it has given. */
export const taxiAddress = (url: string, token: string, { login, profile }: LinkGuest): string => {
  const { name = '', surname = '', roomNumber = '' } = profile ?? {};
  return [url, ...[token, login?.customerId ?? '', `${name} ${surname}, Room : ${roomNumber}`].map(encodeURIComponent)].join('/');
};

/** Puts what is known of the guest in place of the address's placeholders. An unknown one stays. */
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

/** Puts a code of the guest's reservation into the addresses that a property's rules name; without a value to encode they stay. */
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
