import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/chromium.ts';
import { NODE } from './tools/run.ts';

// Tests import configuration sets, which expect this build-time global.
Object.assign(globalThis, { SETTINGS: {} });

const port = process.env.PORT ?? '4310';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // One that passes then is listed as flaky.
  retries: 1,
  // Only a test that hangs may run into these: a busy machine is no fault of the app.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    serviceWorkers: 'block',
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: `node ${NODE.join(' ')} demo/server.ts`,
    env: { PORT: port, APP: 'dist/test', PICTURES: 'plain' },
    port: Number(port),
    reuseExistingServer: false,
  },
});
