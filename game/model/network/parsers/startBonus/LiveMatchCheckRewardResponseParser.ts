/*
 * Reads which reward a check for a live match reports, without claim data such as a stamina timer.
 */
import type { StartBonusCheckJson } from '#game/model/network/wire/contest';
import type { LiveMatchCheckRewardResponseVO } from '#game/model/startBonus/vo/LiveMatchCheckRewardResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class LiveMatchCheckRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<StartBonusCheckJson>): LiveMatchCheckRewardResponseVO | null {
    // Null means there was no answer at all; a record whose `reward` is null means an answer
    // without a list.
    return data ? { reward: this.goods.parseArray(data.reward) } : null;
  }
}
