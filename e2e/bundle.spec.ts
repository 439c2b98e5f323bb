import * as properties from '../src/app/configurations/environments';
import { configurationBundle } from '../tools/configuration-bundle.ts';
import { expect, test } from './app.ts';

test('a build holds the configuration of its own property alone', async () => {
  for (const [property, { hotelName }] of Object.entries(properties)) {
    const brands = [...(await configurationBundle(property)).matchAll(/brand\("(.+?)"\)/g)].map(([, key]) => key);
    expect(brands, property).toEqual([hotelName]);
  }
});
