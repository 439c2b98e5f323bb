import { spawnSync } from 'node:child_process';
import { fail } from './run.ts';

// The headless shell comes first: it has no browser UI and takes a third of the time.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** The browser named in CHROMIUM, or the first one on PATH. */
export const findChromium = (): string | undefined =>
  process.env.CHROMIUM || NAMES.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

/** Returns Chromium's path; if none is found and the user is root, installs Debian's package first. */
export const needChromium = (): string => {
  if (!findChromium() && process.getuid?.() === 0) {
    spawnSync('apt-get', ['update']);
    const install = (name: string) => spawnSync('apt-get', ['install', '-y', name]).status === 0;
    if (!install('chromium-headless-shell')) install('chromium');
  }
  return findChromium() ?? fail('The browser tests need Chromium: install it, or name its path in CHROMIUM.');
};
