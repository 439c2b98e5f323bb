import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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

/** Writes the language files of the named properties, or of all. */
export const writeTexts = (names = Object.keys(properties)): void => {
  const languages = readdirSync(SOURCE).filter((file) => file.endsWith('.json'));
  rmSync(TARGET, { recursive: true, force: true });
  for (const name of names) {
    const key = properties[name as keyof typeof properties].hotelName;
    mkdirSync(`${TARGET}/${key}`, { recursive: true });
    for (const file of languages) {
      writeFileSync(`${TARGET}/${key}/${file}`, JSON.stringify(merge(read(`${SOURCE}/${file}`), read(`${SOURCE}/${key}/${file}`))));
    }
  }
};
