/*
 * Plays the daily bonus over the wire against a backend whose clock moves only as far as a test
 * advances it. Each test first asks what is due, then shoots with a day and a prize index. The
 * week is folded into one string, so the whole state of the seven days is compared at once.
 */
import { expect, test } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { DailyBonusCheckJson, DailyBonusCollectJson } from '#game/model/network/wire/dailyBonus';
import { valueIn } from '#server/world/rules';
import { DAY, expectRefusal, quietLobby } from './support';

const COLLECT = '/dailyBonusMinigame/collect';

async function withBonus() {
  const lobby = await quietLobby({ dailyBonus: true });
  const check = () => lobby.client.data<DailyBonusCheckJson>('/dailyBonusMinigame/check');
  const shoot = (selectedDay: number, selectedId: number) =>
    lobby.client.data<DailyBonusCollectJson>(COLLECT, { selectedDay, selectedId });
  // Collected wins over available: two days taken and the third due read as "xxo....".
  const week = async () =>
    (await check()).period.map(({ collected, available }) => (collected ? 'x' : available ? 'o' : '.')).join('');
  return { ...lobby, check, shoot, week };
}

test('one day after the other; the week starts again after its last day and after a day left out', async () => {
  const { backend, check, shoot, week } = await withBonus();
  for (let day = 0; day < 9; day++) {
    // Day 7 gives 7 % 7 = 0 and so "o......", the start of a second week; day 8 gives "xo.....".
    expect(await week()).toBe(`${'x'.repeat(day % 7)}o`.padEnd(7, '.'));
    const { nextRewardTs } = await shoot(day % 7, 0);
    // Stops one unit short of the promised time, to prove that the next shot is not due early.
    backend.advance(nextRewardTs - backend.world.now - 1);
    expect(await week()).not.toContain('o');
    expect((await check()).nextRewardTs).toBe(nextRewardTs);
    backend.advance(1);
  }
  // The loop ended with a shot due. Letting a whole day pass without it breaks the run.
  backend.advance(DAY);
  expect(await week()).toBe('o......');
});

test('a clock that was set back makes one shot due, and no more', async () => {
  const { backend, client, shoot, week } = await withBonus();
  await week();
  await shoot(0, 0);
  backend.advance(-2 * DAY);
  expect(await week()).toBe('o......');
  await shoot(0, 0);
  expect(await week()).toBe('x......');
  await expectRefusal(backend, client, COLLECT, { selectedDay: 0, selectedId: 0 });
});

test('further shots cost gold, take the prizes that are left, and end', async () => {
  const { backend, client, switches, check, shoot } = await withBonus();
  const refused = (selectedDay: number, selectedId: number) =>
    expectRefusal(backend, client, COLLECT, { selectedDay, selectedId });
  const prizes = (await check()).period[0].reward;
  await refused(1, 0);
  await refused(0, 6);

  const first = await shoot(0, 4);
  expect(first.reshootCost).toBe(20);
  await refused(0, 4);
  // One gold less than the reshoot cost of 20.
  switches.setBalance(GoodsType.GOLD, 19);
  await refused(0, 1);

  switches.setBalance(GoodsType.GOLD, 60);
  const { reward = [], gold, levelUp } = await shoot(0, 1);
  // 60 less the cost of 20 leaves 40, but the prize or a level-up may itself pay gold.
  expect(gold).toBe(40 + valueIn([reward[1], ...(levelUp?.rewards ?? [])], GoodsType.GOLD));
  expect(reward[4]).toEqual(first.reward?.[4]);
  // Compared as sets, since the prizes may lie in another order than the check showed.
  expect(new Set(reward)).toEqual(new Set(prizes));
  expect((await shoot(0, 2)).reshootCost).toBeNull();
  await refused(0, 3);
});
