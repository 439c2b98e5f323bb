/** Whether the app runs on a phone: the bridge to it stands there before the app starts. A browser is spared the bridge's library. */
export const isOnPhone = (): boolean =>
  !!(globalThis as { Capacitor?: { isNativePlatform?: () => boolean } }).Capacitor?.isNativePlatform?.();
