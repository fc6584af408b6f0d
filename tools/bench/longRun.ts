import type { Browser, Page } from 'playwright-core';
import { LONG_MATCH, ROUND_HANDS } from './game/tour';
import { PlayedGame } from './PlayedGame';
import { report } from './report';

const ROUNDS = 20;
const MOST_HEAP_GROWTH = 0.1;

async function measure(page: Page) {
  const counts = await page.evaluate(() => window.probe.takeCensus());
  await page.requestGC();
  const session = await page.context().newCDPSession(page);
  const { usedSize: heap } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return { counts, heap };
}

/** Plays round after round of turns and screens, and compares what the last leaves with what the first did. */
export async function reportLongRun(browser: Browser, dist: string): Promise<void> {
  await PlayedGame.play(browser, { dist, ...LONG_MATCH }, async (game) => {
    const playRound = () => {
      game.backend.switches.nextTurns(...ROUND_HANDS);
      return game.page.evaluate((turns) => window.probe.pilot.playRound(turns), ROUND_HANDS.length);
    };
    await game.enterLobby();
    await playRound();
    const first = await measure(game.page);
    for (let round = 1; round < ROUNDS; round++) await playRound();
    const last = await measure(game.page);

    report('long run', `${ROUNDS * ROUND_HANDS.length} turns, every screen ${ROUNDS} times; first round, then last`);
    for (const [name, before] of Object.entries(first.counts)) {
      const after = last.counts[name];
      report(`  ${name}`, `${before}, ${after}`, after <= before);
    }
    const growth = last.heap / first.heap - 1;
    const sizes = [first, last].map(({ heap }) => `${(heap / 1e6).toFixed(1)} MB`).join(', ');
    const change = `${(100 * growth).toFixed(1)} % more (at most ${100 * MOST_HEAP_GROWTH})`;
    report('  heap', `${sizes}: ${change}`, growth <= MOST_HEAP_GROWTH);
  });
}
