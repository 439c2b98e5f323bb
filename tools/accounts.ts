import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { defaultSalts, settings as defaults, type Settings } from '../src/environments/settings';

/** The accounts in settings.json: their secret members, and what leads guests to the service in a set or in a page tree of its own. */
const ACCOUNTS = {
  smartLocks: { secrets: ['apiKey', 'apiSecret', 'username', 'password'], leads: /"\/?sclak-keys"/, isInFetchedTrees: false },
  taxi: { secrets: ['user', 'password'], leads: /taxi_app/, isInFetchedTrees: true },
  swapTestApi: {
    secrets: ['username', 'password'],
    leads: /"title":"booking"|"openBooking"|"bookingImageUrl"|"book"/,
    isInFetchedTrees: true,
  },
  loyalty: { secrets: ['salt'], leads: /"loyalty":("1"|{)|"onLoyalty"|"title":"loyalty"|home\/loyalty/, isInFetchedTrees: true },
  webCheckIn: { secrets: ['salt'], leads: /"encodingSettings"/, isInFetchedTrees: false },
} as const;

/** The installation's settings as one property's build holds them: accounts that its set has no use for are emptied. */
export const settingsFor = (property: PropertyName, settings: Partial<Settings>): Partial<Settings> => {
  const set = sets[property];
  const { zelmarPagetree = !set.global.zelmalConfig } = { ...properties[property], ...settings.property };
  const text = JSON.stringify(set);
  const isUsed = ({ leads, isInFetchedTrees }: (typeof ACCOUNTS)[keyof typeof ACCOUNTS]) =>
    leads.test(text) || (isInFetchedTrees && zelmarPagetree);

  const result: Record<string, unknown> = {
    ...settings,
    loyalty: settings.loyalty ?? { ...defaults.loyalty, salt: defaultSalts.loyalty },
    webCheckIn: settings.webCheckIn ?? { ...defaults.webCheckIn, salt: defaultSalts.webCheckIn },
  };
  for (const [name, account] of Object.entries(ACCOUNTS)) {
    const held = result[name];
    if (held && !isUsed(account)) result[name] = { ...held, ...Object.fromEntries(account.secrets.map((secret) => [secret, ''])) };
  }
  return result;
};
