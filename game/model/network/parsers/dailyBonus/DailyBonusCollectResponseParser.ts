/*
 * Turns the answer to a collected bonus into a record of the reward, the level-up and the stamina,
 * gold and timing values. The plain values are copied by name, and the rest goes through the two
 * parsers held as fields. An answer without data gives null.
 */
import type { DailyBonusCollectResposeVO } from '#game/model/dailyBonus/vo/DailyBonusCollectResposeVO';
import type { DailyBonusCollectJson } from '#game/model/network/wire/dailyBonus';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class DailyBonusCollectResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  override parseResponse(data: Maybe<DailyBonusCollectJson>): DailyBonusCollectResposeVO | null {
    if (!data) return null;
    // A null from the level parser stays null here, while ContestRewardParser turns it into
    // undefined.
    return {
      ...pick(data, 'stamina', 'timeToStaminaUpdate', 'nextRewardTs', 'reshootCost', 'gold'),
      reward: this.goods.parseSlots(data.reward),
      levelUp: this.levels.parseLevelUp(data.levelUp),
    };
  }
}
