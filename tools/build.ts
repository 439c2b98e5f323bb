import { chosenProperty, defines } from './property.ts';
import { buildApp } from './app-build.ts';
import { writeTexts } from './texts.ts';

// npm run build -- Nurbain
const [property, rest] = chosenProperty(process.argv.slice(2));
writeTexts([property]);
await buildApp([...defines(property), ...rest]);
