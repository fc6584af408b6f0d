/*
 * Follows a level-up from the server's data to the paid rewards and the flow that waits for them.
 * `levelUp` only hands in the data; `levelCheckLevelUp` then opens the window, or lets the named
 * flow continue if there is nothing to show. Until OK is tapped, rewards are held back from the
 * visible balance, and the flow is resumed after the window has closed. The setup assembles a new
 * game for each test and shares its recorder and window layer.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import type { FlyingGoodsIconVO } from '#game/model/flyingIcon/vo/FlyingGoodsIconVO';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { play, tap } from '#test/support/engine';
import { assembleGame, balanceOf } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

const { GOLD, STAMINA, SKILL_POINT, SHIELD, GOAL_POINTS, EXPERIENCE } = GoodsType;

let recorder: NotificationRecorder;
let layer: Node;

/**
 * Reward keys become strings in `Object.entries`, so they are turned back into numbers for the
 * type.
 */
function levelUp(level: number, rewards: Partial<Record<GoodsType, number>>): void {
  facade.sendNotification('levelUpHandleData', {
    level,
    levelStartXp: 100,
    nextLevelXp: 300,
    levelBonus: [],
    staminaData: { maxStamina: 100, nextStamina: 5, staminaRegenerationTime: 60_000, staminaTimer: 60_000 },
    rewards: Object.entries(rewards).map(([type, value]) => ({ type: Number(type), value })),
  } satisfies LevelUpResponseVO);
}

async function openWindow(): Promise<Node> {
  facade.sendNotification('levelCheckLevelUp', 'waitingFlow');
  // The window must have been loaded and opened before its body can be looked up.
  await play(600);
  return layer.require('LevelUpWindow/Body');
}

/**
 * Inactive groups are skipped, so a reward without a visible group does not appear, and the others
 * read like "Gold +50".
 */
const listed = (body: Node) =>
  body
    .require('Layout/RewardsLayout')
    .children.filter(({ active }) => active)
    .map((group) => `${group.name} ${group.requireComponent(Label, 'Layout/Label').string}`);

beforeEach(async () => {
  ({ recorder } = assembleGame());
  layer = (await enterEmptyScene()).require('Canvas/UIWindowContainer');
  // No gold is set, so its balance starts at 0. Energy starts at 70 and experience at 130, the
  // figures behind the sums below.
  facade.retrieveProxy(ScoreProxy).setData([
    { type: STAMINA, value: 70 },
    { type: EXPERIENCE, value: 130 },
  ]);
});

it('lets the waiting flow go on at once without a level-up', () => {
  // Null stands for an answer without a level-up, after which the check continues the flow with no
  // time passing.
  facade.sendNotification('levelUpHandleData', null);
  facade.sendNotification('levelCheckLevelUp', 'waitingFlow');
  expect(recorder.bodiesOf('continueScenarioByName')).toEqual(['waitingFlow']);
});

it('shows the rewards, pays them once on OK, and hands back to the waiting flow', async () => {
  levelUp(2, { [GOLD]: 50, [STAMINA]: 20, [SKILL_POINT]: 1, [SHIELD]: 1, [GOAL_POINTS]: 5 });
  expect(recorder.bodiesOf('monitoringReportFunnelEvent')).toEqual(['secondLevelAchieved']);
  const body = await openWindow();
  expect(body.requireComponent(Label, 'LevelLabel').string).toBe('LEVEL 2');
  expect(listed(body)).toEqual(['Gold +50', 'Energy +20']);
  // While the window is open, the gold is still unpaid and input is blocked.
  expect([balanceOf(GOLD), isAllowed()]).toEqual([0, false]);

  tap(body.require('Layout/OkButton'));
  // A second tap on OK must not pay again.
  tap(body.require('Layout/OkButton'));
  // Energy ends at 70 and not at 90, because the balance already counts the reward of 20. Shields
  // have no score balance and are read from the player below.
  expect([GOLD, STAMINA, SKILL_POINT, GOAL_POINTS, SHIELD].map(balanceOf)).toEqual([50, 70, 1, 5, 0]);
  expect(facade.retrieveProxy(PlayerProxy).shields).toBe(1);
  const [bar] = recorder.bodiesOf<ScoreViewVO>('updateScoreMediator');
  // The counters start from the amounts before the reward: gold at 0, energy at 70 - 20 = 50.
  expect(bar.counters.map(({ fullValue }) => fullValue)).toEqual([0, 50]);
  // Experience is counted from the start of the level: 130 - 100 = 30.
  expect(recorder.bodiesOf('scoreUpdateCounter')).toEqual([{ type: EXPERIENCE, value: 30 }]);
  const flights = recorder.bodiesOf<CreateFlyingIconVO<FlyingGoodsIconVO>>('flyingIconShow');
  // Skill points and goal points are paid without a flying icon.
  expect(flights.map(({ payload }) => payload.type)).toEqual([GOLD, STAMINA, SHIELD]);

  await play(2000);
  // The tutorial gets its turn before the waiting flow, so the order of these two matters.
  expect(recorder.bodiesOf('continueScenarioByName').slice(-2)).toEqual(['tutorialScenario', 'waitingFlow']);
  // The confetti hangs beside the window layer, not in it, and so can outlast the window.
  const confetti = () => layer.parent?.find('LevelUpParticles');
  expect([isAllowed(), layer.children, confetti()?.activeInHierarchy]).toEqual([true, [], true]);
  await play(6000);
  // After the confetti has gone, its asset must have no references left.
  expect([confetti(), engine.assets.get(AssetsNames.LEVEL_UP_PARTICLES)?.refCount]).toEqual([undefined, 0]);
});

it('counts from the energy of the moment, which may have refilled behind the window', async () => {
  levelUp(2, { [STAMINA]: 20 });
  const body = await openWindow();
  facade.retrieveProxy(ScoreProxy).addGoods(STAMINA, 5);
  tap(body.require('Layout/OkButton'));
  // The refill during the window counts: 70 + 5 - 20 = 55, where a start remembered from the
  // opening would give 50.
  expect(recorder.bodiesOf<ScoreViewVO>('updateScoreMediator')[0].get(STAMINA)?.fullValue).toBe(55);
});

it('shows and pays both of two level-ups in one turn', async () => {
  levelUp(3, { [GOLD]: 50, [STAMINA]: 20 });
  // Both arrive before the check, so one window shows the sums 50 + 60 and 20 + 25.
  levelUp(4, { [GOLD]: 60, [STAMINA]: 25 });
  const body = await openWindow();
  expect(listed(body)).toEqual(['Gold +110', 'Energy +45']);
  tap(body.require('Layout/OkButton'));
  expect(balanceOf(GOLD)).toBe(110);
});

it('pays once what fresh balances from the server already hold', async () => {
  levelUp(2, { [GOLD]: 50 });
  // The 150 from the server includes the reward of 50, so the balance has to read 100 until OK and
  // 150 afterwards.
  facade.sendNotification('handleGetScoreResponse', [{ type: GOLD, value: 150 }]);
  const body = await openWindow();
  expect(balanceOf(GOLD)).toBe(100);
  tap(body.require('Layout/OkButton'));
  expect(balanceOf(GOLD)).toBe(150);
});

it('opens a second window for a level-up that comes while the first is open', async () => {
  levelUp(3, { [GOLD]: 50 });
  const first = await openWindow();
  levelUp(4, { [GOLD]: 60 });
  facade.sendNotification('levelCheckLevelUp', 'secondFlow');
  // OK in the first window pays its own 50 only; the 60 that came meanwhile wait for the second.
  tap(first.require('Layout/OkButton'));
  expect(balanceOf(GOLD)).toBe(50);
  // The wait covers the first window's closing and the second one's opening.
  await play(3000);
  const second = layer.require('LevelUpWindow/Body');
  expect([second.requireComponent(Label, 'LevelLabel').string, listed(second)]).toEqual(['LEVEL 4', ['Gold +60']]);
  tap(second.require('Layout/OkButton'));
  await play(2000);
  expect([balanceOf(GOLD), recorder.bodiesOf('continueScenarioByName').at(-1)]).toEqual([110, 'secondFlow']);
});

it('pays and goes on when the window cannot be loaded', async () => {
  // An undefined prefab plays the failed load. Nobody can tap OK then, so the reward has to be
  // paid without it and the flow must not hang.
  vi.spyOn(BundleAssetsLoader, 'getPrefab').mockReturnValue(undefined);
  levelUp(3, { [GOLD]: 50 });
  facade.sendNotification('levelCheckLevelUp', 'waitingFlow');
  await play(2000);
  expect([balanceOf(GOLD), isAllowed(), recorder.bodiesOf('continueScenarioByName').at(-1)]).toEqual([
    50,
    true,
    'waitingFlow',
  ]);
});
