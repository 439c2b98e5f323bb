import { chosenProperty, defines } from './property.ts';
import { NODE, run } from './run.ts';

// npm start -- Nurbain, or on other ports: PORT=4300 npm start
const [property, rest] = chosenProperty(process.argv.slice(2));
const { PORT = '4200', BACKEND_PORT = String(Number(PORT) + 1) } = process.env;

void run('node', [...NODE, 'demo/server.ts'], { PORT: BACKEND_PORT });
void run('ng', ['serve', '--port', PORT, ...defines(property), ...rest], { BACKEND_PORT });
