/*
 * Reads the answer to collecting a penalty reward: the place, the stamina timer, the goods and a
 * possible level-up. The answer itself must be present, as its fields are read without a check.
 */
import type { PenaltyCollectJson } from '#game/model/network/wire/penalty';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class PenaltyCollectRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  override parseResponse(data: PenaltyCollectJson): PenaltyCollectRewardResponseVO {
    // `parseLevelUp` returns null for no level-up, which is turned into undefined here; a missing
    // reward becomes an empty list.
    return {
      ...pick(data, 'timeToStaminaUpdate', 'myPlace'),
      reward: this.goods.parseArray(data.reward) ?? [],
      levelUp: this.levels.parseLevelUp(data.levelUp) ?? undefined,
    };
  }
}
