/*
 * Turns the answer into the time of the next reward and a list of days, each with its flags,
 * timestamp and parsed reward. An answer without data gives null.
 */
import type { DailyBonusCheckResponseVO } from '#game/model/dailyBonus/vo/DailyBonusCheckResponseVO';
import type { DailyBonusCheckJson } from '#game/model/network/wire/dailyBonus';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class DailyBonusCheckResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<DailyBonusCheckJson>): DailyBonusCheckResponseVO | null {
    if (!data) return null;
    // The reward of a day is read with parseSlots, as DailyBonusCollectResponseParser reads the
    // collected one, so both have the same shape.
    return {
      nextRewardTs: data.nextRewardTs,
      period: listOf(data.period).map((day) => ({
        ...pick(day, 'collected', 'available', 'timestamp'),
        reward: this.goods.parseSlots(day.reward),
      })),
    };
  }
}
