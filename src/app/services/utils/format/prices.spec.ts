import { priceText, readPrice } from './prices';

describe('prices', () => {
  it.each([
    ['1.250', 1250],
    ['1,250', 1250],
    ['1.250,00', 1250],
    ['1,250.5', 1250.5],
    ['1.250.000', 1250000],
    ['12.50', 12.5],
    ['12,5', 12.5],
    ['€ 1 250.-', 1250],
    ['-20,00 EUR', -20],
    [12.5, 12.5],
    [37.4999999, 37.5],
    [1.005, 1.01],
    [1.00499, 1],
    [1250, 1250],
    ['0', 0],
    ['', null],
    ['on request', null],
    [undefined, null],
  ])('%j is read as %j', (price, expected) => expect(readPrice(price)).toBe(expected));

  it('show two decimals and the currency', () => {
    expect(priceText('1.250,5', 'EUR')).toBe('1,250.50 EUR');
    expect(priceText(7, '')).toBe('7.00');
    expect(priceText('', 'EUR')).toBe('');
  });
});
