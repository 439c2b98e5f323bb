import { once } from 'node:events';
import { createServer } from 'node:net';
import { localSettings } from './local-settings.ts';
import { chosenProperty, defines } from './property.ts';
import { fail, installation, NODE, run } from './run.ts';

/** An option: take settings.json as it stands, with the addresses in it. */
const OUTSIDE = '--outside';

// npm start -- Nurbain, or on other ports: PORT=4300 npm start
const [property, args] = chosenProperty(process.argv.slice(2));
const { PORT = '4200', BACKEND_PORT = String(Number(PORT) + 1) } = process.env;
const settings = args.includes(OUTSIDE) ? installation() : localSettings(installation());

// A signal would end this process alone; its exit ends both servers. `exec` in package.json hands it on from npm.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, (_, number: number) => process.exit(128 + number));

// While node watches the folder, it would outlive a back end that finds its port taken.
const probe = createServer().listen(Number(BACKEND_PORT), 'localhost');
await once(probe, 'listening').catch(({ message }: Error) =>
  fail(`${message}\nThe local back end needs this port. Does another npm start run? PORT moves both servers.`),
);
probe.close();

console.log(`The app uses ${settings.backEnd ? `the back end ${settings.backEnd}` : 'the local back end'}.`);
void run('node', ['--watch-path=demo', '--watch-preserve-output', ...NODE, 'demo/server.ts'], { PORT: BACKEND_PORT });
void run('ng', ['serve', '--port', PORT, ...defines(property, settings), ...args.filter((arg) => arg !== OUTSIDE)], { BACKEND_PORT });
