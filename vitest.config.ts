import { defineConfig } from 'vitest/config';
import { LongestFirst } from './test/browser/harness/LongestFirst.ts';
import { artPlugin } from './tools/art/artPlugin.ts';

const MINUTE = 60_000;

export default defineConfig({
  cacheDir: '.cache/vitest',
  plugins: [artPlugin()],
  test: {
    sequence: { sequencer: LongestFirst },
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
          testTimeout: 2 * MINUTE,
          hookTimeout: 2 * MINUTE,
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
          testTimeout: 20 * MINUTE,
          hookTimeout: 5 * MINUTE,
          expect: { poll: { timeout: 3 * MINUTE } },
        },
      },
    ],
  },
});
