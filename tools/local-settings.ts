import type { Settings } from '../src/environments/settings';

/** The start of an address that isn't the local back end's. */
const ELSEWHERE = /"(?!\/(backend|bucket)\b)(\w+:)?\//;

const leadsOutside = ([name, value]: [string, unknown]): boolean =>
  ['backEnd', 'firebase'].includes(name) || ELSEWHERE.test(JSON.stringify(value));

const withoutOutside = (record: object = {}): object => Object.fromEntries(Object.entries(record).filter((entry) => !leadsOutside(entry)));

/** The installation's settings without all that leads out of this machine, whose defaults lead to the local back end instead. */
export const localSettings = ({ property, ...settings }: Partial<Settings>): Partial<Settings> => ({
  ...withoutOutside(settings),
  property: withoutOutside(property),
});
