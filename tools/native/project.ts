import { readFileSync, writeFileSync } from 'node:fs';

/** The app whose native project stands in `folder`. */
export interface NativeApp {
  readonly folder: string;
  readonly id: string;
  readonly version: string;
  /** Grows with the version. */
  readonly build: number;
}

/** Replaces parts of a file, and warns of what isn't there: a template may have changed, or somebody the project. */
export const edit = (file: string, changes: readonly (readonly [from: RegExp, to: string])[]): void => {
  let text = readFileSync(file, 'utf8');
  for (const [from, to] of changes) {
    if (text.search(from) < 0) console.warn(`${file} has nothing like ${String(from)}, so check by hand that it has this: ${to}`);
    text = text.replace(from, to);
  }
  writeFileSync(file, text);
};
