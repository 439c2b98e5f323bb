import { spawnSync } from 'node:child_process';
import { fail } from './run.ts';

// The shell has no windows of its own and needs a third of the time.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** The browser named in CHROMIUM, or the first one on PATH. */
export const findChromium = (): string | undefined =>
  process.env.CHROMIUM || NAMES.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

/** Installs Debian's Chromium where none is found and this user may. */
export const needChromium = (): string => {
  if (!findChromium() && process.getuid?.() === 0) {
    spawnSync('apt-get', ['update']);
    const install = (name: string) => spawnSync('apt-get', ['install', '-y', name]).status === 0;
    if (!install('chromium-headless-shell')) install('chromium');
  }
  return findChromium() ?? fail('The browser tests need Chromium: install it, or name its path in CHROMIUM.');
};
