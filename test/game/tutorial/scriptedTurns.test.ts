import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { TutorialActionJson, TutorialPassJson } from '#game/model/network/wire/tutorial';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { enterMatch, go, hint, lesson, pass, say, shot, steps } from '#server/world/tutorial/storyboard';
import { playFor, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { isRunning, shownGloves, type Table } from '#test/support/minigame';
import { press, requireShown, shown, textAt } from '#test/support/road';
import { currentBubble, enterTutorial, playTutorial } from '#test/support/tutorial';

const { DISTANCE, EXPERIENCE, GOAL_POINTS, SHIELD, STAMINA } = GoodsType;
const { TOP } = TutorialAnnotationPosition;
const { GO_REWARD_SCENARIO, GATE_SHOT_SCENARIO, TUTORIAL_GO_SCENARIO } = ScenarioNames;

const START = 20;
const POINTS_PER_GOAL = 10;
const SHOT_CONTINUE = 'ResultContent/ButtonContinue';
const PASS_CONTINUE = 'PassMinigameWindow/ButtonContinue';
/** Longer than any turn takes by itself. */
const LONG = 8000;

const goods = (type: GoodsType, value: number): GoodsJson => ({ type, value });
const paying = (turn: TutorialActionJson, ...reward: GoodsJson[]) => ({ ...turn, reward });
const stage = (passMinigame: TutorialPassJson, ...annotations: ReturnType<typeof hint>[]) => ({
  ...pass(0, 0, ...annotations),
  passMinigame,
});
const metres = (...values: number[]) => values.map((value) => ({ reward: [goods(DISTANCE, value)] }));

const contests = () => facade.retrieveProxy(ContestProxy);
const counters = () => [STAMINA, EXPERIENCE, SHIELD].map((type) => counter(type));
const counter = (type: GoodsType) => facade.retrieveMediator(ScoreMediator)?.getValue(type) ?? Number.NaN;
const bubble = () => currentBubble()?.annotationId;
const mates = () => [0, 1, 2, 3, 4].filter((index) => shown(`Target/Target_${index}/Target`));
const awaitsGo = () => isRunning(TUTORIAL_GO_SCENARIO) && !isRunning(GO_REWARD_SCENARIO);

/** A newcomer in a training match of these steps. Two more turns follow them, so that the module never ends. */
async function train(...script: TutorialActionJson[][]): Promise<Table> {
  const table = await enterTutorial(([module]) => [
    {
      ...module,
      match: module.match.map(
        (match) => match && { ...match, startPosition: START, goalPointsL: { current: 0, max: POINTS_PER_GOAL } },
      ),
      steps: steps([enterMatch(hint('enterMatch1st', TOP))], ...script, [go('CCL')], [go('CCL')]),
    },
  ]);
  await playTutorial(() => shown('GoButton/Button'));
  await playFor(1000);
  table.recorder.clear();
  return table;
}

async function tapGo(): Promise<void> {
  await until(awaitsGo);
  tap(requireShown('GoButton/Button'));
  expect(isRunning(GO_REWARD_SCENARIO)).toBe(true);
}

async function nextSent({ recorder }: Table, name: string): Promise<void> {
  const before = recorder.bodiesOf(name).length;
  await until(() => recorder.bodiesOf(name).length > before);
}

async function shoot(table: Table, target: number): Promise<void> {
  await nextSent(table, GateShotNotifications.TARGETS_APPEAR);
  tap(requireShown(`Targets/Target_${target}`));
  await nextSent(table, GateShotNotifications.CONTINUE_VIEW_ACTION);
}

/** Returns the team-mates that were on offer. */
async function passTo(table: Table, nth: number): Promise<number[]> {
  await nextSent(table, PassMinigameNotifications.TARGETS_APPEARED);
  const offered = mates();
  tap(requireShown(`Target_${offered[nth]}/Target`));
  await nextSent(table, PassMinigameNotifications.PREPARE_REWARD_UI);
  return offered;
}

/** The bubble stays for as long as nobody taps it. */
async function read(id: string): Promise<void> {
  await until(() => bubble() === id);
  await playFor(LONG);
  expect([bubble(), awaitsGo()]).toEqual([id, false]);
  tap(requireShown('Content/TutorialAnnotation'));
  await until(() => bubble() !== id, 100);
}

/** The next turn can be played, nothing is left of a minigame, and the server was never asked. */
async function expectTrainingGoesOn({ backend }: Table): Promise<void> {
  await tapGo();
  await until(awaitsGo);
  expect(shown('UIWindowContainer')?.children.map(({ name }) => name)).toEqual([]);
  expect(shown('GateShotMinigame') ?? shown('PassMinigame')).toBeUndefined();
  expect(backend.requests.filter(({ path }) => /^\/(go|gateShot|passMinigame)$/.test(path))).toEqual([]);
}

describe('a scripted turn', () => {
  it('costs its energy, and pays what the module says', async () => {
    const reward = [goods(DISTANCE, 30), goods(EXPERIENCE, 20), goods(SHIELD, 1), goods(STAMINA, 3)];
    const table = await train([paying(go('LCL'), ...reward)]);
    const [energy, experience, shields] = counters();
    await tapGo();
    tap(requireShown('GoButton/Button'));
    expect(counters()).toEqual([energy - 1, experience, shields]);
    await until(awaitsGo);
    await playFor(2000);
    expect(counters()).toEqual([energy + 2, experience + 20, shields + 1]);
    expect([balanceOf(STAMINA), balanceOf(EXPERIENCE)]).toEqual([energy + 2, experience + 20]);
    expect(table.recorder.bodiesOf('distanceProgressBarSetValue').at(-1)).toBe(START + 30);
    await expectTrainingGoesOn(table);
  });

  it('never carries the player beyond the pitch', async () => {
    await train([paying(go('LLL'), goods(DISTANCE, 1e6))]);
    await tapGo();
    expect(contests().getMyScore()).toBe(facade.retrieveProxy(PitchProxy).pitchLength);
  });

  it('starts the refill when the energy falls below its maximum, and leaves a running one alone', async () => {
    await train([go('LLL')]);
    const stamina = facade.retrieveProxy(StaminaProxy);
    facade.retrieveProxy(ScoreProxy).setGoodsBalance(STAMINA, stamina.maxStamina);
    stamina.updateTimer();
    await tapGo();
    expect(stamina.remainingTime).toBe(stamina.timeDefaultValue);
    await tapGo();
    expect(stamina.remainingTime).toBeLessThan(stamina.timeDefaultValue);
  });

  it('answers no other control, and points at GO when the player hesitates', async () => {
    const { recorder } = await train([go('LLL')]);
    for (const control of ['BackButtonContainer', 'EmojiContent/OpenButton', 'GoButton/Multiplier'])
      tap(requireShown(control));
    await until(() => facade.hasMediator(MediatorNames.TUTORIAL_HAND), 3000);
    await tapGo();
    expect(facade.hasMediator(MediatorNames.TUTORIAL_HAND)).toBe(false);
    tap(requireShown('BackButtonContainer'));
    await until(awaitsGo);
    const unwanted = ['gameSceneDisablegameContent', 'lowerUIEmojiOpen', 'lowerUISelectMultiplier'];
    expect(recorder.names.filter((name) => unwanted.includes(name))).toEqual([]);
  });

  it('is held by an annotation that waits, and leaves any other standing until the next tap on GO', async () => {
    const table = await train([go('LLL', lesson('1', TOP))], [go('LLL', hint('2', TOP))]);
    await tapGo();
    await read('1');
    await tapGo();
    await until(awaitsGo);
    expect(bubble()).toBe('2');
    await expectTrainingGoesOn(table);
  });

  it.each([
    ['a gate shot', go('GGG')],
    ['a pass', go('KKK')],
    ['a plain action', { ...go('LLL'), go: { combination: 'LLL', action: SlotActionType.PUSH_FORWARD } }],
  ])('ends by itself when it deals %s that the module does not play', async (_, turn) => {
    const table = await train([turn]);
    await tapGo();
    await expectTrainingGoesOn(table);
  });
});

describe('a scripted gate shot', () => {
  it.each([
    { saved: false, shields: 0, shown: [[]] },
    { saved: false, shields: 2, shown: [[0, 2]] },
    { saved: false, shields: 3, shown: [[0, 2]] },
    { saved: true, shields: 1, shown: [[1]] },
    {
      saved: true,
      shields: 2,
      shown: [
        [0, 1],
        [1, 2],
      ],
    },
  ])('at the middle, saved: $saved, with $shields shields', async ({ saved, shields, shown: allowed }) => {
    const reward = [goods(GOAL_POINTS, 4), goods(EXPERIENCE, 5)];
    const table = await train([go('GGG'), shot({ gloves: shields, saved, reward })]);
    await tapGo();
    await until(() => shown('PlayerInfoGroup/NameLabel'));
    expect(`trainee${textAt('PlayerInfoGroup/NameLabel')}`.toLowerCase()).toBe(
      contests().currentOpponentUserId?.toLowerCase(),
    );
    await shoot(table, 1);
    expect(allowed).toContainEqual(shownGloves());
    expect(textAt('ResultContent/Label')).toBe(saved ? 'SAVED!' : 'GOAL!');
    await press(SHOT_CONTINUE);
    await until(awaitsGo);
    expect([counter(EXPERIENCE), contests().getMyScore()]).toEqual([5, START]);
    const score = contests().getCurrentContestSegment()?.createTeamScore(true);
    expect(score).toMatchObject({ goalPointsCurrent: saved ? 0 : 4, goals: 0 });
    await expectTrainingGoesOn(table);
  });

  it('shows no reward on the cards that deal it, whose energy and distance count all the same', async () => {
    const reward = [goods(STAMINA, 3), goods(DISTANCE, 7), goods(EXPERIENCE, 9)];
    const table = await train([paying(go('GGG'), ...reward), shot({ gloves: 0 })]);
    const energy = balanceOf(STAMINA);
    await tapGo();
    await until(() => isRunning(GATE_SHOT_SCENARIO));
    expect([balanceOf(STAMINA), contests().getMyScore(), balanceOf(EXPERIENCE)]).toEqual([energy + 2, START + 7, 0]);
    expect(table.recorder.names).not.toContain('lowerUIDisplayReward');
    expect(facade.retrieveProxy(GameProxy).lastGameAction).toBe(SlotActionType.GATE_SHOT_MINIGAME);
  });

  it('scores when it fills the bar, twice in a match, and sends the player back to his own end', async () => {
    const goal = [go('GGG'), shot({ gloves: 1, reward: [goods(GOAL_POINTS, POINTS_PER_GOAL)], kickOff: true })];
    const table = await train(goal, goal);
    for (const goals of [1, 2]) {
      await tapGo();
      await shoot(table, 0);
      await press(SHOT_CONTINUE);
      await nextSent(table, UpperUINotifications.SET_SCORE_DATA);
      expect(table.recorder.bodiesOf(UpperUINotifications.SET_SCORE_DATA).at(-1)).toMatchObject({ left: { goals } });
    }
    expect(contests().getCurrentContestSegment()?.goalsL).toMatchObject([
      { minute: 0, distance: START },
      { minute: 0, distance: 0 },
    ]);
    await expectTrainingGoesOn(table);
  });

  it('shows annotations that wait before the shot, with the targets and in place of Continue', async () => {
    const table = await train(
      [go('GGG', lesson('1', TOP))],
      [say(lesson('2', TOP))],
      [shot({ gloves: 1 }, lesson('3', TOP), lesson('4', TOP))],
    );
    await tapGo();
    for (const id of ['1', '2', '3']) await read(id);
    await playFor(500);
    tap(requireShown('Targets/Target_0'));
    await until(() => bubble() === '4');
    expect(shown(SHOT_CONTINUE)).toBeUndefined();
    await read('4');
    await expectTrainingGoesOn(table);
  });

  it.each([
    ['that does not wait', hint('1', TOP)],
    ['that waits but lets taps through', { ...lesson('1', TOP), viewType: TutorialAnnotationViewType.HOVER }],
  ])('is taken past an annotation %s, and past a closing one by Continue', async (_, first) => {
    const table = await train([go('GGG'), shot({ gloves: 1 }, first, hint('2', TOP))]);
    await tapGo();
    await shoot(table, 2);
    expect(table.recorder.bodiesOf(TutorialNotifications.SHOW_ANNOTATION)).toMatchObject([
      { annotationId: '1' },
      { annotationId: '2' },
    ]);
    await press(SHOT_CONTINUE);
    await until(awaitsGo);
    expect(bubble()).toBeUndefined();
    await expectTrainingGoesOn(table);
  });

  it('is played to its end after a turn that has not dealt it', async () => {
    const table = await train([go('LLL'), shot({ gloves: 1 })]);
    await tapGo();
    await shoot(table, 0);
    expect(isRunning(TUTORIAL_GO_SCENARIO)).toBe(false);
    await press(SHOT_CONTINUE);
    await expectTrainingGoesOn(table);
  });
});

it.each([
  ['gate shot', [go('GGG'), shot({ gloves: 0 }, hint('1', TOP))], 3000, 'Targets/Target_0'],
  ['pass', [go('KKK'), pass(0, 2, hint('1', TOP))], 4000, 'Target_0/Target'],
])('a hand points at the targets of a scripted %s until one is tapped', async (_, actions, patience, target) => {
  await train(actions);
  await tapGo();
  await until(() => !isRunning(TUTORIAL_GO_SCENARIO));
  await playFor(patience - 100);
  expect(shown('TutorialHand')).toBeUndefined();
  await until(() => shown('TutorialHand'), 200);
  tap(requireShown(target));
  expect([facade.hasMediator(MediatorNames.TUTORIAL_HAND), bubble()]).toEqual([false, undefined]);
});

describe('a scripted pass', () => {
  const earnsShot = stage({ targets: [{ fail: true }, { gateShot: true }], selected: 1, finished: true });

  it('gives each stage its outcome whoever is tapped, and a second pass starts afresh', async () => {
    const table = await train(
      [go('KKK'), stage({ targets: metres(1, 2, 3), selected: 1, finished: false }, hint('1', TOP))],
      [stage({ targets: metres(4, 5, 6, 7, 8), selected: 0, finished: true }, lesson('2', TOP))],
      [go('KKK'), stage({ targets: [{ fail: true }, ...metres(9)], selected: 0, finished: true })],
    );
    await tapGo();
    const offered = await passTo(table, 2);
    const revealed = offered.map((index) => textAt(`Target_${index}/RewardLayout/Distance/Label`));
    expect([revealed, bubble()]).toEqual([['+1m', '+3m', '+2m'], undefined]);
    await read('2');
    await playFor(500);
    tap(requireShown('Target_3/Target'));
    await press(PASS_CONTINUE);
    await tapGo();
    expect(table.recorder.bodiesOf('distanceProgressBarSetValue').at(-1)).toBe(START + 2 + 4);

    const [, picked] = await passTo(table, 1);
    expect(textAt(`Target_${picked}/RewardLayout/Description`)).toBe('MISS!');
    await press(PASS_CONTINUE);
    expect(table.recorder.bodiesOf(PassMinigameNotifications.PLAY_APPEARANCE)).toEqual([
      { playerCount: 3, currentStage: 0 },
      { playerCount: 5, currentStage: 1 },
      { playerCount: 2, currentStage: 0 },
    ]);
    await expectTrainingGoesOn(table);
  });

  it('leads into the gate shot that it has earned, which ends the turn', async () => {
    const table = await train([go('KKK'), earnsShot, shot({ gloves: 1 })]);
    await tapGo();
    await passTo(table, 0);
    await press(PASS_CONTINUE);
    await shoot(table, 0);
    expect([isRunning(GO_REWARD_SCENARIO), textAt('ResultContent/Label')]).toEqual([true, 'GOAL!']);
    await press(SHOT_CONTINUE);
    await expectTrainingGoesOn(table);
  });

  it('ends the turn itself when the module lacks that gate shot', async () => {
    const table = await train([go('KKK'), earnsShot]);
    await tapGo();
    await passTo(table, 0);
    await press(PASS_CONTINUE);
    await expectTrainingGoesOn(table);
  });
});
