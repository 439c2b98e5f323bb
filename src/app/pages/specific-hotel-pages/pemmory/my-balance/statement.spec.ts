/*
 * Fixes how amounts are written and how a cruise system's reply is turned into the balance page's
 * rows.
 */
import { deconstructResult, money } from './statement';

// "1,5CR" has a comma and so is no plain number: it comes back untouched, with its CR, and is not
// guessed at.
it.each([
  ['1234.5', '€1,234.50'],
  ['12.50CR', '€12.50 CREDIT'],
  ['-3', '-€3.00'],
  [0, '€0.00'],
  ['', ''],
  [undefined, ''],
  ['1,5CR', '1,5CR'],
  ['on request', 'on request'],
])('the amount %j shows as %j', (amount, shown) => expect(money(amount)).toBe(shown));

// The sale in the bar has passno "1" as text and passenger 1 has a number, so it belongs to
// nobody. Of the tours, "Waiting" and the one without a status drop out.
it('a statement gives each passenger the sales of the same number and type, and marks credits in all five amounts', () => {
  const view = deconstructResult({
    StementViewResp: {
      ttheader: [{ chargesttl: '5CR', balancedue: '80.00CR' }, { chargesttl: '1' }],
      ttpassenger: [
        { passno: 1, firstname: 'Ada', lastname: 'Marlow', total: '5CR' },
        { passno: 2, lastname: 'Ng' },
      ],
      ttsales: [
        { passno: '1', location: 'Bar', totalamt: '9' },
        { passno: 1, location: 'Spa', saledate: '1 May', totalamt: '5CR' },
      ],
      ttpayment: [{ paydate: '2 May', pmttyp: 'Card', payamt: '75CR' }],
    },
    ViewBookedToursResp: { pxlutour: [{ tourcd: 'A', bookstat: 'booked' }, { tourcd: 'B', bookstat: 'Waiting' }, { tourcd: 'C' }] },
  });
  expect(view).toEqual({
    passengerStatements: [
      { name: 'Ada Marlow', statements: [['Spa', '1 May', '€5.00 CREDIT']], total: '€5.00 CREDIT' },
      { name: 'Ng', statements: [], total: '' },
    ],
    bookedTours: [['A', '', '']],
    payments: [['2 May', 'Card', '€75.00 CREDIT']],
    bookedPackages: [],
    header: { chargesttl: '€5.00 CREDIT', balancedue: '€80.00 CREDIT' },
  });
});
