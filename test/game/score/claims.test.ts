import { beforeEach, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import { assembleGame } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';

const { STAMINA } = GoodsType;
const REFILL = { maxStamina: 50, nextStamina: 5, staminaRegenerationTime: 60_000, staminaTimer: 30_000 };
const LEVEL_UP: LevelUpResponseVO = {
  level: 2,
  levelBonus: [],
  levelStartXp: 100,
  nextLevelXp: 300,
  staminaData: REFILL,
  rewards: [{ type: STAMINA, value: 20 }],
};

const energy = (value: number) => [{ type: STAMINA, value }];
const stamina = () => facade.retrieveProxy(StaminaProxy);

let recorder: NotificationRecorder;

beforeEach(() => {
  ({ recorder } = assembleGame());
  facade.retrieveProxy(ScoreProxy).setGoodsBalance(STAMINA, 10);
  stamina().setData({ ...REFILL });
  stamina().timerActive = true;
});

it.each([
  ['tells the balance', 36, 36],
  ['does not', undefined, 35],
])("books a level-up's energy once when the answer %s", (_, told, expected) => {
  creditClaim(energy(5), { stamina: told, levelUp: LEVEL_UP });
  expect([stamina().getStamina(), facade.retrieveProxy(LevelProxy).levelUpOccurred]).toEqual([expected, true]);
});

it.each([
  ['a refill that fell due with it', { stamina: 20 }, [5]],
  ['a refill beside the energy of a level-up', { stamina: 40, levelUp: LEVEL_UP }, [5]],
  ['nothing', { stamina: 15 }, []],
])('moves the bar by what no icon of the claim brings: %s', (_, answer, moves) => {
  creditClaim(energy(5), answer);
  const moved = recorder.bodiesOf<GoodsIncrementVO>(ScoreNotifications.ADD_GOODS_VIA_ICON);
  expect(moved.map(({ increment }) => increment)).toEqual(moves);
});

it.each([
  ['stops the countdown when it fills the energy', 40, 0],
  ["takes over the server's countdown while energy is short", 39, 12_000],
])('a claim %s', (_, won, timeToStaminaUpdate) => {
  facade.sendNotification(SeasonNotifications.REWARD_CLAIM_RESPONSE, { rewards: energy(won), timeToStaminaUpdate });
  expect([stamina().getStamina(), stamina().remainingTime]).toEqual([10 + won, timeToStaminaUpdate]);
});
