import { run } from './run.ts';
import { sortTexts } from './sorted-texts.ts';

sortTexts();
await run('prettier', ['--write', '--log-level', 'warn', '.']);
