/*
 * Records a player's emoji in the held segment, and tells the game view only when that segment is
 * on the screen. An event whose contest or segment is not held is dropped.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { UpdateGameAvatarEmojiVO } from '#game/model/game/vo/UpdateGameAvatarEmojiVO';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { locatePitchEvent } from './locatePitchEvent';

type Payload = ServerEvents['contestEmojiUpdate'];

export class HandleContestEmojiUpdatedCommand extends SimpleCommand<Payload> {
  execute({ body: event }: Notification<Payload>): void {
    const place = locatePitchEvent(event);
    if (!place) return;
    const { segment, isCurrent, isMe, isMyTeam, isNewcomer } = place;
    // A null emoji becomes undefined, so the model and the view get one form of "none".
    const emoji = event.emoji ?? undefined;
    segment.setEmoji(event.isLeft, event.playerId, emoji);

    if (!isCurrent) return;
    // isNewcomer was worked out before setEmoji, so it describes the segment as it stood before
    // this event.
    if (isNewcomer && !isMe) {
      this.sendNotification(LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA, event);
    } else {
      const update: UpdateGameAvatarEmojiVO = { userId: event.playerId, isMyTeam, emoji };
      this.sendNotification(LobbySceneNotifications.Game.SET_TEAM_PLAYER_EMOJI, update);
    }
  }
}
