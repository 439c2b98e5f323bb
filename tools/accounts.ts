import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { defaultSalts, settings as defaults, type Settings } from '../src/environments/settings';
import { installation } from './run.ts';

interface Service {
  /** What leads guests to it in a set or in a page tree of its own. */
  readonly leads: RegExp;
  readonly isInFetchedTrees: boolean;
  /** The members of an account that are secret. */
  readonly secrets?: readonly string[];
}

const taxi: Service = { leads: /taxi_app/, isInFetchedTrees: true };
const rooms: Service = { leads: /"title":"booking"|"openBooking"|"bookingImageUrl"|"book"/, isInFetchedTrees: true };

/** The settings of services that not every set uses. */
const SERVICES: Readonly<Record<string, Service>> = {
  smartLocks: { leads: /"\/?sclak-keys"/, isInFetchedTrees: false, secrets: ['apiKey', 'apiSecret', 'username', 'password'] },
  cabsApiUrl: taxi,
  taxi: { ...taxi, secrets: ['user', 'password'] },
  publicIpUrl: rooms,
  swapTestApi: { ...rooms, secrets: ['username', 'password'] },
  loyalty: { leads: /"loyalty":("1"|{)|"onLoyalty"|"title":"loyalty"|home\/loyalty/, isInFetchedTrees: true, secrets: ['salt'] },
  webCheckIn: { leads: /"encodingSettings"/, isInFetchedTrees: false, secrets: ['salt'] },
  satelliteMap: { leads: /outside\/satellite|poi-map|"PoiMap":true/, isInFetchedTrees: true },
  weatherIcons: { leads: /"title":"weather"|home\/weather/, isInFetchedTrees: true },
  weatherKey: { leads: /appid=/, isInFetchedTrees: false },
};

/** Returns whether a property uses the service behind a setting. */
const usesOf = (property: PropertyName, switches: Settings['property'] = {}): ((name: string) => boolean) => {
  const set = sets[property];
  const { zelmarPagetree = !set.global.zelmalConfig } = { ...properties[property], ...switches };
  const text = JSON.stringify(set);
  return (name) => {
    const service = SERVICES[name];
    return !service || service.leads.test(text) || (service.isInFetchedTrees && zelmarPagetree);
  };
};

/** The installation's settings as one property's build holds them: accounts that its set has no use for are emptied. */
export const settingsFor = (property: PropertyName, settings: Partial<Settings>): Partial<Settings> => {
  const isUsed = usesOf(property, settings.property);
  const result: Record<string, unknown> = {
    ...settings,
    loyalty: settings.loyalty ?? { ...defaults.loyalty, salt: defaultSalts.loyalty },
    webCheckIn: settings.webCheckIn ?? { ...defaults.webCheckIn, salt: defaultSalts.webCheckIn },
  };
  for (const [name, { secrets }] of Object.entries(SERVICES)) {
    const held = result[name];
    if (held && secrets && !isUsed(name)) result[name] = { ...held, ...Object.fromEntries(secrets.map((secret) => [secret, ''])) };
  }
  return result;
};

/** What only the local back end understands. */
const DEMO_VALUE = new RegExp(`"/(backend|bucket)\\b|"demo"|example\\.com|${Object.values(defaultSalts).join('|')}`);

/** The settings that a property uses and that still hold values for the local back end. */
export const demoSettings = (property: PropertyName, settings: Partial<Settings>): string[] => {
  const isUsed = usesOf(property, settings.property);
  // Of the same name, the property's own value wins.
  const own = { ...properties[property], ...settings.property };
  return Object.entries({ ...defaults, ...settingsFor(property, settings) })
    .filter(([name, value]) => !(name in own) && isUsed(name) && DEMO_VALUE.test(JSON.stringify(value)))
    .map(([name]) => name);
};

/**
 * The invented hosts that a property's set still names. Those of the settings' defaults don't count, since `demoSettings` names these, nor
 * does the forecast's, whose path alone goes to the back end.
 */
const inventedHosts = (property: PropertyName, settings: Partial<Settings>): string[] => {
  const held = [sets[property], { ...properties[property], ...settings.property }];
  const text = JSON.stringify(held, (key, value: unknown) => (key === 'Weather' ? undefined : value));
  const hosts = new Set(text.match(/[\w.-]+\.example(\.com)?\b/g));
  return [...hosts].filter((host) => !JSON.stringify(defaults).includes(host));
};

/** The legal documents that have no URL, so that links to them, as beside a consent, do nothing. */
export const missingDocuments = (property: PropertyName, settings: Partial<Settings>): string[] => {
  const held = { ...defaults, ...settings, ...properties[property], ...settings.property };
  return held.hotelSpecificTNC ? [] : (['privacyPolicy', 'termsAndConditions'] as const).filter((name) => !held[name]);
};

/** Prints them after a build, since they look right until a guest needs them. */
export const nameDemoValues = (property: PropertyName): void => {
  const settings = installation();
  const names = demoSettings(property, settings);
  if (names.length) {
    console.warn(`\nThese settings still hold demo values: ${names.join(', ')}.`);
    console.warn('Before guests use the app, settings.json should replace them, or leave empty what the property does without.');
    console.warn('src/environments/settings.ts describes each.');
  }
  const documents = missingDocuments(property, settings);
  if (documents.length) console.warn(`\nThese documents have no URL, though forms link to them: ${documents.join(', ')}.`);
  const hosts = inventedHosts(property, settings);
  if (hosts.length) console.warn(`\nThe property's set in src/app/configurations still leads to invented hosts: ${hosts.join(', ')}.`);
};
