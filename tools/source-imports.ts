import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath } from 'node:url';
import { fail } from './run.ts';

const REGISTRY = /src\/app\/configurations\/(index|environments)\.ts$/;

// Lets Node.js import the app's modules, whose imports omit the file extension.
registerHooks({
  resolve(specifier, context, next) {
    if (specifier.startsWith('.') && !/\.\w+$/.test(specifier) && context.parentURL) {
      const url = new URL(specifier, context.parentURL).href;
      const file = [`${url}.ts`, `${url}/index.ts`].find((candidate) => existsSync(fileURLToPath(candidate)));
      if (file) return next(file, context);
      const [registry] = REGISTRY.exec(context.parentURL) ?? [];
      if (registry) fail(`${registry} names "${specifier}", which is gone. Restore it, or delete it from index.ts and environments.ts.`);
    }
    return next(specifier, context);
  },
});

// The app's modules expect this build-time global; empty means the defaults apply.
Object.assign(globalThis, { SETTINGS: {} });
