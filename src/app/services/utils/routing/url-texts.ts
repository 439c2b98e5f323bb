import { LocalStorage } from '../../../constants/local-storage';
import { storedJson } from '../session/stored-record';

/** The URL parameters that screens show as they stand. */
const SHOWN = ['caption', 'excursionName', 'restaurant'];

const handedOver = (): readonly unknown[] => {
  const texts = storedJson<unknown>(LocalStorage.urlTexts, sessionStorage);
  return Array.isArray(texts) ? texts : [];
};

/** Notes the texts that the app itself puts into a URL, also for a later reload or login. */
export const noteUrlTexts = (parameters: Readonly<Record<string, unknown>>): void => {
  const texts = SHOWN.map((name) => parameters[name]).filter((text) => !!text);
  if (texts.length) sessionStorage.setItem(LocalStorage.urlTexts, JSON.stringify([...new Set([...handedOver(), ...texts])]));
};

/** Whether the app has put this text into a URL since the browser's tab was opened. */
export const isOwnUrlText = (text: string): boolean => handedOver().includes(text);
