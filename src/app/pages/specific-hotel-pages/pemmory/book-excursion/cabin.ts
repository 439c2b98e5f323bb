import type { CabinMember } from '../../../../models/cruise';
import { recordsOf } from '../../../../models/records';
import { roundPrice } from '../../../../services/utils/format/prices';

export interface Passenger extends CabinMember {
  readonly isChecked: boolean;
}

/** The guest's own entry comes first and is chosen; the others follow, last first. */
export const passengersOf = (members: readonly CabinMember[]): Passenger[] =>
  recordsOf(members)
    .map((member) => ({ ...member, isDefault: member.isDefault === true, isChecked: member.isDefault === true }))
    .sort((a, b) => Number(a.isDefault) - Number(b.isDefault))
    .reverse();

export const calculateTotalPrice = (passengers: readonly Passenger[]): number =>
  roundPrice(passengers.reduce((sum, { isChecked, price }) => sum + ((isChecked && Number(price)) || 0), 0));

/** The card numbers of those who come along with the guest. */
export const affiliatesOf = (passengers: readonly Passenger[]): Passenger['cardno'][] =>
  passengers.filter(({ isChecked, isDefault }) => isChecked && !isDefault).map(({ cardno }) => cardno);
