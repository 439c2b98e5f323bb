import { spawn } from 'node:child_process';
import { readFileSync, statSync } from 'node:fs';
import { chromium, type Browser } from '@playwright/test';
import { listTimes } from './bench/lists.ts';
import { needChromium } from './chromium.ts';
import { NODE, run } from './run.ts';
import { writeTexts } from './texts.ts';

const RUNS = 7;

interface Subject {
  readonly name: string;
  readonly folder: string;
  readonly port: string;
  /** What stands on the screen once the guest can begin. */
  readonly ready: string;
}

const app: Subject = { name: 'app', folder: 'dist/app', port: '4391', ready: 'app-home-root' };
const bare: Subject = { name: 'bare page', folder: 'dist/bare/browser', port: '4392', ready: 'app-bare h1' };

/** Bytes of the scripts and styles that the start page names. */
const firstLoad = ({ folder }: Subject): number => {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const files = new Set([...page.matchAll(/(?:src|href)="([\w-]+\.(?:js|css))"/g)].map((match) => match[1]));
  return [...files].reduce((sum, file) => sum + statSync(`${folder}/${file}`).size, 0);
};

const median = (values: number[]): number => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from opening the address to the first screen, each time in a new browser profile. */
const firstScreen = async (browser: Browser, { port, ready }: Subject): Promise<number> => {
  const times: number[] = [];
  for (let i = 0; i < RUNS; i++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
    const page = await context.newPage();
    const start = performance.now();
    await page.goto(`http://localhost:${port}/`, { waitUntil: 'commit' });
    await page.locator(ready).first().waitFor();
    times.push(performance.now() - start);
    await context.close();
  }
  return median(times);
};

/** Milliseconds from a tap to the list that it opens, in a page tree of so many nodes. */
const openList = async (browser: Browser, size: number): Promise<number> =>
  median(await listTimes(browser, `http://localhost:${app.port}/tabs/home`, size, RUNS));

const executablePath = needChromium();
writeTexts(['CalverinResort']);
await run('ng', ['build', '--progress', 'false']);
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

const servers = [app, bare].map(({ folder, port }) =>
  spawn('node', [...NODE, 'demo/server.ts'], { env: { ...process.env, PORT: port, APP: folder }, stdio: 'ignore' }),
);
const browser = await chromium.launch({ executablePath });
try {
  await new Promise((resolve) => setTimeout(resolve, 1500));
  const measure = async (subject: Subject) => ({ size: firstLoad(subject), time: await firstScreen(browser, subject) });
  const [ofApp, ofBare] = [await measure(app), await measure(bare)];
  const row = (what: string, a: number, b: number, unit: string) =>
    console.log(`${what.padEnd(26)} ${a.toFixed(0)} ${unit}, ${bare.name} ${b.toFixed(0)} ${unit}, ratio ${(a / b).toFixed(2)}`);
  row('first load', ofApp.size / 1000, ofBare.size / 1000, 'kB');
  row('first screen', ofApp.time, ofBare.time, 'ms');
  const [large, small] = [await openList(browser, 5000), await openList(browser, 50)];
  console.log(
    `${'list of 5,000 nodes'.padEnd(26)} ${large.toFixed(0)} ms, of 50 nodes ${small.toFixed(0)} ms, ratio ${(large / small).toFixed(2)}`,
  );
} finally {
  await browser.close();
  servers.forEach((server) => server.kill());
}
