import { languages } from '../../../../configurations/languages';
import type { NumberOrText } from '../../../../models/number-or-text';
import type { BookingData, SearchForm } from '../models/booking';
import { headcount, partyText } from '../models/party';

/** What every body says of who is asking. The engine tells a null member from an absent one. */
export interface Caller {
  readonly guest_id: number | null;
  readonly remote_country?: string;
}

const LANGUAGES = new Map(Object.entries(languages));

export const callerOf = (guestId: string | null, language: string | null): Caller => ({
  guest_id: guestId ? Number(guestId) : null,
  remote_country: LANGUAGES.get(language?.toLowerCase() ?? '')?.country,
});

const stayOf = ({ hotelId, startDate, endDate }: SearchForm) => ({ property: hotelId, checkin: startDate, checkout: endDate });

const codesOf = ({ bookingCode, voucherCode }: SearchForm) => ({ bk_code: bookingCode, vch_code: voucherCode });

export const webHotelierAvailabilityPayload = (form: SearchForm, ip: string, caller: Caller) => {
  const { adults, children, infants } = headcount(form.rooms);
  return {
    ...codesOf(form),
    ...stayOf(form),
    adults,
    rooms: form.rooms.length,
    children,
    infants,
    party: partyText(form.rooms),
    remote_ip: ip,
    device: 'MOBILE',
    ...caller,
  };
};

/** Extras are priced for the party of the first room. */
export const webHotelierExtrasPayload = (form: SearchForm, rateid: NumberOrText, caller: Caller) => ({
  ...stayOf(form),
  rateid,
  ...headcount(form.rooms.slice(0, 1)),
  ...codesOf(form),
  ...caller,
});

export const webHotelierBookPayload = (form: SearchForm, rate: NumberOrText | undefined, data: BookingData, ip: string, caller: Caller) => {
  const [cardMonth = null, cardYear = null] = data.payment_method === 'BANK' ? [] : data.expirationDate.split('/').map(Number);
  return {
    ...stayOf(form),
    rate,
    price: data.totalPrice,
    adults: headcount(form.rooms).adults,
    rooms: form.rooms.length,
    party: partyText(form.rooms),
    firstName: data.firstName,
    lastName: data.lastName,
    email: data.email,
    address: data.address,
    postal: data.postal,
    region: data.city,
    country: data.country.code,
    tel: data.phone,
    cardType: data.type,
    // The engine wants a JSON number, and a double would round the last digits. No digits give 0.
    cardNumber: BigInt(data.number),
    cardCVV: data.cvv,
    cardMonth,
    cardYear,
    cardName: data.name,
    remarks: data.requests,
    remote_ip: ip,
    device: 'MOBILE',
    ...codesOf(form),
    extras: data.extras,
    ...caller,
    payment_method: data.payment_method,
  };
};

/** `JSON.stringify` for a body whose own members may be bigints, which become numbers digit for digit. */
export const exactJson = (body: object): string => {
  const members = Object.entries(body)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${JSON.stringify(name)}:${typeof value === 'bigint' ? value : JSON.stringify(value)}`);
  return `{${members.join(',')}}`;
};
