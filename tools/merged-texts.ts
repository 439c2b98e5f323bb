import { existsSync, readFileSync } from 'node:fs';

export interface Texts {
  [key: string]: string | Texts;
}

const SOURCE = 'src/i18n';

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

/** The texts of a property, by its key, in a language. What the language lacks stands there in English. */
export const textsOf = (property: string, language: string): Texts =>
  ['en', language]
    .flatMap((code) => [`${SOURCE}/${code}.json`, `${SOURCE}/${property}/${code}.json`])
    .map(read)
    .reduce(merge);
