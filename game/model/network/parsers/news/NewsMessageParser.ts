/*
 * Turns one news message into its record, with its reward and the avatar of its sender. It serves
 * both as a parser of a whole answer and, through `parse`, as the reader of one entry in a list.
 */
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { NewsMessageVO } from '#game/model/news/vo/NewsMessageVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class NewsMessageParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: NewsMessageJson): NewsMessageVO {
    return this.parse(data);
  }

  parse(json: NewsMessageJson): NewsMessageVO {
    // `pick` drops only null and undefined, so `claimed` or `seen` sent as false stays in the
    // record.
    return {
      ...pick(json, 'messageId', 'userId', 'timestamp', 'type', 'action', 'multiplier'),
      ...pick(json, 'senderId', 'senderNickname', 'message', 'claimed', 'seen'),
      reward: this.goods.parse(json.reward),
      senderAvatar: new AvatarVO(json.senderAvatar, json.senderAvatarId, json.premiumUntil),
    };
  }
}
