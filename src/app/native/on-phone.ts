/** Whether the app runs natively. Reads the global that Capacitor injects before start-up, so a browser needn't load the library. */
export const isOnPhone = (): boolean =>
  !!(globalThis as { Capacitor?: { isNativePlatform?: () => boolean } }).Capacitor?.isNativePlatform?.();
