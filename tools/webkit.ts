import { spawn, spawnSync } from 'node:child_process';
import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { fail, NODE } from './run.ts';

/** The programs that run WebKit without a screen, each with its package in Debian and Ubuntu. */
const PROGRAMS = { WebKitWebDriver: 'webkit2gtk-driver', Xvfb: 'xvfb' };
const APP = 'dist/webkit';
/** Only a step that hangs may run into this: a busy machine is no fault of the app. */
const PATIENCE = 60_000;

const { PORT = '4310' } = process.env;
const address = `http://localhost:${PORT}`;
const driverPort = Number(PORT) + 1;
const display = `:${PORT}`;

const start = (program: string, args: string[], env: Record<string, string> = {}): void => {
  const child = spawn(program, args, { env: { ...process.env, ...env }, stdio: 'ignore' });
  process.once('exit', () => child.kill());
  // This process doesn't wait for its children.
  child.unref();
};

/** Sends a WebDriver command; without a body it reads. */
const command = async <Value>(path: string, body?: object, method = body ? 'POST' : 'GET'): Promise<Value> => {
  const reply = await fetch(`http://127.0.0.1:${driverPort}/session${path}`, { method, body: body && JSON.stringify(body) });
  const { value } = (await reply.json()) as { value: Value & { message?: string } };
  if (!reply.ok) throw new Error(value.message);
  return value;
};

const until = async <Value>(what: string, attempt: () => Promise<Value>): Promise<Value> => {
  for (const end = Date.now() + PATIENCE; ; await wait(200)) {
    try {
      return await attempt();
    } catch (error) {
      if (Date.now() > end) throw new Error(`${what}: ${(error as Error).message}`, { cause: error });
    }
  }
};

const ENTER = '\uE007';

/** A guest who taps and types. WebDriver refuses a tap where something covers its target. */
const guest = (session: string) => {
  /** Tries every element that fits, since Ionic keeps earlier pages under the present one. */
  const onElement = (what: string, xpath: string, action: string, body: object = {}): Promise<void> =>
    until(what, async () => {
      const found = await command<object[]>(`${session}/elements`, { using: 'xpath', value: xpath });
      let reason: unknown = new Error('not there');
      for (const element of found.reverse()) {
        try {
          return await command(`${session}/element/${Object.values(element)[0]}/${action}`, body);
        } catch (error) {
          reason = error;
        }
      }
      throw reason;
    });
  const see = (text: string) =>
    until(text, async () => {
      const shown = await command<string>(`${session}/execute/sync`, { script: 'return document.body.innerText', args: [] });
      if (!shown.includes(text)) throw new Error('not shown');
    });
  return {
    tap: (text: string) =>
      onElement(text, `//*[text()[contains(., "${text}")] or @aria-label="${text}"][not(self::script or self::style)]`, 'click'),
    type: (label: string, text: string) =>
      onElement(label, `//label[contains(., "${label}")]//input | //textarea[@placeholder="${label}"]`, 'value', { text }),
    see,
    seeLastTile: () =>
      until('The last tile', async () => {
        const script =
          "const { top, height } = [...document.querySelectorAll('app-home app-tile')].at(-1).getBoundingClientRect(); return !!height && top < innerHeight";
        if (!(await command<boolean>(`${session}/execute/sync`, { script, args: [] }))) throw new Error('not in view');
      }),
    seeInNewWindow: async (text: string) => {
      const app = await command<string>(`${session}/window`);
      const handle = await until('A second window', async () => {
        const opened = (await command<string[]>(`${session}/window/handles`)).find((other) => other !== app);
        return opened ?? Promise.reject(new Error('not there'));
      });
      await command(`${session}/window`, { handle });
      await see(text);
    },
    back: () => command(`${session}/back`, {}),
    open: (url: string) => command(`${session}/url`, { url }),
  };
};

type Guest = ReturnType<typeof guest>;

const logIn = async ({ tap, type }: Guest): Promise<void> => {
  await type('Room number', '214');
  await tap('I accept the terms');
  await type('Surname', `Marlow${ENTER}`);
};

const tour = async (ada: Guest): Promise<void> => {
  const { tap, type, see, seeLastTile, seeInNewWindow, back, open } = ada;
  await open(address);
  await tap('Menu');
  await tap('Log in');
  await logIn(ada);

  await tap('Eat & drink');
  await tap('Thalassa');
  await see('Twelve steps above the bay');
  await back();
  await see('The Olive Press');
  await back();

  await tap('Good to know');
  await tap('Weather');
  await tap('Tomorrow');
  await back();
  await back();
  await seeLastTile();

  await tap('At your service');
  await tap('Wake-up call');
  await type('Anything we should know', 'Gently, please');
  await tap('Day and time');
  await tap('OK');
  await tap('Send');
  await tap('Sleep well');

  // WebKit lets a window open only in the tap itself, while this page's address comes with a reply.
  await open(`${address}/my-stay`);
  await tap('My data preferences');
  await seeInNewWindow('We use your details');
};

/** The browser keeps the page that the guest leaves for another site, and would show it again to the next guest. */
const farewell = async (ada: Guest): Promise<void> => {
  const { tap, see, back, open } = ada;
  await open(`${address}/log-in?path=/tabs/home/my-list-reservations`);
  await logIn(ada);
  await see('Dinner at');
  await open(`http://127.0.0.1:${PORT}/backend/outside/privacy-policy`);
  await open(address);
  await tap('Menu');
  await tap('Ada Marlow');
  await tap('Log out');
  await back();
  await see('We use your details');
  await back();
  await see('Eat & drink');
};

/** Returns the failure, if there is one. */
const walk = async (steps: (guest: Guest) => Promise<void>): Promise<Error | undefined> => {
  const { sessionId } = await until('WebKit', () => command<{ sessionId: string }>('', { capabilities: {} }));
  const session = `/${sessionId}`;
  const failure = await steps(guest(session)).then(
    () => undefined,
    async (error: Error) => {
      writeFileSync(`${APP}.png`, await command<string>(`${session}/screenshot`), 'base64');
      return error;
    },
  );
  await command(session, undefined, 'DELETE');
  return failure;
};

/** Walks through the test build in WebKit, the engine of iPhones. */
export const tryWebKit = async (): Promise<void> => {
  const missing = Object.entries(PROGRAMS).flatMap(([program, name]) => (spawnSync('which', [program]).status ? [name] : []));
  if (missing.length) fail(`WebKit needs the packages ${missing.join(' and ')}.`);

  // A test build leaves the property open, and WebDriver can't set it before the page loads.
  cpSync('dist/test', APP, { recursive: true });
  const page = readFileSync(`${APP}/index.html`, 'utf8');
  writeFileSync(`${APP}/index.html`, page.replace('<head>', "$&<script>PROPERTY = 'CalverinResort'; SETTINGS = {}</script>"));

  start('node', [...NODE, 'demo/server.ts'], { PORT, APP, PICTURES: 'plain' });
  start('Xvfb', [display, '-screen', '0', '800x1000x24']);
  start('WebKitWebDriver', [`--port=${driverPort}`], { DISPLAY: display });

  await until('the app', () => fetch(address));
  const failure = (await walk(tour)) ?? (await walk(farewell));
  if (failure) fail(`${failure.message}\nThe screen is in ${APP}.png.`);
};
