import { Capacitor, registerPlugin } from '@capacitor/core';

// The native shell provides these plugins. In a build without one, and in a browser, its calls reject.

export interface MobileKey {
  readonly label?: string;
}

interface AssaAbloyPlugin {
  submitInvitationCode(options: { readonly invitationCode: string }): Promise<unknown>;
  getKeys(): Promise<{ readonly result?: readonly MobileKey[] | null } | null>;
}

interface SclakPlugin {
  unlockPeripheral(options: {
    readonly unlockData: { readonly list: readonly object[]; readonly guest_auth_token: object };
  }): Promise<unknown>;
}

interface NfcPlugin {
  isEnabled(): Promise<{ readonly enabled?: boolean }>;
}

/** Holds the phone's mobile room keys, and opens doors by itself. */
export const AssaAbloy = registerPlugin<AssaAbloyPlugin>('AssaAbloy');
export const hasAssaAbloy = (): boolean => Capacitor.isPluginAvailable('AssaAbloy');

/** Opens smart locks. */
export const Sclak = registerPlugin<SclakPlugin>('Sclak');
export const hasSclak = (): boolean => Capacitor.isPluginAvailable('Sclak');

const Nfc = registerPlugin<NfcPlugin>('Nfc');

/** Whether NFC is switched on. Only Android has such a switch. */
export const isNfcOn = async (): Promise<boolean> =>
  Capacitor.getPlatform() === 'android' &&
  Nfc.isEnabled()
    .then(({ enabled }) => !!enabled)
    .catch(() => false);
