import { existsSync, globSync } from 'node:fs';
import { buildApp } from './app-build.ts';
import { needChromium } from './chromium.ts';
import { heaviestProperty } from './configuration-bundle.ts';
import { defines } from './property.ts';
import { fail, run } from './run.ts';
import { unsortedTexts } from './sorted-texts.ts';
import { writeTexts } from './texts.ts';
import { tryWebKit } from './webkit.ts';

interface Step {
  /** Glob of the test files that names on the command line select from. */
  readonly files?: string;
  /** Runs only if it is named. */
  readonly isOptional?: boolean;
  /** Takes the chosen files and, as they are, the options for the test runner. */
  readonly run: (args: string[]) => Promise<void>;
}

/** An option of the browser tests: run on the last build, if there is one. */
const REUSE = '--no-build';

const buildForTests = async (): Promise<void> => {
  writeTexts();
  await buildApp(['--configuration', 'test'], 'dist/test');
};

const STEPS: Readonly<Record<string, Step>> = {
  lint: {
    run: async () => {
      const unsorted = unsortedTexts();
      if (unsorted.length) fail(`Keys are out of order or doubled in ${unsorted.join(', ')}: run npm run format.`);
      await run('eslint', ['.', '--max-warnings', '0']);
      await run('prettier', ['--check', '--log-level', 'warn', '.']);
    },
  },
  types: {
    run: async () => {
      await run('tsc', ['-p', 'tsconfig.node.json']);
      // The app with its templates.
      await run('ngc', ['-p', 'tsconfig.app.json', '--noEmit']);
    },
  },
  unit: {
    files: 'src/**/*.spec.ts',
    run: (args) => run('ng', ['test', ...args.map((arg) => (arg.startsWith('-') ? arg : `--include=${arg}`))]),
  },
  // Only a production build checks the size budget in angular.json.
  build: {
    run: async () => {
      const property = await heaviestProperty();
      console.log(`The heaviest set is ${property}.`);
      writeTexts([property]);
      await run('ng', ['build', ...defines(property), '--output-path', 'dist/budget']);
    },
  },
  browser: {
    files: 'e2e/**/*.spec.ts',
    run: async (args) => {
      const chromium = needChromium();
      if (!args.includes(REUSE) || !existsSync('dist/test/index.html')) await buildForTests();
      await run('playwright', ['test', ...args.filter((arg) => arg !== REUSE)], { CHROMIUM: chromium });
    },
  },
  webkit: {
    isOptional: true,
    run: async () => {
      await buildForTests();
      await tryWebKit();
    },
  },
};

/** The file called NAME.spec.ts, or failing that every file with NAME in its path. */
const filesNamed = (name: string, pattern: string): string[] => {
  const files = globSync(pattern);
  const exact = files.filter((file) => file.endsWith(`/${name}.spec.ts`));
  const found = exact.length ? exact : files.filter((file) => file.includes(name));
  return found.length ? found : fail(`"${name}" is neither a step nor part of the path of a file in ${pattern}.`);
};

// npm test runs every step that isn't optional, npm test -- lint unit these two, and npm test -- browser login --workers=2 one file, with an option.
const names = process.argv.slice(2);
const chosen: { readonly name: string; readonly step: Step; readonly args: string[] }[] = [];
for (const name of names.length ? names : Object.keys(STEPS).filter((step) => !STEPS[step]?.isOptional)) {
  const last = chosen.at(-1);
  const step = Object.hasOwn(STEPS, name) ? STEPS[name] : undefined;
  if (step) chosen.push({ name, step, args: [] });
  else if (last?.step.files) last.args.push(...(name.startsWith('-') ? [name] : filesNamed(name, last.step.files)));
  else fail(`There is no step "${name}". Choose from ${Object.keys(STEPS).join(', ')}.`);
}

for (const { name, step, args } of chosen) {
  console.log(`\n— ${name}`);
  await step.run(args);
}
