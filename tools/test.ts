import { needChromium } from './chromium.ts';
import { run } from './run.ts';
import { writeTexts } from './texts.ts';

const steps: Record<string, () => Promise<void>> = {
  lint: async () => {
    await run('eslint', ['.', '--max-warnings', '0']);
    await run('prettier', ['--check', '--log-level', 'warn', '.']);
  },
  types: () => run('tsc', ['-p', 'tsconfig.node.json']),
  unit: () => run('ng', ['test']),
  browser: async () => {
    const chromium = needChromium();
    writeTexts();
    await run('ng', ['build', '--configuration', 'test']);
    await run('playwright', ['test'], { CHROMIUM: chromium });
  },
};

// npm test runs all steps; npm test -- lint unit runs these two.
const chosen = process.argv.slice(2);
for (const name of chosen.length ? chosen : Object.keys(steps)) {
  console.log(`\n— ${name}`);
  await steps[name]?.();
}
