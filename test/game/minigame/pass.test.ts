/*
 * Plays the pass minigame inside a running game, from the run-in to the Continue button, against a
 * back-end whose outcomes are scripted stage by stage. startPass deals the cards and queues the
 * outcomes, pass() makes one pick, and the tests compare the bodies the back-end received, the
 * nodes on screen and the recorded notifications. Faults have to be set before the pick they are
 * meant for. A grid of tests also lets each mishap strike at each moment listed in WAITS.
 */
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { PassOutcome } from '#server/world/Script';
import { bodiesTo, playFor, until } from '#test/support/backend';
import { listenToSounds, tap } from '#test/support/engine';
import {
  comeToRest,
  expectNothingLeft,
  expectPlayGoesOn,
  hasSent,
  mishaps,
  playUntilAction,
  reconnect,
  type Table,
  tapThrough,
} from '#test/support/minigame';
import { press, requireShown, shown, textAt } from '#test/support/road';

const SCENARIO = ScenarioNames.PASS_MINIGAME_SCENARIO;
const PATH = '/passMinigame';
const CONTINUE = 'PassMinigameWindow/ButtonContinue';

const startPass = (...outcomes: PassOutcome[]) =>
  playUntilAction('KKK', ({ switches }) => switches.nextPasses(...outcomes));
/**
 * With an undefined index, as offered()[0] gives when nothing is on offer, the path names no such
 * node and the result is undefined.
 */
const pin = (index: number) => shown(`Target/Target_${index}/Target`);
/**
 * Gives the places in rising order: with team-mates at 1 and 3 it returns [1, 3].
 */
const offered = () => [0, 1, 2, 3, 4].filter(pin);
const picksOf = ({ backend }: Table) => bodiesTo(backend, PATH);

/** Taps two team-mates at once, of whom the first counts, and returns all that were on offer. */
async function pass(): Promise<number[]> {
  await until(() => offered().length > 0);
  // Noted before the taps, because the offer vanishes with the pick.
  const targets = offered();
  for (const index of targets.slice(0, 2)) tap(requireShown(`Target_${index}/Target`));
  // Without this wait the next call would find the same stage still on offer and tap it again.
  await until(() => offered().length === 0);
  return targets;
}

describe('a pass', () => {
  it('goes through its stages, with a louder cheer at each, and is paid', async () => {
    const table = await startPass('arrives', 'arrives', 'arrives');
    const sounds = listenToSounds();
    const stages = [await pass(), await pass(), await pass()];
    await press(CONTINUE);
    // With 0, 2 and 4 on offer, 0 and 2 are tapped and the body is { targetId: 0, activeTargets:
    // [0, 2, 4] }. Had the second tap counted, there would be more than three bodies.
    expect(picksOf(table)).toEqual(stages.map((activeTargets) => ({ targetId: activeTargets[0], activeTargets })));
    const heard = sounds().filter((name) => name.startsWith('PassStage'));
    expect(heard).toEqual(['PassStage_0', 'PassStage_1', 'PassStage_2']);
    expect(table.recorder.bodiesOf('passMinigameSetDistanceProgress').at(-1)).toBeGreaterThan(0);
    await expectPlayGoesOn(table);
  });

  it('ends with a miss, and shows what the others would have brought', async () => {
    const table = await startPass('misses');
    // pass() taps the lowest place first, so the first entry is the one picked.
    const [picked, ...others] = await pass();
    await until(() => shown(CONTINUE));
    expect(textAt(`Target_${picked}/RewardLayout/Description`)).toBe('MISS!');
    // The picked reward is fully opaque at 255, while those not chosen are shown dimmed at 175.
    const opacities = [picked, ...others].map((index) => shown(`Target_${index}/RewardLayout`)?.opacity);
    expect(opacities).toEqual([255, ...others.map(() => 175)]);
    await press(CONTINUE);
    await expectPlayGoesOn(table);
  });

  it('leads into the gate shot that it has earned, which ends the turn', async () => {
    const table = await startPass('arrives', 'arrives', 'gateShot');
    for (let stage = 0; stage < 3; stage++) await pass();
    await press(CONTINUE);
    await hasSent(table, 'gateShotTargetsAppear');
    await press('Targets/Target_1');
    await hasSent(table, 'gateShotContinueViewAction');
    await press('ResultContent/ButtonContinue');
    await expectPlayGoesOn(table);
  });

  it('leads into a gate shot that it has earned before its last stage', async () => {
    const table = await startPass();
    // The shot is earned in the first answer, which is not the last, and the second answer does
    // not mention it. The game has to remember it across the stage.
    for (const data of [
      { gateShot: {}, finished: false, currentStage: 1, nextStageOptions: 3 },
      { finished: true, currentStage: 2 },
    ]) {
      // Set anew before each pick, so that each stage gets its own answer.
      table.backend.faults.answerRaw(PATH, JSON.stringify({ service: { code: 0 }, data }));
      await pass();
    }
    await press(CONTINUE);
    await hasSent(table, 'gateShotTargetsAppear');
  });

  it('ends at a stage without team-mates, after an answer without options', async () => {
    const table = await startPass();
    // The answer says that the pass is not finished, yet no second pick is made below: play has to
    // go on without one.
    const data = { targetId: 0, options: [null], finished: false, currentStage: 1, nextStageOptions: 6 };
    table.backend.faults.answerRaw(PATH, JSON.stringify({ service: { code: 0 }, data }));
    await pass();
    await expectPlayGoesOn(table);
  });

  // Makes the pick itself, so a test that uses it must not have used up the current offer.
  const afterPick = (name: string) => async (table: Table) => {
    await pass();
    await hasSent(table, name);
  };
  // The moments up to the run-out lie in the first stage, which 'arrives'. The wait for Continue
  // needs two picks, since it is the second outcome, 'misses', that ends the pass; afterPick makes
  // the second one.
  const WAITS: Record<string, (table: Table) => Promise<unknown>> = {
    'the run-in': () => until(() => shown('PassMinigame')),
    'the pick': () => until(() => offered().length > 0),
    'the kick': afterPick(PassMinigameNotifications.PLAY_STRIKE),
    'the flight of the rewards': afterPick(PassMinigameNotifications.PREPARE_REWARD_UI),
    'the run-out': afterPick(PassMinigameNotifications.PLAY_DISAPPEARANCE),
    'the wait for Continue': async (table) => {
      await pass();
      await afterPick(PassMinigameNotifications.SHOW_CONTINUE_BUTTON)(table);
    },
  };

  describe.each(Object.entries(mishaps))('met by %s', (_, mishap) => {
    it.each(Object.entries(WAITS))('during %s leaves the game sound', async (_, reach) => {
      const table = await startPass('arrives', 'misses');
      await reach(table);
      await mishap(table);
      // The last of these taps falls into the window's fade.
      await tapThrough(SCENARIO, () => shown(CONTINUE) ?? pin(offered()[0]));
      await expectPlayGoesOn(table);
    });
  });

  it('does not open when time runs out while it loads', async () => {
    const table = await startPass();
    const stop = facade.spy(({ name }) => {
      if (name !== PassMinigameNotifications.START_SCENARIO) return;
      // The microtask runs once the code now sending the notification has finished, so the
      // scenario starts normally and finds the game stopped right afterwards.
      queueMicrotask(() => Object.assign(facade.retrieveProxy(GameProxy), { gameStopped: true }));
    });
    await hasSent(table, PassMinigameNotifications.START_SCENARIO);
    stop();
    await comeToRest();
    // The start has been sent, so a missing CREATE_VIEW means that the scenario gave up between
    // the two.
    expect(table.recorder.names).not.toContain(PassMinigameNotifications.CREATE_VIEW);
    expectNothingLeft();
  });

  it('is paid, without a show, when its answer comes after time is over', async () => {
    const table = await startPass('arrives');
    const answer = table.backend.faults.answerLate(PATH);
    // Returns although the answer is held back, because it waits for the offer to vanish and not
    // for the back-end.
    await pass();
    await mishaps.timeOver(table);
    await until(() => !facade.retrieveProxy(GameProxy).gameStopped);
    // The unanswered request must not block the next segment with the overlay.
    expect(shown('LoadingOverlay')).toBeUndefined();
    answer();
    await hasSent(table, PassMinigameNotifications.HANDLE_PASS_RESPONSE);
    await expectPlayGoesOn(table);
  });

  it('waits after a failed answer until the player reconnects', async () => {
    const table = await startPass();
    table.backend.faults.fail(PATH, -1);
    await pass();
    await reconnect();
    await expectPlayGoesOn(table);
  });

  it('gives the outcome that a tutorial scripts to whoever is tapped', async () => {
    const table = await startPass();
    await until(() => offered().length > 0);
    // The distances differ, +1, +2, +3 and so on, so that each label tells which option it came
    // from.
    const options = offered().map((_, index) => ({
      fail: false,
      gateShot: false,
      reward: [{ type: GoodsType.DISTANCE, value: index + 1 }],
    }));
    const tutorial = facade.retrieveProxy(TutorialProxy);
    tutorial.setTutorialActive(true);
    const stage = { nextStageOptions: null, currentStage: 1, gateShot: null, levelUpInfo: null };
    // Has to be set before the pick. targetId 2 points to the option worth 3, whichever place is
    // tapped.
    tutorial.setPassResult({ ...stage, fail: false, finished: true, targetId: 2, options });
    const before = facade.retrieveProxy(ContestProxy).getMyScore();
    const targets = await pass();
    await until(() => shown(CONTINUE));
    const labels = targets.slice(0, 3).map((index) => textAt(`Target_${index}/RewardLayout/Distance/Label`));
    // The tapped place gets option 2 with its +3m, and the others take the remaining options in
    // order, +1m and then +2m.
    expect(labels).toEqual(['+3m', '+1m', '+2m']);
    // The score rises by the scripted 3 although no request was sent: in the tutorial the result
    // comes from the proxy alone.
    expect([facade.retrieveProxy(ContestProxy).getMyScore() - before, picksOf(table)]).toEqual([3, []]);
    await press(CONTINUE);
    await playFor(100);
    expect(table.recorder.bodiesOf('continueScenarioByName')).toContain(ScenarioNames.TUTORIAL_PASS_SCENARIO);
  });
});
