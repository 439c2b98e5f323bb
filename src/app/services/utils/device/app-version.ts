import { isOnPhone } from '../../../native/on-phone';

/** The app's version and build number; in a browser it has none. */
export const appVersion = async (): Promise<string> => {
  if (!isOnPhone()) return '1.2.3.DEV';
  const { App } = await import('@capacitor/app');
  const { version, build } = await App.getInfo();
  return `${version}.${build}`;
};
