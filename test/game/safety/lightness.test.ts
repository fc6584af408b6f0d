/*
 * Guards the cost of the game: how many pictures a resting lobby screen needs, and whether
 * anything piles up over long play. Both tests enter the lobby through enterLobby, which starts a
 * back-end, launches the game and hands over a Pilot that moves time on through `hurry`. The first
 * test swaps the renderer for a counter, the second compares a census taken after each of three
 * equal rounds.
 */
import { expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { Sight } from '#engine/renderer/Sight';
import type { BackendOptions } from '#server/Backend';
import { playFor, startGameBackend } from '#test/support/backend';
import { FRAME, sleep } from '#test/support/engine';
import { launchOnline } from '#test/support/road';
import { takeCensus } from '#tools/bench/game/census';
import { Pilot } from '#tools/bench/game/Pilot';
import { fewFramesFor } from '#tools/bench/game/Stepper';
import { LOBBY_SCREENS, LONG_MATCH, MINIGAME_HANDS, PLAIN_HANDS } from '#tools/bench/game/tour';
import { expectVeteran } from '#tools/bench/veteran';

const TIME_LIMIT = 180_000;

/**
 * Lets the time pass in few frames instead of at the full frame rate. Each turn sleeps through its
 * share of the time less one FRAME, which is left for the play that follows.
 */
async function hurry(milliseconds: number): Promise<void> {
  const frames = fewFramesFor(milliseconds);
  for (let frame = 0; frame < frames; frame++) {
    sleep(milliseconds / frames - FRAME);
    await playFor(1);
  }
}

async function enterLobby(options?: BackendOptions) {
  const backend = await startGameBackend(options);
  expectVeteran(backend);
  const { recorder, host } = await launchOnline(backend);
  recorder.stop();
  const pilot = new Pilot(engine, facade, hurry);
  await pilot.enterLobby();
  return { backend, host, pilot };
}

/**
 * Counts the changes that Sight notices while the time is played. The counting renderer stays in
 * place afterwards, and the next call replaces it with a new count and a new Sight.
 */
async function picturesIn(milliseconds: number): Promise<number> {
  const sight = new Sight();
  let pictures = 0;
  engine.renderer = {
    render(changed) {
      if (sight.notices(changed)) pictures++;
    },
  };
  await playFor(milliseconds);
  return pictures;
}

it('needs few pictures for a lobby screen at rest', { timeout: TIME_LIMIT }, async () => {
  const { pilot } = await enterLobby();
  await pilot.enterMatch();
  // The match list has an empty way, because the pilot already stands there after returning to it.
  for (const [screen, way] of Object.entries({ 'match list': [], ...LOBBY_SCREENS })) {
    await pilot.returnToMatchList();
    await pilot.open(way);
    // Gives the screen 3 s to settle, so that its opening is not counted as rest.
    await pilot.wait(3000);
    // The limit is per second: 77 pictures in 6.5 s are 11.8 and pass, 78 are exactly 12 and fail.
    // A soft expectation lets the remaining screens be measured too.
    expect.soft((await picturesIn(6500)) / 6.5, screen).toBeLessThan(12);
  }
});

it('piles nothing up over rounds of minigames and screens', { timeout: TIME_LIMIT }, async () => {
  const { backend, host, pilot } = await enterLobby(LONG_MATCH);
  const hands = [...MINIGAME_HANDS, PLAIN_HANDS[0]];
  const playRound = async () => {
    // The same hands are dealt in each round, so that the rounds are comparable.
    backend.switches.nextTurns(...hands);
    await pilot.playRound(hands.length);
    return takeCensus(engine, facade, host.clock);
  };
  const [first, second, third]: Record<string, number>[] = [await playRound(), await playRound(), await playRound()];
  // A rare reward may bring a row that is then kept. What leaks grows in every round.
  const growing = Object.keys(first).filter((name) => first[name] < second[name] && second[name] < third[name]);
  // A name is reported when it grows twice in a row: 3, 4, 5 is a leak, while 3, 4, 4 is not. The
  // three censuses are printed with a failure.
  expect(growing, JSON.stringify([first, second, third])).toEqual([]);
});
