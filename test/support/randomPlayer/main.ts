// `npm run test:random`: deals the seeds out among the cores. The game is bundled first, once for all of them.
import { writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { build } from 'vite';
import { startVitest } from 'vitest/node';
import { artPlugin } from '#tools/art/artPlugin';
import { PlacesReporter } from './PlacesReporter';
import { readSeeds } from './seeds';

const FOLDER = '.cache/random';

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
const cores = Math.min(Number(process.env.KICKVALE_CORES ?? availableParallelism()), seeds.length);
for (let core = 0; core < cores; core++) {
  const share = seeds.filter((_, index) => index % cores === core).map((seed) => `${seed}-${seed}`);
  writeFileSync(
    `${FOLDER}/core${core + 1}.test.js`,
    `process.env.KICKVALE_SEEDS = '${share}';\nawait import('./game.js');`,
  );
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
