/*
 * Checks paying and granting directly on the world's wallets, with the server's own record of a
 * fresh guest. A refused price must leave that record untouched, and a grant reports a level-up
 * only when it brings one.
 */
import { expect, test } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Refusal } from '#server/Refusal';
import { energy, experience, gold, levelRewards, levelStart, sumOf } from '#server/world/rules';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { personOf } from './support';

async function newcomer() {
  const backend = await startBackend();
  return { wallets: backend.world.wallets, me: personOf(backend, await WireClient.guest(backend)) };
}

test.each([
  ['more than the balance', [gold(101)]],
  ['one kind of two lacking', [energy(1), gold(101)]],
  ['two entries that are too much together', [gold(60), gold(60)]],
  ['a negative amount', [gold(-5)]],
  ['no number', [gold(Number.NaN)]],
])('a price of %s is refused and takes nothing', async (_, price) => {
  const { wallets, me } = await newcomer();
  // The record is live, so a copy is needed; compared with itself it would match even after a
  // partial payment, such as the one energy taken before the gold is found lacking.
  const before = structuredClone(me);
  expect(() => wallets.pay(me, ...price)).toThrow(Refusal);
  expect(me).toEqual(before);
});

test('a grant that passes two levels pays both, and tells of them once', async () => {
  const { wallets, me } = await newcomer();
  expect(wallets.grant(me, experience(levelStart(2) - 1))).toBeUndefined();

  // The difference lands exactly on the start of level 3, from one point below level 2.
  const levelUp = wallets.grant(me, experience(levelStart(3) - me.experience), gold(1));
  expect(levelUp).toMatchObject({ level: 3, rewards: sumOf([...levelRewards(2), ...levelRewards(3)]) });
  expect(wallets.balance(me, GoodsType.GOLD)).toBe(121);
  expect(wallets.balance(me, GoodsType.SKILL_POINT)).toBe(2);
  expect(wallets.grant(me, experience(1))).toBeUndefined();
});
