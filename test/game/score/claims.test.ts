import { beforeEach, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { StaminaViewVO } from '#game/model/matchUI/vo/StaminaViewVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import { assembleGame, balanceOf, send } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';

const { GOLD, STAMINA } = GoodsType;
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
  ['a refill that fell due with it', { stamina: 20 }, [5], [15]],
  ['a refill beside the energy of a level-up', { stamina: 40, levelUp: LEVEL_UP }, [5], [15]],
  ['nothing', { stamina: 15 }, [], []],
])('moves both bars by what no icon of the claim brings: %s', (_, answer, moves, panel) => {
  creditClaim(energy(5), answer);
  const moved = recorder.bodiesOf<GoodsIncrementVO>(ScoreNotifications.ADD_GOODS_VIA_ICON);
  expect(moved.map(({ increment }) => increment)).toEqual(moves);
  const shown = recorder.bodiesOf<StaminaViewVO>(LowerUINotifications.SET_STAMINA_DATA);
  expect(shown.map(({ current }) => current)).toEqual(panel);
  expect(stamina().getStamina()).toBe(answer.stamina);
});

it.each([
  ['starts the countdown anew', { timeToStaminaUpdate: 60_000 }, [0]],
  ['brings a level-up', { levelUp: LEVEL_UP }, [0]],
  ['leaves it to the countdown', {}, []],
])('asks for the refill that is due with an answer only if nobody else will: it %s', (_, answer, asked) => {
  stamina().setTimeToUpdate(3000);
  creditClaim([], answer);
  expect(recorder.bodiesOf(StaminaNotifications.TIMER_UPDATED)).toEqual(asked);
});

const gold = () => ({ type: GOLD, value: 90 });
const dailyShot = { stamina: 10, timeToStaminaUpdate: 60_000, nextRewardTs: 0, reward: [] };
const transfers = { freeTransferAvailable: true, freeTransfersLeft: 1 };

it.each<[string, () => void]>([
  ['the balances', () => send(ScoreNotifications.HANDLE_GET_SCORE_RESPONSE, [gold()])],
  ['a daily shot', () => send(DailyBonusNotifications.HANDLE_BONUS_COLLECTED, { ...dailyShot, gold: 90 })],
  ['an application', () => send(TeamNotifications.HANDLE_APPLY_TEAM_SUCCESS, { ...transfers, gold: gold() })],
  [
    'a changed team',
    () => send(TeamCreationNotifications.TEAM_UPDATE_RESPONSE, { gold: gold(), team: null, applications: null }),
  ],
])('leaves the gold of a level-up to its window when the answer to %s includes it', (_, answer) => {
  const rewards = [{ type: GOLD, value: 10 }];
  for (const level of [2, 3]) creditClaim([], { levelUp: { ...LEVEL_UP, level, rewards } });
  answer();
  expect(balanceOf(GOLD)).toBe(70);
});

it.each([
  ['stops the countdown when it fills the energy', 40, 0],
  ["takes over the server's countdown while energy is short", 39, 12_000],
])('a claim %s', (_, won, timeToStaminaUpdate) => {
  facade.sendNotification(SeasonNotifications.REWARD_CLAIM_RESPONSE, { rewards: energy(won), timeToStaminaUpdate });
  expect([stamina().getStamina(), stamina().remainingTime]).toEqual([10 + won, timeToStaminaUpdate]);
});
