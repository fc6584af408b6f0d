// `npm run test:random`: deals the seeds out among the cores. The game is bundled first, once for all of them.
import { writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { build } from 'vite';
import { startVitest } from 'vitest/node';
import { artPlugin } from '#tools/art/artPlugin';
import { PlacesReporter } from './PlacesReporter';
import { readSeeds } from './seeds';

const FOLDER = '.cache/random';
/** A process grows with every game that it has launched. */
const SEEDS_A_PROCESS = 25;

await build({
  configFile: false,
  mode: 'test',
  logLevel: 'error',
  plugins: [artPlugin()],
  build: {
    ssr: 'test/game/safety/seeds.test.ts',
    outDir: FOLDER,
    rolldownOptions: { output: { entryFileNames: 'game.js' } },
  },
});

const seeds = readSeeds(process.env.KICKVALE_SEEDS);
const cores = Number(process.env.KICKVALE_CORES ?? availableParallelism());
const size = Math.min(Math.ceil(seeds.length / cores), SEEDS_A_PROCESS);
for (let from = 0; from < seeds.length; from += size) {
  const share = seeds.slice(from, from + size).map((seed) => `${seed}-${seed}`);
  const code = `process.env.KICKVALE_SEEDS = '${share}';\nawait import('./game.js');`;
  writeFileSync(`${FOLDER}/from${seeds[from]}.test.js`, code);
}

const vitest = await startVitest('test', [], {
  config: false,
  root: FOLDER,
  watch: false,
  maxWorkers: cores,
  restoreMocks: true,
  clearMocks: true,
  server: { deps: { external: [/game\.js$/] } },
  // A game makes much short-lived garbage, and no core is free to help with it.
  execArgv: ['--max-semi-space-size=64', '--single-threaded-gc'],
  reporters: ['dot', new PlacesReporter()],
});
await vitest.close();
