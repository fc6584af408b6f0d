/*
 * Brings the player's shields in line with the server's count after a shot, then passes the news
 * message's id on so that the message is fetched. Shots at other players are ignored.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { UserProxy } from '#game/model/user/UserProxy';

type Payload = ServerEvents['serverGateShot'];

/** Somebody has shot at the player's goal, which may have cost a shield. */
export class HandleNewsGateShotMessageAddedCommand extends SimpleCommand<Payload> {
  execute({ body: { playerId, shieldCount, newsMessageId } }: Notification<Payload>): void {
    if (!this.facade.retrieveProxy(UserProxy).isMe(playerId)) return;
    const player = this.facade.retrieveProxy(PlayerProxy);
    if (shieldCount !== player.shields) {
      // The difference can be negative: with 3 shields here and 2 from the server it is -1. It
      // must be taken before the player's count is overwritten.
      const increment = shieldCount - player.shields;
      this.sendNotification(ScoreNotifications.ADD_GOODS_VIA_ICON, { type: GoodsType.SHIELD, increment });
      player.shields = shieldCount;
    }
    // Sent even if the shield count is unchanged, as the message is still new to the feed.
    this.sendNotification(NewsNotifications.SOCKET_NEW_MESSAGE_ADDED, newsMessageId);
  }
}
