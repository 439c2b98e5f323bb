import { isOnPhone } from '../../../native/on-phone';

/** The app's version and build number; a placeholder in a browser. */
export const appVersion = async (): Promise<string> => {
  if (!isOnPhone()) return '1.2.3.DEV';
  const { App } = await import('@capacitor/app');
  const { version, build } = await App.getInfo();
  return `${version}.${build}`;
};
