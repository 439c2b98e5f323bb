import * as properties from '../../src/app/configurations/environments.ts';
import * as sets from '../../src/app/configurations/index.ts';
import type { ConfigurationSet } from '../../src/app/configurations/model';

/** The configuration set behind a property key; Calverin's for an unknown one. */
export const setOf = (property: string): ConfigurationSet =>
  sets[
    (Object.keys(properties) as (keyof typeof properties)[]).find((name) => properties[name].hotelName === property) ?? 'CalverinResort'
  ];
