import type { NumberOrText } from './number-or-text';

export interface RentalRequest {
  readonly hotelId?: number;
  readonly customerId?: string;
  /** "yyyy-MM" */
  readonly selectedOccupancyMonth: string;
  readonly selectedOccupancyPercentageYear: string;
  readonly selectedOccupancyIncomeYear: string;
  readonly villaNumber: string | null;
}

/** A stretch of nights; the dates are "dd/MM/yyyy". */
interface VillaStay {
  readonly checkInDate?: string;
  readonly checkOutDate?: string;
}

/** How a villa is used: let, lived in by its owner, or vacant. */
export type VillaUse = 'rentals' | 'owner' | 'vacancies';

/** The stays of one month, with the figures of its year. */
export interface RentalData {
  readonly reservations?: Readonly<Partial<Record<VillaUse, readonly VillaStay[]>>>;
  readonly totalRentalRevenues?: NumberOrText;
  readonly occupationPercentage?: Readonly<Partial<Record<VillaUse, NumberOrText>>>;
}
