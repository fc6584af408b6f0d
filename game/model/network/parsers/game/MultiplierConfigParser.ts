/*
 * Turns the list of multipliers into records with the level and stamina each requires and its
 * parsed goods bonuses, sorted by multiplier.
 */
import type { MultiplierConfigVO } from '#game/model/game/vo/MultiplierConfigVO';
import type { MultiplierJson } from '#game/model/network/wire/config';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class MultiplierConfigParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  /** Lowest multiplier first: the ladder is climbed in list order. */
  override parseResponse(data: Maybe<MultiplierJson[]>): MultiplierConfigVO[] {
    // The sort works in place, but on the new array that map has made, so the answer's own list
    // keeps its order. Multipliers 5, 1 and 3 come out as 1, 3, 5.
    return listOf(data)
      .map((json) => ({
        ...pick(json, 'multiplier', 'levelRequired', 'staminaRequired'),
        goodsBonus: this.goods.parseBonuses(json.goodsBonus),
      }))
      .sort((a, b) => a.multiplier - b.multiplier);
  }
}
