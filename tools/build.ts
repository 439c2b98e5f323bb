import { chosenProperty, defines } from './property.ts';
import { run } from './run.ts';
import { writeTexts } from './texts.ts';

// npm run build -- Nurbain
const [property, rest] = chosenProperty(process.argv.slice(2));
writeTexts([property]);
await run('ng', ['build', ...defines(property), ...rest]);
