import { chosenProperty } from './property.ts';
import { defines, NODE, run } from './run.ts';

// npm start -- Nurbain
const [property, rest] = chosenProperty(process.argv.slice(2));
void run('node', [...NODE, 'demo/server.ts'], { PORT: '4201' });
void run('ng', ['serve', ...defines(property), ...rest]);
