/*
 * Plays one random game for each seed that KICKVALE_SEEDS asks for, and leaves the visited places
 * with the test's result.
 */
import { it } from 'vitest';
import { RandomPlayer } from '#test/support/randomPlayer/RandomPlayer';
import { readSeeds } from '#test/support/randomPlayer/seeds';

it.for(readSeeds(process.env.KICKVALE_SEEDS))(
  'seed %i strands no player',
  { timeout: 300_000 },
  async (seed, { task }) => {
    const player = await RandomPlayer.start(seed);
    // Handed over before play, so that a game that fails still reports its places.
    task.meta.visited = player.places.visited;
    await player.play();
  },
);
