import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { findBrowser } from './tools/browser.mjs';
import vite from './vite.config.ts';

export default mergeConfig(
  vite,
  defineConfig({
    test: {
      passWithNoTests: true,
      silent: 'passed-only',
      projects: [
        {
          extends: true,
          test: {
            name: 'page',
            include: ['src/**/*.test.ts'],
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions: { executablePath: findBrowser() } }),
              instances: [{ browser: 'chromium', viewport: { width: 844, height: 390 } }],
            },
          },
        },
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
