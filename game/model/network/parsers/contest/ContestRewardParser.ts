/*
 * Turns the answer into one reward record with three lists of goods, for the match, the goals and
 * the assists, and an optional level-up. There is no null check, so missing data throws here and
 * buildResponse makes a failed response of it.
 */
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import type { ContestRewardJson } from '#game/model/network/wire/contest';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ContestRewardParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  override parseResponse(data: ContestRewardJson): ContestRewardVO {
    // A list that the goods parser returns as null becomes an empty one, and a null level-up
    // becomes undefined.
    return {
      ...pick(data, 'timeToStaminaUpdate', 'myPlace'),
      matchReward: this.goods.parseArray(data.matchReward) ?? [],
      goalReward: this.goods.parseArray(data.goalReward) ?? [],
      assistReward: this.goods.parseArray(data.assistReward) ?? [],
      levelUp: this.levels.parseLevelUp(data.levelUp) ?? undefined,
    };
  }
}
