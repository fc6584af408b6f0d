/*
 * Plays gate shots through the whole game against a test back-end, from the turn that starts them
 * until play goes on. The back-end is told the outcome first, then a target is tapped once the
 * targets have appeared, and the models, gloves, sounds, requests and notifications show what came
 * of it. Further tests delay, fail or replace the answer, interrupt the scenario at several
 * moments, or let a tutorial script the result. Several of them also check that the prefabs are
 * let go at the end.
 */
import { describe, expect, it } from 'vitest';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import { TutorialAnnotationVO } from '#game/model/tutorial/vo/TutorialAnnotationVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import type { GateShotOutcome } from '#server/world/Script';
import { bodiesTo, playFor, until } from '#test/support/backend';
import { listenToSounds, tap } from '#test/support/engine';
import {
  expectPlayGoesOn,
  hasSent,
  isRunning,
  mishaps,
  playUntilAction,
  reconnect,
  shownGloves,
  type Table,
  tapThrough,
} from '#test/support/minigame';
import { press, requireShown, shown, textAt } from '#test/support/road';

const SCENARIO = ScenarioNames.GATE_SHOT_SCENARIO;
const PATH = '/gateShot';
const CONTINUE = 'ResultContent/ButtonContinue';

const startShot = (outcome: GateShotOutcome = 'goal') =>
  playUntilAction('GGG', ({ switches }) => switches.nextGateShots(outcome));
const target = (index: number) => `Targets/Target_${index}`;
/**
 * Gives the bodies of all shots sent so far, so an exact comparison also shows that none was sent
 * twice.
 */
const shotsOf = ({ backend }: Table) => bodiesTo(backend, PATH);

/**
 * Expects no references to either prefab. One that the engine no longer holds counts as 0 as well.
 */
function expectPrefabsReleased(): void {
  const prefabs = [AssetsNames.GATE_SHOT_UI, AssetsNames.GATE_SHOT_VIEW];
  expect(prefabs.map((path) => engine.assets.get(path)?.refCount ?? 0)).toEqual([0, 0]);
}

async function shoot(table: Table, index: number): Promise<void> {
  // Being visible is not enough: a tap on a target before this notification is ignored, so the
  // helper waits for it.
  await hasSent(table, GateShotNotifications.TARGETS_APPEAR);
  tap(requireShown(target(index)));
}

/** The clip that a model plays, with a minus if it is mirrored. */
function moveOf(model: string): string {
  const node = requireShown(`GateShotMinigame/${model}`);
  // A clip played on a node with a negative scaleX comes out as "-simpleGoalSide", so one string
  // tells both the move and its direction.
  return `${node.scaleX < 0 ? '-' : ''}${node.requireComponent(SkeletalAnimation).currentState?.name}`;
}

describe('a gate shot', () => {
  // The columns are the outcome, the target, the ball's move, the keeper's move and the targets
  // that show gloves. For a save the glove is on the target that was hit, otherwise on another
  // one. For the middle target with points the keeper may dive to either side, hence the optional
  // minus.
  it.each([
    ['goal', 0, '-simpleGoalSide', /^simpleDeflectionSide1/, [1]],
    ['points', 1, 'simpleGoalCenter', /^-?simpleDeflectionSide1/, [2]],
    ['points', 2, 'simpleGoalSide', /^-simpleDeflectionSide1/, [0]],
    ['saved', 0, '-simpleDeflectionSide', /^-simpleDeflectionSide1/, [0]],
    ['saved', 1, 'simpleDeflectionCenter', /^simpleDeflectionCenter/, [1]],
  ] as const)('is played to its end and paid: %s at target %i', async (outcome, index, ball, keeper, gloves) => {
    const table = await startShot(outcome);
    const sounds = listenToSounds();
    await shoot(table, index);
    // A second tap goes to the next target, for instance (2 + 1) % 3 = 0 after target 2. It must
    // not count, and the single request checked below carries the first index.
    tap(requireShown(target((index + 1) % 3)));
    await until(() => shownGloves().length > 0);
    // The gloves mark the moment of the strike, and the short wait lets both models get into their
    // clips before these are read.
    await playFor(100);
    expect([moveOf('Ball'), moveOf('Goalkeeper'), shownGloves()]).toEqual([
      ball,
      expect.stringMatching(keeper),
      gloves,
    ]);
    await hasSent(table, GateShotNotifications.CONTINUE_VIEW_ACTION);
    expect(textAt('ResultContent/Label')).toBe(outcome === 'saved' ? 'SAVED!' : 'GOAL!');
    tap(requireShown(CONTINUE));
    const reaction = outcome === 'saved' ? 'MinigameStadiumFail' : 'MinigameStadiumSuccess';
    expect(sounds()).toEqual(
      expect.arrayContaining(['GateShotStartWhistle', expect.stringMatching(/^PlayerKick/), reaction]),
    );
    await expectPlayGoesOn(table);
    expect(shotsOf(table)).toEqual([{ targetId: index }]);
    expectPrefabsReleased();
  });

  it('takes no tap before the targets show, and none on Continue before the rewards have landed', async () => {
    const table = await startShot();
    await until(() => shown(target(0)));
    // The target is on screen but not yet open for taps, so this one must be lost. The request
    // below names target 2 alone.
    tap(requireShown(target(0)));
    await shoot(table, 2);
    await hasSent(table, GateShotNotifications.SHOW_REWARD_ICONS);
    // The rewards are still in flight, so this tap must not end the scenario. Three seconds later
    // it has to be running still.
    tap(requireShown(CONTINUE));
    await playFor(3000);
    expect([shotsOf(table), isRunning(SCENARIO)]).toEqual([[{ targetId: 2 }], true]);
  });

  it.each([
    ['no reward', undefined],
    ['a last reward of nothing', [{ type: 3, value: 0 }]],
  ])('can be left after an answer with %s', async (_, reward) => {
    const table = await startShot();
    const data = { success: false, opponentShields: [1], reward };
    // The answer is written by hand to give shapes that the outcomes above don't cover.
    // JSON.stringify drops a field that is undefined, so in the first case the reward is missing
    // altogether.
    table.backend.faults.answerRaw(PATH, JSON.stringify({ service: { code: 0 }, data }));
    await shoot(table, 1);
    await hasSent(table, GateShotNotifications.CONTINUE_VIEW_ACTION);
    await press(CONTINUE);
    await expectPlayGoesOn(table);
  });

  // Returns a function that shoots and then waits for the named notification, in the form that
  // WAITS needs.
  const afterShot = (name: string) => async (table: Table) => {
    await shoot(table, 0);
    await hasSent(table, name);
  };
  const WAITS: Record<string, (table: Table) => Promise<unknown>> = {
    'the intro': () => until(() => shown('GateShotMinigame')),
    'the aim': (table) => hasSent(table, GateShotNotifications.TARGETS_APPEAR),
    'the strike': afterShot(GateShotNotifications.PLAY_3D_STRIKE),
    'the flight of the rewards': afterShot(GateShotNotifications.SHOW_REWARD_ICONS),
    'the wait for Continue': afterShot(GateShotNotifications.CONTINUE_VIEW_ACTION),
  };

  // Crosses every mishap with every moment of WAITS, before the shot as well as after it.
  describe.each(Object.entries(mishaps))('met by %s', (_, mishap) => {
    it.each(Object.entries(WAITS))('during %s leaves the game sound', async (_, reach) => {
      const table = await startShot();
      await reach(table);
      await mishap(table);
      // Continue is tried first, so that a target that may still be on screen is not tapped in its
      // place. Before the shot there is no Continue, and target 0 is tapped.
      await tapThrough(SCENARIO, () => shown(CONTINUE) ?? shown(target(0)));
      await expectPlayGoesOn(table);
    });
  });

  it("takes its one tap under another flow's block, and so can be played to its end", async () => {
    const table = await startShot();
    // The block is set before the shot and lifted by the same id after it, so the tap on the
    // target happens while another flow holds the inputs.
    facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO('other'));
    await shoot(table, 0);
    facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, 'other');
    await hasSent(table, GateShotNotifications.CONTINUE_VIEW_ACTION);
    await press(CONTINUE);
    await expectPlayGoesOn(table);
  });

  it('is paid once when its answer crosses a return from the background', async () => {
    const table = await startShot();
    const answer = table.backend.faults.answerLate(PATH);
    await shoot(table, 0);
    // The request has to be on its way before the game resumes, otherwise the answer would not
    // cross the return. It is held back until answer() is called.
    await until(() => shotsOf(table).length > 0);
    facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    await playFor(500);
    answer();
    await hasSent(table, GateShotNotifications.CONTINUE_VIEW_ACTION);
    await press(CONTINUE);
    await expectPlayGoesOn(table);
  });

  it('lets go of prefabs that arrive after it has been ended', async () => {
    const table = await startShot();
    const stop = facade.spy(({ name }) => {
      if (name !== GateShotNotifications.START_SCENARIO) return;
      // The end is put off by a microtask, so that the start is handled first and the loading may
      // begin. Ending the game inside the spy would come in the middle of that handling.
      queueMicrotask(() => facade.sendNotification(GateShotNotifications.TERMINATE_GAME));
    });
    await hasSent(table, GateShotNotifications.TERMINATE_GAME);
    // The spy would end any later gate shot too, so it is removed before play goes on.
    stop();
    await expectPlayGoesOn(table);
    // The view must never be created once the game has ended, even though its prefabs arrive
    // afterwards. They have to be released all the same.
    expect(table.recorder.names).not.toContain(GateShotNotifications.CREATE_VIEW);
    expectPrefabsReleased();
  });

  it('is paid when its answer comes after time is over', async () => {
    const table = await startShot('points');
    const answer = table.backend.faults.answerLate(PATH);
    await shoot(table, 0);
    await until(() => shotsOf(table).length > 0);
    // Time runs out while the answer is still held back. It is let through only then and has to be
    // handled nevertheless.
    await mishaps.timeOver(table);
    answer();
    await hasSent(table, GateShotNotifications.HANDLE_RESPONSE);
    await expectPlayGoesOn(table);
    expectPrefabsReleased();
  });

  it('waits after a failed answer until the player reconnects', async () => {
    const table = await startShot();
    table.backend.faults.fail(PATH, -1);
    await shoot(table, 0);
    await reconnect();
    await expectPlayGoesOn(table);
  });

  // The columns are success, the number of shields and the targets with gloves after a shot at
  // target 1. A goal past three shields shows gloves at 0 and 2 but not at the target hit. A miss
  // with one shield shows the glove at target 1, although the scripted shield is 0. Without
  // shields there are none.
  it.each([
    [true, 3, [0, 2]],
    [false, 1, [1]],
    [false, 0, []],
  ])('follows a tutorial that scripts goal: %s with %i shields', async (success, shields, gloves) => {
    const table = await startShot();
    await hasSent(table, GateShotNotifications.TARGETS_APPEAR);
    // The result has to be in place before the shot, because it takes the place of the back-end's
    // answer.
    const tutorial = facade.retrieveProxy(TutorialProxy);
    tutorial.setTutorialActive(true);
    tutorial.setGateShotResult({
      success,
      opponentShields: [0, 1, 2].slice(0, shields),
      reward: [],
      levelUpInfo: null,
    });
    tutorial.setDelayedAnnotations(Object.assign(new TutorialAnnotationVO(), { id: 'goal', waitClick: true }));
    await shoot(table, 1);
    await hasSent(table, TutorialNotifications.SHOW_ANNOTATION);
    // With a scripted result no request may go out, and the annotation stands where Continue would
    // otherwise be offered.
    expect([shownGloves(), shown(CONTINUE), shotsOf(table)]).toEqual([gloves, undefined, []]);
    const [{ notification = '' }] = table.recorder.bodiesOf<ShowTutorialAnnotationVO>(
      TutorialNotifications.SHOW_ANNOTATION,
    );
    // The annotation names the notification that answers it. Sending that one stands for the
    // player's click and lets the scenario end without Continue.
    facade.sendNotification<string>(notification);
    await until(() => !isRunning(SCENARIO), 1000);
  });
});
