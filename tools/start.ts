import { chosenProperty, defines } from './property.ts';
import { NODE, run } from './run.ts';

// npm start -- Nurbain, or on other ports: PORT=4300 npm start
const [property, rest] = chosenProperty(process.argv.slice(2));
const { PORT = '4200', BACKEND_PORT = String(Number(PORT) + 1) } = process.env;

// A signal would end this process alone; its exit ends both servers. `exec` in package.json hands it on from npm.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, (_, number: number) => process.exit(128 + number));

void run('node', [...NODE, 'demo/server.ts'], { PORT: BACKEND_PORT });
void run('ng', ['serve', '--port', PORT, ...defines(property), ...rest], { BACKEND_PORT });
