/*
 * Reads what comes back when the reward of a news message is claimed: the stamina state, the
 * single reward, a possible level-up and an action to follow. The nested parts each have a reader
 * that this parser owns.
 */
import type { NewsClaimJson } from '#game/model/network/wire/news';
import type { ClaimNewsMessageRewardResponseVO } from '#game/model/news/vo/ClaimNewsMessageRewardResponseVO';
import { GoResponseParser } from '../game/GoResponseParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ClaimNewsMessageRewardResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();
  private readonly go = new GoResponseParser();

  override parseResponse(data: Maybe<NewsClaimJson>): ClaimNewsMessageRewardResponseVO | null {
    if (!data) return null;
    // `messageReward` is one item rather than a list, hence `parse` and not `parseArray`; without
    // one it is null.
    return {
      ...pick(data, 'messageId', 'stamina', 'timeToStaminaUpdate', 'matchId', 'segmentId'),
      messageReward: this.goods.parse(data.messageReward),
      levelUp: this.levels.parseLevelUp(data.levelUp),
      action: this.go.parseAction(data.action),
    };
  }
}
