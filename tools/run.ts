import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import type { Settings } from '../src/environments/settings';

/** Node.js flags for running a file that imports the app's modules. */
export const NODE = ['--disable-warning=ExperimentalWarning', '--import', './tools/source-imports.ts'];

/** Prints an error and exits. */
export const fail = (message: string): never => {
  console.error(message);
  process.exit(1);
};

/** Runs a program in this terminal; if it fails, exits with its code and kills the other child processes. */
export const run = (program: string, args: string[], env: Record<string, string> = {}): Promise<void> =>
  new Promise((resolve) => {
    const child = spawn(program, args, { stdio: 'inherit', env: { ...process.env, FROM_SCRIPTS: '1', ...env } });
    process.once('exit', () => child.kill());
    child.on('exit', (code) => (code === 0 ? resolve() : process.exit(code ?? 1)));
  });

/** The contents of the installation's settings.json. */
export const installation = (): Partial<Settings> =>
  existsSync('settings.json') ? (JSON.parse(readFileSync('settings.json', 'utf8')) as Partial<Settings>) : {};
