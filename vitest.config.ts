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
/** Takes its time, so that only `npm test` runs it. */
const randomGames = 'src/chapters/random_games.test.ts';
const smoothness = 'tests/smoothness.test.ts';
/**
 * Three files at a time on eight cores, since each player of the built game has a browser, and some tests have four players.
 * `npm run endure` may take longer for each step.
 */
const withCompany = { maxWorkers: process.env.KESTRUNE_ENDURE ? '90%' : '40%', sequence: { groupOrder: 1 } };
/** What measures smoothness has the machine for itself. */
const alone = { maxWorkers: 1, sequence: { groupOrder: 2 } };

export default mergeConfig(
  vite,
  defineConfig({
    test: {
      passWithNoTests: true,
      silent: 'passed-only',
      // So long that only what hangs meets these limits, however busy the machine is.
      testTimeout: 90_000,
      hookTimeout: 90_000,
      expect: { poll: { timeout: 10_000 } },
      projects: [
        {
          extends: true,
          test: { name: 'page', include: ['src/**/*.test.ts'], exclude: [randomGames], browser: browser() },
        },
        { extends: true, test: { name: 'games', include: [randomGames], browser: browser(), ...withCompany } },
        {
          extends: true,
          test: { name: 'workshop', include: ['studio/**/*.test.ts', 'tools/**/*.test.ts'] },
        },
        {
          extends: true,
          test: {
            name: 'play',
            include: ['tests/**/*.test.ts'],
            exclude: [smoothness],
            testTimeout: 300_000,
            hookTimeout: 300_000,
            ...withCompany,
          },
        },
        { extends: true, test: { name: 'smoothness', include: [smoothness], testTimeout: 300_000, ...alone } },
      ],
    },
  }),
);
