import { spawn } from 'node:child_process';
import { readFileSync, statSync } from 'node:fs';
import { chromium, type Browser } from '@playwright/test';
import { buildApp } from './app-build.ts';
import { listTimes } from './bench/lists.ts';
import { heapAfterVisits } from './bench/memory.ts';
import { needChromium } from './chromium.ts';
import { NODE, run } from './run.ts';
import { writeTexts } from './texts.ts';

const RUNS = 7;
const STARTS = 15;

/**
 * Playwright attaches a debugger. By default V8 would then parse the whole app a second time, for the first stack trace that the
 * debugger records during start-up.
 */
const NO_SECOND_PARSE = '--js-flags=--no-enable-lazy-source-positions';

interface Subject {
  readonly folder: string;
  readonly port: number;
  /** Selector of the element that shows once the first screen is usable. */
  readonly ready: string;
}

const app: Subject = { folder: 'dist/app', port: 4391, ready: 'app-home-root app-tile' };
const bare: Subject = { folder: 'dist/bare/browser', port: 4392, ready: 'app-bare h1' };
const home = `http://localhost:${app.port}/tabs/home`;

/** Bytes of the scripts and styles that index.html references. */
const firstLoad = ({ folder }: Subject): number => {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const files = new Set([...page.matchAll(/(?:src|href)="([\w-]+\.(?:js|css))"/g)].map((match) => match[1]));
  return [...files].reduce((sum, file) => sum + statSync(`${folder}/${file}`).size, 0);
};

/** Milliseconds from opening the URL to the frame that shows the first screen, in a new browser profile. */
const firstScreen = async (browser: Browser, { port, ready }: Subject): Promise<number> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
  const page = await context.newPage();
  await page.goto(`http://localhost:${port}/`, { waitUntil: 'commit' });
  const time = await page.waitForFunction((selector) => document.querySelector(selector)?.checkVisibility() && performance.now(), ready);
  const milliseconds = Number(await time.jsonValue());
  await context.close();
  return milliseconds;
};

const median = (values: readonly number[]): number => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const answers = async ({ port }: Subject): Promise<void> => {
  while (!(await fetch(`http://localhost:${port}/`).catch(() => null))) await new Promise((resolve) => setTimeout(resolve, 100));
};

/** Prints a measurement next to its baseline. */
const row = (label: string, value: number, unit: string, other: string, otherValue: number): void =>
  console.log(
    `${label.padEnd(22)}${value.toFixed(0)} ${unit}, ${other} ${otherValue.toFixed(0)} ${unit}, ratio ${(value / otherValue).toFixed(2)}`,
  );

const executablePath = needChromium();
writeTexts(['CalverinResort']);
await buildApp(['--progress', 'false']);
await run('ng', [
  'build',
  '--progress',
  'false',
  '--browser',
  'tools/bench/bare.ts',
  '--ts-config',
  'tools/bench/tsconfig.json',
  '--output-path',
  'dist/bare',
]);

// The back end's drawn pictures would keep the main thread busy, which photos don't.
const env = { ...process.env, PICTURES: 'plain' };
const servers = [app, bare].map(({ folder, port }) =>
  spawn('node', [...NODE, 'demo/server.ts'], { env: { ...env, PORT: String(port), APP: folder }, stdio: 'ignore' }),
);
const browser = await chromium.launch({ executablePath, args: [NO_SECOND_PARSE] });
try {
  await Promise.all([app, bare].map(answers));
  row('first load', firstLoad(app) / 1000, 'kB', 'bare page', firstLoad(bare) / 1000);

  // Alternate the runs, so that background load slows both alike.
  const times: Record<'app' | 'bare', number[]> = { app: [], bare: [] };
  for (let i = 0; i < STARTS; i++) {
    times.app.push(await firstScreen(browser, app));
    times.bare.push(await firstScreen(browser, bare));
  }
  row('first screen', median(times.app), 'ms', 'bare page', median(times.bare));

  const [large, small] = [await listTimes(browser, home, 5000, RUNS), await listTimes(browser, home, 50, RUNS)];
  row('list of 5,000 nodes', median(large), 'ms', 'of 50 nodes', median(small));

  const [before, after] = await heapAfterVisits(executablePath, home);
  row('memory, 120 screens', after / 1000, 'kB', 'after 20 screens', before / 1000);
} finally {
  await browser.close();
  servers.forEach((server) => server.kill());
}
