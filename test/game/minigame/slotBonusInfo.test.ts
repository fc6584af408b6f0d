/*
 * Opens the slot bonus window in an empty scene and checks the sum that it spells out for a kind
 * of goods. open() puts the bonuses into the proxies, fixes the multiplier with spies and then
 * starts the scenario, in that order, so that the window finds them all in place. numbers() reads
 * the visible terms back as one string.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { SlotBonusInfoWindowNotifications } from '#game/constants/minigame/slotBonusInfo/SlotBonusInfoWindowNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestVO } from '#game/model/contest/vo/ContestVO';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { play, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { press, requireShown, shown } from '#test/support/road';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

const { GOAL_POINTS, DISTANCE, EXPERIENCE } = GoodsType;
const LINES = { [GOAL_POINTS]: 'GoalPoints', [DISTANCE]: 'Distance', [EXPERIENCE]: 'Experience' };

/**
 * Bonuses are fractions, so 0.15 is shown as 15%; the multiplier is a plain factor.
 */
type Bonuses = readonly [live: number, level: number, multiplierBonus: number, multiplier: number];

async function open(type: GoodsType, [live, level, extra, multiplier]: Bonuses, hasLevelBonus = true): Promise<void> {
  const contest = (finished: boolean, value: number) =>
    Object.assign(new ContestVO(), { id: `match${value}`, finished, liveBonus: [{ type, value }] });
  // The finished match has a bonus of 9, or 900%, which would spoil the sums if it were counted;
  // the window has to take the running match's.
  facade.retrieveProxy(ContestProxy).setContests([contest(true, 9), contest(false, live)]);
  facade.retrieveProxy(PlayerProxy).levelBonus = [{ type, value: level }];
  facade
    .retrieveProxy(FeatureProxy)
    .setFeatureData([{ featureType: FeatureType.LEVEL_BONUS_UI, enabled: hasLevelBonus }]);
  const turns = facade.retrieveProxy(GoProcessProxy);
  vi.spyOn(turns, 'getCurrentMultiplierBonus').mockReturnValue([{ type, value: extra }]);
  vi.spyOn(turns, 'selectedMultiplier', 'get').mockReturnValue(multiplier);
  facade.sendNotification(SlotBonusInfoWindowNotifications.START_SCENARIO);
  await play(600);
}

/**
 * Reads the result first, then the base, the bonuses and the multiplier, leaving out hidden terms
 * and the nodes with signs. It gives undefined if the line is not shown.
 */
const numbers = (line: string) =>
  shown(`${line}/PlayerLayout`)
    ?.children.filter(({ active, name }) => active && !name.endsWith('Signs'))
    .map((term) => term.requireComponent(Label).string)
    .join(' ');

beforeEach(async () => {
  assembleGame();
  await enterEmptyScene();
});

describe('the slot bonus window', () => {
  // The bonuses are added up before they multiply the base: 100 × 1.15 × 5 is 575. Experience
  // rounds halves up, 112.5 to 113 and 100.5 to 101, and goal points turn 3.45 into 3. Distance
  // keeps its decimal, 10 × 1.17 being 11.7, and leaves the multiplier of 10 out altogether.
  it.each([
    [EXPERIENCE, [0, 0.15, 0, 5], '575 100 0% 15% 0% 5'],
    [EXPERIENCE, [0.125, 0, 0, 1], '113 100 12.5% 0% 0% 1'],
    [EXPERIENCE, [0, 0.005, 0, 1], '101 100 0% 0.5% 0% 1'],
    [GOAL_POINTS, [0, 0.1, 0.05, 3], '3 1 10% 5% 3'],
    [GOAL_POINTS, [0, 0.16, 0, 25], '29 1 16% 0% 25'],
    [DISTANCE, [0.1, 0.05, 0.02, 10], '11.7 10 10% 5% 2%'],
  ] as const)('works out goods %i with the bonuses %j as "%s"', async (type, bonuses, expected) => {
    await open(type, bonuses);
    expect(numbers(LINES[type])).toBe(expected);
  });

  it('neither shows nor counts the level bonus while that is switched off', async () => {
    await open(EXPERIENCE, [0.1, 0.15, 0, 2], false);
    // 100 × 1.1 × 2 is 220; with the level bonus of 0.15 it would be 250. The 0% left is the
    // multiplier's bonus.
    expect([numbers('Experience'), shown('FormulaLayout/Level'), shown('LevelSigns')]).toEqual([
      '220 100 10% 0% 2',
      undefined,
      undefined,
    ]);
  });

  it.each(['CloseButton', 'CloseButtonBig'])('closes with %s and lets go of its prefab', async (button) => {
    await open(DISTANCE, [0, 0, 0, 1]);
    await press(button);
    // Nor does a second tap cut its closing short.
    tap(requireShown(button));
    expect(shown('Distance')).toBeDefined();
    await play(600);
    const prefab = engine.assets.get(AssetsNames.SLOT_BONUS_INFO_WINDOW);
    // A prefab that is no longer among the assets counts as released, hence the fallback to 0.
    expect([shown('Distance'), isAllowed(), prefab?.refCount ?? 0]).toEqual([undefined, true, 0]);
  });
});
