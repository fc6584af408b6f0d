import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { PROJECT_ROOT } from './ArtCache.ts';

/** Puts the credits before the packages' licences in that file, since the bundler knows nothing of the art's sources. */
export const creditsPlugin = (licensesFile: string): Plugin => ({
  name: 'credits',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      const licenses = bundle[licensesFile];
      if (licenses?.type !== 'asset') throw new Error(`The build has no ${licensesFile}`);
      licenses.source = `${readFileSync(join(PROJECT_ROOT, 'CREDITS.md'), 'utf8')}\n${licenses.source}`;
    },
  },
});
