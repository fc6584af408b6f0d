import { defineConfig } from 'vite';
import { artPlugin } from './tools/art/artPlugin.ts';
import { creditsPlugin } from './tools/art/creditsPlugin.ts';

/**
 * Assets are loaded one after the other, so each in a file of its own would cost a round trip. They come in a few
 * chunks instead. A module goes, with all it imports, to the first group that it matches.
 */
const CHUNKS = [
  { name: 'game', tags: ['$initial' as const] },
  { name: 'physics', test: /node_modules[\\/]@dimforge/ },
  { name: '3d', test: /node_modules[\\/]three/ },
  // The message popup comes early, since it has to tell of a later chunk that does not arrive.
  {
    name: 'first-screen',
    test: /assets[\\/](scenes[\\/](startup|loading)|prefabs[\\/]popups[\\/](popupRoot|message))/i,
  },
  { name: 'sounds', test: /assets[\\/]audio[\\/]/ },
  { name: 'screens', test: /assets[\\/](scenes|prefabs|animations|models|materials|kit)[\\/]/ },
];

/** The credits window opens it. */
const LICENSES_FILE = 'licenses.txt';

export default defineConfig({
  // Relative addresses, so that a phone's shell may serve the game under any path.
  base: './',
  cacheDir: '.cache/vite',
  publicDir: false,
  plugins: [artPlugin(), creditsPlugin(LICENSES_FILE)],
  // Found only while a page runs, a package would make the development server reload that page.
  optimizeDeps: { entries: ['index.html', 'tools/**/*.html', 'engine/**/*.ts', 'assets/**/*.tsx'] },
  server: { watch: { ignored: ['**/{.cache,.data,dist,pictures}/**'] } },
  build: {
    // As in tsconfig.page.json.
    target: ['chrome105', 'safari16'],
    license: { fileName: LICENSES_FILE },
    // The physics chunk holds its WebAssembly, and is loaded only by the scenes that need it.
    chunkSizeWarningLimit: 5000,
    rolldownOptions: {
      checks: { bundlerTimings: false },
      output: {
        codeSplitting: { groups: CHUNKS.map((chunk, index) => ({ ...chunk, priority: CHUNKS.length - index })) },
      },
    },
  },
});
