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
          restoreMocks: true,
          unstubGlobals: true,
          testTimeout: 30_000,
        },
      },
    ],
  },
});
