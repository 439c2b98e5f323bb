/*
 * Rebuilds the target folder from scratch, with a folder per property and in it a JSON file per
 * language that the property shows.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { languagesOf } from './languages.ts';
import { textsOf } from './merged-texts.ts';

const TARGET = 'dist/texts';

/** Writes the language files of the named properties, or of all, for a build. */
export const writeTexts = (names = Object.keys(properties) as PropertyName[]): void => {
  // Clears what earlier runs wrote for other properties or languages; `force` accepts that the
  // folder doesn't exist yet.
  rmSync(TARGET, { recursive: true, force: true });
  for (const name of names) {
    const key = properties[name].hotelName;
    mkdirSync(`${TARGET}/${key}`, { recursive: true });
    for (const language of languagesOf(sets[name].global)) {
      writeFileSync(`${TARGET}/${key}/${language}.json`, JSON.stringify(textsOf(key, language)));
    }
  }
};
