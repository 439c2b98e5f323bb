import { defines, NODE, run } from './run.ts';
import { writeTexts } from './texts.ts';

// npm start -- Nurbain
const [property = 'CalverinResort', ...rest] = process.argv.slice(2);
writeTexts([property]);
void run('node', [...NODE, 'demo/server.ts'], { PORT: '4201' });
void run('ng', ['serve', ...defines(property), ...rest]);
