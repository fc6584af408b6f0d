/*
 * Reads the reward of a live match claim and the stamina timer that comes with it, or null for an
 * empty answer.
 */
import type { StartBonusClaimJson } from '#game/model/network/wire/contest';
import type { ClaimLiveMatchRewardResponseVO } from '#game/model/startBonus/vo/ClaimLiveMatchRewardResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ClaimLiveMatchRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<StartBonusClaimJson>): ClaimLiveMatchRewardResponseVO | null {
    // The timer is copied directly rather than through `pick`, so a null in the answer stays null
    // in the record.
    return data ? { reward: this.goods.parseArray(data.reward), timeToStaminaUpdate: data.timeToStaminaUpdate } : null;
  }
}
