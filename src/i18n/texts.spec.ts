import * as sets from '../app/configurations';
import * as environments from '../app/configurations/environments';
import en from './en.json';

interface Texts {
  readonly [key: string]: string | Texts;
}

const { globSync, readFileSync } = process.getBuiltinModule('node:fs');

const sources = globSync('src/app/**/*.{ts,html}')
  .filter((file) => !file.endsWith('.spec.ts'))
  .map((file) => ({ file, source: readFileSync(file, 'utf8') }));
const everything = sources.map(({ source }) => source).join('\n');

/** Some texts are a single property's, whose screens alone show them. */
const files: readonly Texts[] = [en, ...globSync('src/i18n/*/en.json').map((file) => JSON.parse(readFileSync(file, 'utf8')) as Texts)];

const isKnown = (key: string): boolean =>
  files.some(
    (file) => key in file || key.split('.').reduce<string | Texts | undefined>((texts, part) => (texts as Texts | undefined)?.[part], file),
  );

/** Where the source names a text: in a template, in code, and in the tables and configurations that screens read. */
const NAMED = [
  /'([^']+)'\)?\s*\|\s*translate/g,
  /\?\s*'([^']+)'\s*:\s*'[^']+'\)\s*\|\s*translate/g,
  /\b(?:instant|getAsync|stream|text|loaded)\(\s*'([^']+)'/g,
  /\b\w*(?:label|title|caption|text)\w*: '([A-Za-z]+(?:\.[A-Za-z][\w ]*)+)'/gi,
  // A path below one of our groups of texts, whatever it is for.
  new RegExp(`'((?:${Object.keys(en).join('|')})(?:\\.[\\w ]+)+)'`, 'g'),
];
const FILE = /\.(svg|png|jpg|json|mp4)$/;
/** Code may name a group once and then only the parts. */
const GROUP = /`([\w.]+)\.\$\{/g;

it('every text that the app names is there', () => {
  const missing = sources.flatMap(({ file, source }) => {
    const groups = [...source.matchAll(GROUP)].map(([, group]) => `${group}.`);
    return NAMED.flatMap((pattern) => [...source.matchAll(pattern)])
      .map(([, key = '']) => key)
      .filter((key) => !FILE.test(key) && !['', ...groups].some((group) => isKnown(group + key)))
      .map((key) => `${key} in ${file}`);
  });
  expect([...new Set(missing)]).toEqual([]);
});

const paths = (texts: Texts, group: readonly string[] = []): string[][] =>
  Object.entries(texts).flatMap(([key, value]) => (typeof value === 'string' ? [[...group, key]] : paths(value, [...group, key])));

const escaped = (text: string): string => text.replace(/[^\w ]/g, '\\$&');

/** The sources of the feature, or else the folder, that a file belongs to. */
const around = (file: string): string => {
  const folder = /^src\/app\/pages\/[^/]+\/|^.*\//.exec(file)?.[0] ?? '';
  return sources
    .filter((other) => other.file.startsWith(folder))
    .map(({ source }) => source)
    .join('\n');
};

/** How code puts keys together: `group.${part}.rest`, 'group.' + part, or the members of a group that it takes whole. */
const BUILT = [/`([\w.]+\.)\$\{[^}]+\}([\w.]*)`/g, /'([\w.]+\.)' \+/g, /\b(?:instant|getAsync|stream)\(\s*'([\w.]+)'/g];

const builtKeys = sources.flatMap(({ file, source }) =>
  BUILT.flatMap((pattern) => [...source.matchAll(pattern)]).map(([, group = '', rest = '']) => ({
    pattern: new RegExp(`^${escaped(group.replace(/\.?$/, '.'))}(.+)${escaped(rest)}$`),
    file,
  })),
);

/** The sets number some of their keys. */
const configured = JSON.stringify(sets);

/** A key is used where it stands whole in quotes, where a set holds it, or where code builds it from a part that stands nearby. */
const isUsed = (key: string): boolean =>
  new RegExp(`(['"\`])${escaped(key)}\\1`).test(everything) ||
  configured.includes(`"${key}"`) ||
  builtKeys.some(({ pattern, file }) => {
    const part = pattern.exec(key)?.[1];
    return !!part && new RegExp(`(?<!\\w)${escaped(part)}(?!\\w)`).test(around(file));
  });

it('there are no texts that nothing can name', () => {
  const keys = new Set(files.flatMap((texts) => paths(texts).map((path) => path.join('.'))));
  expect([...keys].filter((key) => !isUsed(key))).toEqual([]);
}, 60_000);

it('every folder of texts is named after a property key', () => {
  const keys = Object.values(environments).map(({ hotelName }) => hotelName);
  const folders = globSync('src/i18n/*/*').map((file) => file.split('/')[2] ?? '');
  expect(
    [...new Set(folders)].filter((folder) => !keys.includes(folder)),
    'No app shows these texts: rename the folder to the `hotelName` in the environment.ts of its set, or delete it',
  ).toEqual([]);
});
