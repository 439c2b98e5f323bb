import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath } from 'node:url';

// Lets Node.js import the app's own modules, which leave out the ending of a file's name.
registerHooks({
  resolve(specifier, context, next) {
    if (specifier.startsWith('.') && !/\.\w+$/.test(specifier) && context.parentURL) {
      const url = new URL(specifier, context.parentURL).href;
      const file = [`${url}.ts`, `${url}/index.ts`].find((candidate) => existsSync(fileURLToPath(candidate)));
      if (file) return next(file, context);
    }
    return next(specifier, context);
  },
});

// The build's settings, which the app's modules expect; here the defaults hold.
Object.assign(globalThis, { SETTINGS: {} });
