import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { findBrowser } from './tools/browser.mjs';
import vite from './vite.config.ts';

const browser = () => ({
  enabled: true,
  headless: true,
  screenshotFailures: false,
  provider: playwright({ launchOptions: { executablePath: findBrowser() } }),
  instances: [{ browser: 'chromium' as const, viewport: { width: 844, height: 390 } }],
});
/** Takes a minute, so that only `npm test` runs it. */
const randomGames = 'src/chapters/random_games.test.ts';

export default mergeConfig(
  vite,
  defineConfig({
    test: {
      passWithNoTests: true,
      silent: 'passed-only',
      // So long that only what hangs meets these limits, however busy the machine is.
      testTimeout: 30_000,
      hookTimeout: 30_000,
      expect: { poll: { timeout: 10_000 } },
      projects: [
        {
          extends: true,
          test: { name: 'page', include: ['src/**/*.test.ts'], exclude: [randomGames], browser: browser() },
        },
        { extends: true, test: { name: 'games', include: [randomGames], browser: browser() } },
        {
          extends: true,
          test: { name: 'workshop', include: ['studio/**/*.test.ts', 'tools/**/*.test.ts'] },
        },
        {
          extends: true,
          test: {
            name: 'play',
            include: ['tests/**/*.test.ts'],
            testTimeout: 120_000,
            hookTimeout: 120_000,
            fileParallelism: false,
          },
        },
      ],
    },
  }),
);
