import { build } from 'esbuild';
import type { PropertyName } from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';

/** Bundles only the configuration that a build keeps for one property, without any screen. */
export const configurationBundle = async (property: string, minify = false): Promise<string> => {
  const { outputFiles } = await build({
    entryPoints: ['src/environments/environment.ts'],
    define: { PROPERTY: JSON.stringify(property), SETTINGS: '{}' },
    bundle: true,
    format: 'esm',
    minify,
    write: false,
  });
  return outputFiles[0]?.text ?? '';
};

/** The property whose set, with its page trees, adds most to the first load. */
export const heaviestProperty = async (): Promise<PropertyName> => {
  const names = Object.keys(properties) as PropertyName[];
  const sizes = await Promise.all(names.map(async (name) => (await configurationBundle(name, true)).length));
  return names[sizes.indexOf(Math.max(...sizes))]!;
};
