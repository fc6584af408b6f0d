import type { Page } from 'playwright-core';
import { launchChromium } from '../setup/chromium';
import { LONG_MATCH, ROUND_HANDS } from './game/tour';
import { PlayedGame } from './PlayedGame';
import { report } from './report';

const ROUNDS = 20;
/** The browser's own part holds its caches too, of shaped letters above all, which fill for many rounds. */
const HEAPS = {
  'script heap': { size: 'usedSize', mostGrowth: 0.02 },
  'browser heap': { size: 'embedderHeapUsedSize', mostGrowth: 0.25 },
} as const;
/** The code that a long game has compiled, piece by piece, would pass for a leak. */
const UNCOMPILED = '--js-flags=--no-sparkplug --no-maglev --no-opt';

async function measure(page: Page) {
  const counts = await page.evaluate(() => window.probe.takeCensus());
  await page.requestGC();
  const session = await page.context().newCDPSession(page);
  const heap = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return { counts, heap };
}

/** Plays round after round of turns and screens, and compares what the last leaves with what the first did. */
export async function reportLongRun(dist: string): Promise<void> {
  const browser = await launchChromium(UNCOMPILED);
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
    for (const [name, { size, mostGrowth }] of Object.entries(HEAPS)) {
      const [before, after] = [first.heap[size], last.heap[size]];
      const sizes = `${(before / 1e6).toFixed(1)} MB, ${(after / 1e6).toFixed(1)} MB`;
      const growth = after / before - 1;
      const change = `${(100 * growth).toFixed(1)} % growth (at most ${100 * mostGrowth})`;
      report(`  ${name}`, `${sizes}: ${change}`, growth <= mostGrowth);
    }
  }).finally(() => browser.close());
}
