/*
 * Reads the answer to a season reward claim, with the stamina state after it. An empty answer
 * gives an empty record.
 */
import type { SeasonRewardClaimJson } from '#game/model/network/wire/season';
import type { ClaimSeasonRewardResponseVO } from '#game/model/season/vo/ClaimSeasonRewardResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ClaimSeasonRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<SeasonRewardClaimJson>): Partial<ClaimSeasonRewardResponseVO> {
    if (!data) return {};
    // The wire name is `reward` and the record's is `rewards`. It is null when no list was sent.
    return { ...pick(data, 'stamina', 'timeToStaminaUpdate'), rewards: this.goods.parseArray(data.reward) };
  }
}
