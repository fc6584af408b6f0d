import { beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { GetPlayerResponseParser } from '#game/model/network/parsers/player/GetPlayerResponseParser';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { sleep } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { standIn } from '#test/support/standIn';
import { read } from '../network/parsers/read';

const { EXPERIENCE, GOLD, STAMINA } = GoodsType;
let player: PlayerProxy;
let score: ScoreProxy;

beforeEach(() => {
  assembleGame();
  player = facade.retrieveProxy(PlayerProxy);
  score = facade.retrieveProxy(ScoreProxy);
});

it('keeps a won item until the very moment the season ends', () => {
  standIn(ProxyNames.SEASON, { seasonEnd: engine.clock.date() + 1000 });
  player.addInventoryItem('golden');
  sleep(999);
  expect([player.hasInventoryItem('golden'), player.hasInventoryItem('other')]).toEqual([true, false]);
  sleep(1);
  expect(player.hasInventoryItem('golden')).toBe(false);
});

it('has room for three shields after a player answer that names no extra ones', () => {
  // Starts from 2 so that the test notices if an answer without extra shields leaves the old
  // number standing; the maximum would then be 5 instead of 3.
  player.extraShields = 2;
  facade.sendNotification('userHandleGetPlayerResponse', read(new GetPlayerResponseParser(), { level: 1, shields: 1 }));
  expect(score.createShieldCounter()).toMatchObject({ fullValue: 1, maxValue: 3 });
});

it('adds to balances without a floor, and forgets a kind that the next answer lacks', () => {
  score.addGoods(GOLD, 5);
  score.addGoods(GOLD, -8);
  expect(score.getGoodsBalance(GOLD)).toBe(-3);
  // setData replaces the whole set of balances. Gold is not in the new list and so reads 0, not
  // -3.
  score.setData([{ type: STAMINA, value: 9 }]);
  expect([score.getGoodsBalance(GOLD), score.getGoodsBalance(STAMINA)]).toEqual([0, 9]);
});

// The counter is relative to the level: 130 - 100 = 30 out of 300 - 100 = 200, or 0 out of 200 at
// a level start. Without a next level there is no span to measure, so it shows the plain total of
// 130 without a maximum and reports maxReached, even at a level start.
it.each([
  { nextLevelXp: 300, levelStart: false, shown: [30, 200, false] },
  { nextLevelXp: 300, levelStart: true, shown: [0, 200, false] },
  { nextLevelXp: null, levelStart: false, shown: [130, undefined, true] },
  { nextLevelXp: undefined, levelStart: true, shown: [130, undefined, true] },
])('shows 130 experience towards $nextLevelXp (level start: $levelStart)', ({ nextLevelXp, levelStart, shown }) => {
  Object.assign(player, { levelStartXp: 100, nextLevelXp });
  score.setGoodsBalance(EXPERIENCE, 130);
  const { fullValue, maxValue, maxReached } = score.createXpCounter(levelStart);
  expect([fullValue, maxValue, maxReached]).toEqual(shown);
});

it('shows energy less the turns under way, and shields against the raised maximum', () => {
  // Three turns are under way, so 20 energy shows as 17, while the maximum stays 50. The shield
  // maximum is the base of 3 plus the 2 extra ones.
  standIn(ProxyNames.STAMINA, { maxStamina: 50, temporaryDecrement: 3 });
  Object.assign(player, { shields: 4, extraShields: 2 });
  score.setGoodsBalance(STAMINA, 20);
  expect(score.createEnergyCounter()).toMatchObject({ fullValue: 17, maxValue: 50 });
  expect(score.createShieldCounter()).toMatchObject({ fullValue: 4, maxValue: 5 });
});

it('keeps the rewards of every level-up until a window has shown them', () => {
  const level = facade.retrieveProxy(LevelProxy);
  const [first, second] = [10, 20].map((value) => ({ type: GOLD, value }));
  level.addLevelUp([first]);
  level.addLevelUp([second]);
  // The second level-up is appended to the first; replacing it would lose the reward of 10.
  expect(level.levelUpReward).toEqual([first, second]);
  level.clearLevelUp();
  expect(level.levelUpOccurred).toBe(false);
  // A level-up without rewards still has to be announced, so the flag cannot be derived from the
  // length of the list.
  level.addLevelUp([]);
  expect([level.levelUpOccurred, level.levelUpReward]).toEqual([true, []]);
});
