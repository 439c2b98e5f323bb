import { languagesOf } from '../../tools/languages';
import type { Texts } from '../../tools/merged-texts';
import * as sets from '../app/configurations';
import * as environments from '../app/configurations/environments';
import { globalVariables } from '../app/configurations/global-variables';

const { existsSync, readdirSync, readFileSync } = process.getBuiltinModule('node:fs');

/** The common texts come in every language, and a property's own in those that its set can show. */
const folders = [
  { folder: 'src/i18n', languages: Object.keys(globalVariables.languageMap) },
  ...(Object.keys(sets) as (keyof typeof sets)[])
    .map((name) => ({ folder: `src/i18n/${environments[name].hotelName}`, languages: languagesOf(sets[name].global) }))
    .filter(({ folder }) => existsSync(folder)),
];

/** What a translation must keep of a text: its placeholders and tags, and that there is one, since some rows exist only if it does. */
const outline = (texts: Texts, group = ''): string[] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'string'
      ? [[group + key, text ? 'text' : 'empty', ...(text.match(/\{\{.*?\}\}|<.*?>/g) ?? []).sort()].join(' ')]
      : outline(text, `${group}${key}.`),
  );

const outlineOf = (file: string): string[] => outline(JSON.parse(readFileSync(file, 'utf8')) as Texts);

it.each(folders)('every language in $folder has exactly the keys of English, with the same placeholders', ({ folder, languages }) => {
  const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
  expect(files.sort()).toEqual(languages.map((language) => `${language}.json`).sort());

  const english = outlineOf(`${folder}/en.json`);
  const differences = files.flatMap((file) => {
    const translated = outlineOf(`${folder}/${file}`);
    return [
      ...english.filter((line) => !translated.includes(line)).map((line) => `${file} lacks ${line}`),
      ...translated.filter((line) => !english.includes(line)).map((line) => `${file} adds ${line}`),
    ];
  });
  expect(differences).toEqual([]);
});

it.each(Object.keys(globalVariables.languageMap))('in %s the terms of a room booking name the button that places it', (language) => {
  const { Booking } = JSON.parse(readFileSync(`src/i18n/${language}.json`, 'utf8')) as {
    Booking: { BookingStep: Record<string, unknown> };
  };
  expect(JSON.stringify(Booking)).toMatch(new RegExp(`"TNC_PART5":"[^"]*${String(Booking.BookingStep.BookAndPay)}`));
});
