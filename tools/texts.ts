import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';

interface Texts {
  [key: string]: string | Texts;
}

const SOURCE = 'src/i18n';
const TARGET = 'dist/texts';

const read = (file: string): Texts => (existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Texts) : {});

/** Lays the property's own texts over those of all properties. */
export const merge = (common: Texts, own: Texts): Texts => {
  const merged = { ...common };
  for (const [key, value] of Object.entries(own)) {
    const under = merged[key];
    merged[key] = typeof value === 'object' && typeof under === 'object' ? merge(under, value) : value;
  }
  return merged;
};

/** Writes the language files of the named properties, or of all. What a language lacks stands there in English. */
export const writeTexts = (names = Object.keys(properties)): void => {
  rmSync(TARGET, { recursive: true, force: true });
  for (const name of names as (keyof typeof properties)[]) {
    const key = properties[name].hotelName;
    mkdirSync(`${TARGET}/${key}`, { recursive: true });
    for (const language of new Set(['en', ...(sets[name].global.availableTranslations ?? [])])) {
      const files = ['en', language].flatMap((code) => [`${SOURCE}/${code}.json`, `${SOURCE}/${key}/${code}.json`]);
      writeFileSync(`${TARGET}/${key}/${language}.json`, JSON.stringify(files.map(read).reduce(merge)));
    }
  }
};
