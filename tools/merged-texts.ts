import { existsSync, readFileSync } from 'node:fs';

export interface Texts {
  [key: string]: string | Texts;
}

const SOURCE = 'src/i18n';

const read = (file: string): Texts => (existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Texts) : {});

/** Deep-merges the property's own translations over the common ones. */
const merge = (common: Texts, own: Texts): Texts => {
  const merged = { ...common };
  for (const [key, value] of Object.entries(own)) {
    const base = merged[key];
    merged[key] = typeof value === 'object' && typeof base === 'object' ? merge(base, value) : value;
  }
  return merged;
};

/** The translations for a property key and language. Missing keys fall back to English. */
export const textsOf = (property: string, language: string): Texts =>
  ['en', language]
    .flatMap((code) => [`${SOURCE}/${code}.json`, `${SOURCE}/${property}/${code}.json`])
    .map(read)
    .reduce(merge);
