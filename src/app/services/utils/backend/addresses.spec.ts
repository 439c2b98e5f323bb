import { guestApi, phalconApi } from './addresses';

describe('addresses', () => {
  it('encode what is inserted, and nothing else', () => {
    expect(guestApi`order/${'a/b?c#d&e%'}/v2?x=${1}`).toBe('/backend/calverinresort/mobile/order/a%2Fb%3Fc%23d%26e%25/v2?x=1');
    expect(phalconApi`loyalty`).toBe('/backend/apps/calverinresort_phalcon/loyalty');
  });
});
