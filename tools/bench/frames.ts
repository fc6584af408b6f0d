/*
 * Plays the built game in a browser and checks how much work its frames take. One report covers
 * auto-spin, with script times measured against PixiJS and draw calls against a fixed limit; the
 * other counts the pictures drawn while screens are at rest. Each plays a game of its own, drives
 * it through the page's probe and hands value and verdict to `report`.
 */
import type { Browser } from 'playwright-core';
import type { Frame } from './game/Probe';
import { LOBBY_SCREENS, PLAIN_HANDS } from './game/tour';
import { median, percentile } from './median';
import { PlayedGame } from './PlayedGame';
import { report } from './report';
import { timePixiBeside } from './swarmRuns';

/** As multiples of what PixiJS alone takes for 600 sprites. */
const HIGHEST_MEDIAN = 3;
const HIGHEST_PERCENTILE = 15;
const MOST_DRAW_CALLS = 20;
/** At rest, in a second. */
const MOST_PICTURES = 10;

// In seconds of the game.
const WARM_UP_TIME = 40;
const SPIN_TIME = 30;
const SETTLING_TIME = 3;
const REST_TIME = 25;
/** With fewer, auto-spin has stopped on the way and the times say nothing. */
const FEWEST_TURNS = 6;

const mostDrawCalls = (frames: readonly Frame[]) => Math.max(...frames.map(({ drawCalls }) => drawCalls));

export async function reportAutoSpin(browser: Browser, dist: string, sourcesUrl: string): Promise<void> {
  await PlayedGame.play(browser, { dist }, async (game) => {
    // The inner function runs in the page and sees nothing of this scope, so the seconds are
    // passed as an argument.
    const watch = (seconds: number) => game.page.evaluate((seconds) => window.probe.watch(seconds), seconds);
    await game.enterLobby();
    // Taken before the match is entered; these frames count only towards the draw calls.
    const list = await watch(SETTLING_TIME);
    await game.enterMatch();
    for (let round = 0; round < 10; round++) game.backend.switches.nextTurns(...PLAIN_HANDS);
    // The first turn brings a level-up, whose window would hold auto-spin.
    await game.page.evaluate(() => window.probe.pilot.playTurn());
    await game.page.evaluate(() => window.probe.pilot.startAutoSpin());
    await game.page.evaluate((seconds) => window.probe.rush(seconds), WARM_UP_TIME);
    // Turns are counted by the queued hands used up: 40 before and 33 after make 7. Reading the
    // number here leaves out the turns of the warm-up.
    const handsBefore = game.backend.world.script.hands.length;
    const { result: frames, pixi } = await timePixiBeside(browser, sourcesUrl, () => watch(SPIN_TIME));
    const turns = handsBefore - game.backend.world.script.hands.length;

    const times = frames.map(({ script }) => script);
    // Judges the ratio, not the milliseconds: 1.5 ms against 0.5 ms for PixiJS is 3, which just
    // passes as a median.
    const reportTime = (name: string, time: number, limit: number) =>
      report(
        name,
        `${time.toFixed(2)} ms, ${(time / pixi).toFixed(1)} times that (at most ${limit})`,
        time / pixi <= limit,
      );
    report(
      'auto-spin',
      `${turns} turns in ${frames.length} frames; PixiJS alone ${pixi.toFixed(3)} ms`,
      turns >= FEWEST_TURNS,
    );
    reportTime('  median frame', median(times), HIGHEST_MEDIAN);
    reportTime('  slowest in 100', percentile(times, 99), HIGHEST_PERCENTILE);
    const [inMatch, inList] = [mostDrawCalls(frames), mostDrawCalls(list)];
    const calls = `match screen ${inMatch}, match list ${inList} (at most ${MOST_DRAW_CALLS})`;
    report('draw calls', calls, Math.max(inMatch, inList) <= MOST_DRAW_CALLS);
  });
}

export async function reportRest(browser: Browser, dist: string): Promise<void> {
  await PlayedGame.play(browser, { dist }, async (game) => {
    await game.enterLobby();
    // Until a newcomer has been in a match, a hand taps on it without end.
    await game.enterMatch();
    const rates: [screen: string, rate: number][] = [];
    // The match list has an empty way, so nothing is pressed and the list itself is measured.
    for (const [screen, way] of Object.entries({ 'match list': [], ...LOBBY_SCREENS })) {
      const pictures = await game.page.evaluate(
        async ({ way, settling, resting }) => {
          const { pilot } = window.probe;
          // Each way begins at the match list, so the screen opened in the last round has to be
          // left first.
          await pilot.returnToMatchList();
          await pilot.open(way);
          // `wait` takes milliseconds, while the constants and `rush` count in seconds.
          await pilot.wait(settling * 1000);
          return window.probe.rush(resting);
        },
        { way, settling: SETTLING_TIME, resting: REST_TIME },
      );
      // Over 25 seconds, 250 pictures make a rate of 10, the most that passes.
      rates.push([screen, pictures / REST_TIME]);
    }
    const listed = rates.map(([screen, rate]) => `${screen} ${rate.toFixed(1)}`).join(', ');
    // Each screen must pass by itself; an average would let calm screens hide a restless one.
    const isCalm = rates.every(([, rate]) => rate <= MOST_PICTURES);
    report('at rest', `pictures a second (at most ${MOST_PICTURES}): ${listed}`, isCalm);
  });
}
