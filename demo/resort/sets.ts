import * as properties from '../../src/app/configurations/environments.ts';
import * as sets from '../../src/app/configurations/index.ts';
import type { ConfigurationSet } from '../../src/app/configurations/model';

const nameOf = (property: string) =>
  (Object.keys(properties) as (keyof typeof properties)[]).find((name) => properties[name].hotelName === property) ?? 'CalverinResort';

/** The configuration set behind a property key; Calverin's for an unknown one. */
export const setOf = (property: string): ConfigurationSet => sets[nameOf(property)];

/** The same for the property's own part of the environment record. */
export const environmentOf = (property: string) => properties[nameOf(property)];
