/*
 * Reads the outcome of a finished penalty game, together with the stamina, the rank, the rewards
 * and a possible level-up that come with it.
 */
import type { PenaltyFinishJson } from '#game/model/network/wire/penalty';
import type { PenaltyGameFinishResponseVO } from '#game/model/penalty/vo/PenaltyGameFinishResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class PenaltyGameFinishResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  override parseResponse(data: Maybe<PenaltyFinishJson>): PenaltyGameFinishResponseVO | null {
    if (!data) return null;
    // Missing rewards become an empty list, and a null level-up becomes undefined. A `stamina` of
    // 0 is kept, because `pick` leaves out only null and undefined.
    return {
      ...pick(data, 'result', 'stamina', 'timeToStaminaUpdate', 'myRank'),
      rewards: this.goods.parseArray(data.rewards) ?? [],
      levelUp: this.levels.parseLevelUp(data.levelUp) ?? undefined,
    };
  }
}
