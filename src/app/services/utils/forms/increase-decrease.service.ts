import { computed, Service } from '@angular/core';
import { type Price, readPrice, roundPrice } from '../format/prices';
import { injectEntry } from '../view/entries';

export type PersonType = 'adults' | 'kids' | 'infants';

const EMPTY_PARTY: Readonly<Record<PersonType, number>> = { adults: 0, kids: 0, infants: 0 };

/** Counts the guests of a party. Each form that asks for them provides its own, and `ErrorMessageService` with it. */
@Service()
export class IncreaseDecreaseService {
  private readonly party = injectEntry('party', EMPTY_PARTY);

  readonly numberOfAdults = computed(() => this.party().adults);
  readonly numberOfKids = computed(() => this.party().kids);
  readonly numberOfInfants = computed(() => this.party().infants);
  readonly getTotalNumberOfPeople = computed(() => this.numberOfAdults() + this.numberOfKids() + this.numberOfInfants());
  readonly haveGuests = computed(() => this.getTotalNumberOfPeople() > 0);

  init(): void {
    this.party.set(EMPTY_PARTY);
  }

  increase(personType: PersonType): void {
    this.add(personType, 1);
  }

  decrease(personType: PersonType): void {
    this.add(personType, -1);
  }

  /** The party's total for a per-person price. */
  calculateTotalPrice(price: Price): string {
    return String(roundPrice((readPrice(price) ?? 0) * this.getTotalNumberOfPeople()));
  }

  /** The party's total for a flat or a per-person price; empty without a price. A text such as "on request" has no total. */
  getTotalPrice(price: Price, perPerson = false): Price {
    if (!price || (perPerson && readPrice(price) === null)) return '';
    return perPerson ? this.calculateTotalPrice(price) : price;
  }

  private add(personType: PersonType, people: number): void {
    this.party.update((party) => ({ ...party, [personType]: Math.max(0, party[personType] + people) }));
  }
}
