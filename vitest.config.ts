import { defineConfig } from 'vitest/config';
import { artPlugin } from './tools/art/artPlugin.ts';

export default defineConfig({
  cacheDir: '.cache/vitest',
  plugins: [artPlugin()],
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['test/**/*.test.{ts,tsx}'],
          exclude: ['test/browser/**'],
          pool: 'threads',
          isolate: false,
          setupFiles: 'test/support/setup.ts',
          restoreMocks: true,
          unstubGlobals: true,
          // Far beyond what a test takes: these end one that hangs, not one on a busy machine.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 20_000, interval: 5 } },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['test/browser/**/*.test.ts'],
          globalSetup: 'test/browser/harness/globalSetup.ts',
          // Drawing in software takes every core that it can get.
          maxWorkers: 2,
          sequence: { groupOrder: 1 },
          testTimeout: 180_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
    ],
  },
});
