/*
 * Turns the cruise system's reply into rows of text for the balance page. deconstructResult picks
 * the lists out of the reply, money formats the amounts and row makes text of the cells. Missing
 * parts become empty lists, so a null reply still gives a view.
 */
import { type Amount, bookedTours, type CruiseStatement } from '../../../../models/cruise';
import { recordsOf, textOf } from '../../../../models/records';
import { fullName } from '../../shared/full-name';

export type Row = readonly string[];

/** A statement as the balance page shows it. Nothing is added up here: every sum is the cruise system's own. */
export interface StatementView {
  readonly passengerStatements: readonly { readonly name: string; readonly statements: readonly Row[]; readonly total: string }[];
  readonly bookedTours: readonly Row[];
  readonly payments: readonly Row[];
  readonly bookedPackages: readonly Row[];
  readonly header?: { readonly chargesttl: string; readonly balancedue: string };
}

const EUROS = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'EUR' });
/**
 * Accepts a sign, digits with a point, and a CR at the end, with spaces around them. Thousands
 * separators do not match.
 */
const AMOUNT = /^\s*([-+]?(?:\d+\.?\d*|\.\d+))\s*(CR)?\s*$/;

/** "1234.5CR" becomes "€1,234.50 CREDIT"; what is no plain number stays as it is. */
export const money = (amount?: Amount): string => {
  const [, number, credit] = AMOUNT.exec(textOf(amount)) ?? [];
  // number is still text here, so "0" counts as present and shows as €0.00.
  return number ? EUROS.format(Number(number)) + (credit ? ' CREDIT' : '') : textOf(amount);
};

const row = (...cells: unknown[]): Row => cells.map(textOf);

/**
 * Sales are matched to passengers with ===, so passno must agree in type as well as in value.
 */
export const deconstructResult = (reply: CruiseStatement | null): StatementView => {
  const account = reply?.StementViewResp;
  // Further headers are ignored; without a first one, header stays undefined.
  const [header] = recordsOf(account?.ttheader);
  return {
    passengerStatements: recordsOf(account?.ttpassenger).map(({ passno, firstname, lastname, total }) => ({
      name: fullName(firstname, lastname),
      statements: recordsOf(account?.ttsales)
        .filter((sale) => sale.passno === passno)
        .map(({ location, saledate, totalamt }) => row(location, saledate, money(totalamt))),
      total: money(total),
    })),
    bookedTours: bookedTours(reply).map(({ tourcd, abbrv, startdate }) => row(tourcd, abbrv, startdate)),
    payments: recordsOf(account?.ttpayment).map(({ paydate, pmttyp, payamt }) => row(paydate, pmttyp, money(payamt))),
    bookedPackages: recordsOf(reply?.ViewBookedDrinkPkgResp?.pxludrinkpkg).map(({ pkgcd, pkgdescr }) => row(pkgcd, pkgdescr)),
    header: header && { chargesttl: money(header.chargesttl), balancedue: money(header.balancedue) },
  };
};
