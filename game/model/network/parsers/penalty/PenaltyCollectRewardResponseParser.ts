import type { PenaltyCollectJson } from '#game/model/network/wire/penalty';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { GetPlayerResponseParser } from '../player/GetPlayerResponseParser';
import { pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class PenaltyCollectRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly player = new GetPlayerResponseParser();

  override parseResponse(data: PenaltyCollectJson): PenaltyCollectRewardResponseVO {
    return {
      ...pick(data, 'timeToStaminaUpdate', 'myPlace'),
      reward: this.goods.parseArray(data.reward) ?? [],
      levelUp: this.player.parseLevelUp(data.levelUp) ?? undefined,
    };
  }
}
