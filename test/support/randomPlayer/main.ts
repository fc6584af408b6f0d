// `npm run test:random`: deals the seeds, or the crossings, out among the cores. The game is bundled first, once for all.
import { writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { build } from 'vite';
import { startVitest } from 'vitest/node';
import { artPlugin } from '#tools/art/artPlugin';
import { CrossingsReporter } from '../crossing/CrossingsReporter';
import { findPlans } from '../crossing/plans';
import { PlacesReporter } from './PlacesReporter';
import { readSeeds } from './seeds';

const FOLDER = '.cache/random';
/** A process grows with every game that it has launched. */
const GAMES_A_PROCESS = 25;

const { KICKVALE_CROSSINGS, KICKVALE_SEEDS, KICKVALE_CORES } = process.env;
const isCrossing = KICKVALE_CROSSINGS !== undefined;
const games = isCrossing
  ? findPlans(KICKVALE_CROSSINGS).map(({ name }) => name)
  : readSeeds(KICKVALE_SEEDS).map((seed) => `${seed}-${seed}`);

await build({
  configFile: false,
  mode: 'test',
  logLevel: 'error',
  plugins: [artPlugin()],
  build: {
    ssr: `test/game/safety/${isCrossing ? 'crossings' : 'seeds'}.test.ts`,
    outDir: FOLDER,
    rolldownOptions: { output: { entryFileNames: 'game.js' } },
  },
});

const cores = Number(KICKVALE_CORES ?? availableParallelism());
const size = Math.min(Math.ceil(games.length / cores), GAMES_A_PROCESS);
for (let from = 0; from < games.length; from += size) {
  const share = JSON.stringify(games.slice(from, from + size).join());
  const code = `process.env.${isCrossing ? 'KICKVALE_CROSSINGS' : 'KICKVALE_SEEDS'} = ${share};\nawait import('./game.js');`;
  writeFileSync(`${FOLDER}/from${from}.test.js`, code);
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
  reporters: isCrossing ? [new CrossingsReporter()] : ['dot', new PlacesReporter()],
});
await vitest.close();
