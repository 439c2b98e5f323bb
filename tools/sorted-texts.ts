import { globSync, readFileSync, writeFileSync } from 'node:fs';
import type { Texts } from './merged-texts.ts';

const { compare } = new Intl.Collator('en');

const sorted = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts)
      .sort(([a], [b]) => compare(a, b))
      .map(([key, value]) => [key, typeof value === 'string' ? value : sorted(value)]),
  );

const sortedContent = (file: string): string => `${JSON.stringify(sorted(JSON.parse(readFileSync(file, 'utf8')) as Texts), null, 2)}\n`;

/** The language files with unsorted or duplicate keys. Sorted files let developers add texts without merge conflicts. */
export const unsortedTexts = (): string[] =>
  globSync('src/i18n/**/*.json').filter((file) => readFileSync(file, 'utf8') !== sortedContent(file));

export const sortTexts = (): void => unsortedTexts().forEach((file) => writeFileSync(file, sortedContent(file)));
