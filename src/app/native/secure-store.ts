const plugin = () => import('@aparajita/capacitor-secure-storage');

/** Reads a text from the phone's key store: Apple's Keychain, or a file sealed by Android's Keystore. */
export const readSecret = async (name: string): Promise<string | null> => {
  const { SecureStorage } = await plugin();
  return (await SecureStorage.get(name, false)) as string | null;
};

/** Stores a text that no backup takes to another phone. An iPhone keeps it even after the app has been removed. */
export const storeSecret = async (name: string, secret: string): Promise<void> => {
  const { KeychainAccess, SecureStorage } = await plugin();
  await SecureStorage.set(name, secret, false, false, KeychainAccess.whenUnlockedThisDeviceOnly);
};
