/*
 * Bundles the environment file in memory once for each property and searches the text for the
 * names passed to brand.
 */
import { build } from 'esbuild';
import * as properties from '../src/app/configurations/environments';
import { expect, test } from './app.ts';

// What the app's own build does with the configurations, without the screens
const configurationOf = async (property: string): Promise<string> => {
  const { outputFiles } = await build({
    entryPoints: ['src/environments/environment.ts'],
    define: { PROPERTY: JSON.stringify(property), SETTINGS: '{}' },
    bundle: true,
    format: 'esm',
    write: false,
  });
  return outputFiles[0]?.text ?? '';
};

test('a build holds the configuration of its own property alone', async () => {
  for (const [property, { hotelName }] of Object.entries(properties)) {
    const brands = [...(await configurationOf(property)).matchAll(/brand\("(.+?)"\)/g)].map(([, key]) => key);
    // The lists must be equal, so a missing or repeated brand fails as well as a foreign one.
    expect(brands, property).toEqual([hotelName]);
  }
});
