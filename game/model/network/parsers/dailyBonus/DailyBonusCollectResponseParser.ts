import type { DailyBonusCollectResposeVO } from '#game/model/dailyBonus/vo/DailyBonusCollectResposeVO';
import type { DailyBonusCollectJson } from '#game/model/network/wire/dailyBonus';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { GetPlayerResponseParser } from '../player/GetPlayerResponseParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class DailyBonusCollectResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly player = new GetPlayerResponseParser();

  override parseResponse(data: Maybe<DailyBonusCollectJson>): DailyBonusCollectResposeVO | null {
    if (!data) return null;
    return {
      ...pick(data, 'stamina', 'timeToStaminaUpdate', 'nextRewardTs', 'reshootCost', 'gold'),
      reward: this.goods.parseSlots(data.reward),
      levelUp: this.player.parseLevelUp(data.levelUp),
    };
  }
}
