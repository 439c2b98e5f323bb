import { build } from 'esbuild';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { configurationBundle } from '../tools/configuration-bundle.ts';
import { globalsOf } from '../tools/property.ts';
import { expect, test } from './app.ts';

test('a build holds the configuration of its own property alone', async () => {
  for (const [property, { hotelName }] of Object.entries(properties)) {
    const bundle = await configurationBundle(property);
    const brands = [...bundle.matchAll(/brand\("(.+?)"\)/g)].map(([, key]) => key);
    expect(brands, property).toEqual([hotelName]);

    // The bundler heads each module with its path.
    const folders = (file: string) => [...new Set(bundle.match(new RegExp(`(?<=^// src/app/configurations/)[\\w-]+(?=/${file})`, 'gm')))];
    const isEmbedded = !!sets[property as PropertyName].global.zelmalConfig;
    expect(folders('zelmar-'), property).toEqual(isEmbedded ? folders('global') : []);
    expect(folders('page-tree'), property).toEqual(isEmbedded ? ['shared'] : []);
  }
});

for (const [property, locales] of [
  ['CalverinResort', ['en-US']],
  ['Morvayne', ['de', 'el', 'en-US', 'ru']],
  ['Dessarine', ['de', 'en-US', 'fr']],
] as const) {
  test(`a build of ${property} holds the names of days and months in its own languages alone`, async () => {
    const { outputFiles } = await build({
      entryPoints: ['src/app/services/utils/format/date-locale.ts'],
      define: { LEFT_OUT: '{}', ...globalsOf(property) },
      bundle: true,
      format: 'esm',
      minify: true,
      write: false,
    });
    expect(outputFiles[0]?.text.match(/(?<=code:")[\w-]+/g)?.sort()).toEqual(locales);
  });
}
