import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { globalVariables } from '../src/app/configurations/global-variables';
import type { Settings } from '../src/environments/settings';
import { settingsFor } from './accounts.ts';
import { languagesOf } from './languages.ts';
import { fail, installation } from './run.ts';

const isProperty = (name: string): name is PropertyName => name in properties;

/** Splits arguments, as in `npm start -- Nurbain --open`, into the leading property name and the rest. */
export const chosenProperty = (args: readonly string[]): [PropertyName, string[]] => {
  const [name = '', ...rest] = args;
  if (!name || name.startsWith('-')) return ['CalverinResort', [...args]];
  if (isProperty(name)) return [name, rest];
  return fail(`There is no property "${name}". Choose one of ${Object.keys(properties).join(', ')}.`);
};

/** The globals of one property's build: its name, the installation's own settings, and the languages that it can't show. */
export const globalsOf = (property: PropertyName, settings = installation()): Record<string, string> => {
  const shown: readonly string[] = languagesOf(sets[property].global);
  const leftOut = Object.keys(globalVariables.languageMap).filter((language) => !shown.includes(language));
  return {
    PROPERTY: `'${property}'`,
    SETTINGS: JSON.stringify(settingsFor(property, settings)),
    ...Object.fromEntries(leftOut.map((language) => [`LEFT_OUT.${language}`, 'true'])),
  };
};

/** Those globals as arguments of `ng`. */
export const defines = (property: PropertyName, settings?: Partial<Settings>): string[] =>
  Object.entries(globalsOf(property, settings)).flatMap(([name, value]) => ['--define', `${name}=${value}`]);
