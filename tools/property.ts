import * as properties from '../src/app/configurations/environments';
import { fail } from './run.ts';

export type Property = keyof typeof properties;

const isProperty = (name: string): name is Property => name in properties;

/** Splits arguments, as in `npm start -- Nurbain --open`, into the leading property name and the rest. */
export const chosenProperty = (args: readonly string[]): [Property, string[]] => {
  const [name = '', ...rest] = args;
  if (!name || name.startsWith('-')) return ['CalverinResort', [...args]];
  if (isProperty(name)) return [name, rest];
  return fail(`There is no property "${name}". Choose one of ${Object.keys(properties).join(', ')}.`);
};
