import { appNameOf, settings } from '../src/environments/settings';
import { nameDemoValues } from './accounts.ts';
import { chosenProperty, defines } from './property.ts';
import { buildApp } from './app-build.ts';
import { installation } from './run.ts';
import { writeTexts } from './texts.ts';

// npm run build -- Nurbain
const [property, rest] = chosenProperty(process.argv.slice(2));
writeTexts([property]);
await buildApp([...defines(property), ...rest], 'dist/app', appNameOf(property, { ...settings, ...installation() }));
nameDemoValues(property);
