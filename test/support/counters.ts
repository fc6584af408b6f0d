/*
 * Compares four goods in one assertion, so a failure shows them side by side. Without the mediator
 * the counted values are undefined and the check fails.
 */
import { expect } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { GoodsType } from '#game/constants/score/GoodsType';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import type { Backend } from '#server/Backend';

/** The score bar shows what the back-end holds. */
export function expectCountersSettled({ switches }: Backend): void {
  const { EXPERIENCE, STAMINA, GOLD, SHIELD } = GoodsType;
  const counted = (type: GoodsType) => facade.retrieveMediator(ScoreMediator)?.getValue(type);
  const { levelStartXp } = facade.retrieveProxy(PlayerProxy);
  // The bar counts experience from the start of the level: a balance of 1250 with a level start of
  // 1000 must show 250.
  const held = (type: GoodsType) => switches.balance(type) - (type === EXPERIENCE ? levelStartXp : 0);
  const goods = [EXPERIENCE, STAMINA, GOLD, SHIELD];
  expect(goods.map(counted)).toEqual(goods.map(held));
}
