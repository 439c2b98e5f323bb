/*
 * Keeps the loyalty account of the one member and works out its points. The account is built on
 * first request through the session, with awards, stays and a history of vouchers dated from that
 * day. No balance is stored: it is the awards less the points of vouchers that aren't cancelled.
 * Issuing a voucher or changing its status is therefore enough to move the balance.
 */
import { addDays, format } from 'date-fns';
import type { LoyaltyCustomerInfo } from '../src/app/models/loyalty/loyalty-customer-info.ts';
import type { FacilityEntry, PointsEntry, StayEntry } from '../src/app/models/loyalty/loyalty-history.ts';
import type { LoyaltyVoucher } from '../src/app/models/loyalty/loyalty-voucher.ts';
import type { Guest } from './guests.ts';
import type { Session } from './session.ts';

/** The scheme's hotels, each with what one point is worth there. */
export const HOTELS = [
  { id: 1, place: 'Bay', pointValue: 0.05 },
  { id: 2, place: 'Hills', pointValue: 0.08 },
] as const;

type Hotel = (typeof HOTELS)[number];

/** A day counted from today, as the loyalty API writes it. */
const day = (offset: number): string => format(addDays(new Date(), offset), 'dd/MM/yyyy');

export interface Voucher extends LoyaltyVoucher {
  readonly points: number;
  readonly hotelid: number;
  /**
   * Writable, unlike the fields above, because a change of status is what ends a voucher.
   * "Cancelled" gives its points back.
   */
  status: string;
}

/** A member's account. The balance and the redemptions follow from the awards and the vouchers. */
export interface Member {
  readonly guest: Guest;
  /**
   * Points must be numbers here, so that they can be added up.
   */
  readonly awards: readonly (PointsEntry & { readonly points: number })[];
  readonly facilities: readonly FacilityEntry[];
  readonly stays: readonly StayEntry[];
  /** Newest first. */
  readonly vouchers: Voucher[];
}

/** Issues an active voucher that is valid for a year; `issued` counts days from today. */
export const addVoucher = ({ guest, vouchers }: Member, hotel: Hotel, points: number, issued = 0): Voucher => {
  // The id comes from the list's length, so vouchers have to stay in the list when they end;
  // removing one would make the next id a duplicate. The balance isn't checked here.
  const id = 7301 + vouchers.length;
  const voucher = {
    voucher_id: id,
    voucher_code: `STAY-${id}`,
    voucher_value: (points * hotel.pointValue).toFixed(2),
    points,
    customer_id: guest.customerId,
    status: 'Active',
    datecreated: day(issued),
    datetoexpire: day(issued + 365),
    hotelid: hotel.id,
  };
  // Put in front to keep the newest first. The same object is returned, so a caller can still
  // change its status.
  vouchers.unshift(voucher);
  return voucher;
};

const adasAccount = (guest: Guest): Member => {
  const member: Member = {
    guest,
    awards: [
      { date: day(-1), points: 180, facilityData: { name: 'Thalassa' } },
      { date: day(-2), points: 320, facilityData: { name: 'Spa' } },
      { date: day(-363), points: 2100, facilityData: { name: 'Seven nights by the sea' } },
      { date: day(-730), points: 1150 },
    ],
    facilities: [
      { execute_at: `${day(-1)} 20:00`, name: 'Thalassa', price: '180.00', category_name: 'Restaurants' },
      { execute_at: `${day(-2)} 16:30`, name: 'Olive oil massage', price: '95.00', category_name: 'Spa' },
      { execute_at: `${day(-366)} 07:00`, name: 'Sunrise yoga', price: 0 },
    ],
    stays: [
      { type: 'Sea-view room', room: '214', hotel_id: '1', checkin: day(-2), checkout: day(5), stays: 7 },
      { type: 'Garden room', room: '108', hotel_id: 2, checkin: day(-370), checkout: day(-363), stays: 7 },
    ],
    vouchers: [],
  };
  // Issued from oldest to newest, as addVoucher puts each in front. They get ids 7301 to 7304 and
  // are worth 10.00, 40.00, 15.00 and 48.00.
  const [bay, hills] = HOTELS;
  addVoucher(member, bay, 200, -700).status = 'Expired';
  Object.assign(addVoucher(member, hills, 500, -380), { status: 'Used', dateused: day(-370) });
  addVoucher(member, bay, 300, -90).status = 'Cancelled';
  addVoucher(member, hills, 600, -14);
  return member;
};

/** Ada Marlow is the scheme's only member. */
export const memberOf = (session: Session, guest: Guest | undefined): Member | undefined =>
  guest?.name === 'Ada' ? session.of(`member ${guest.customerId}`, () => adasAccount(guest)) : undefined;

/** The customer ids of the guests whose request for a membership is pending. */
export const applicantsOf = (session: Session): Set<string> => session.of('loyalty applicants', () => new Set());

const sum = (entries: readonly { readonly points: number }[]): number => entries.reduce((total, { points }) => total + points, 0);

/** The vouchers whose points are spent. */
export const redeemed = ({ vouchers }: Member): Voucher[] => vouchers.filter(({ status }) => status !== 'Cancelled');

/**
 * Expired and used vouchers still count as spent. For the seed account that is 3750 - (200 + 500 +
 * 600) = 2450; the cancelled 300 are left out.
 */
export const balanceOf = (member: Member): number => sum(member.awards) - sum(redeemed(member));

const GOLD_FROM = 5000;

/**
 * The card is a fixed Silver one, not derived from the points. Of the two figures, points falls
 * with each voucher issued, while totalpoints counts awards alone.
 */
export const recordOf = (member: Member): LoyaltyCustomerInfo => ({
  code: `870${member.guest.customerId}`,
  customerData: { prename: 'Ms', name: member.guest.name, surname: member.guest.surname },
  cardData: {
    id: 2,
    name: 'SILVER',
    description: 'Silver',
    card_img: 'silver_card.png',
    pointstonextlevel: '1',
    linkData: { initialpoints: String(GOLD_FROM) },
  },
  points: { points: balanceOf(member), totalpoints: sum(member.awards) },
});
