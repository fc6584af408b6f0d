/*
 * Adds a distance change to the held segment, whether or not it is on the screen, and then decides
 * if the view must hear of it. An event that cannot be located is dropped before anything is
 * touched.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { locatePitchEvent } from './locatePitchEvent';

type Payload = ServerEvents['contestSegmentUpdate'];

/** A player has gained or lost distance. */
export class HandleContestUpdatedCommand extends SimpleCommand<Payload> {
  execute({ body: event }: Notification<Payload>): void {
    const place = locatePitchEvent(event);
    if (!place) return;
    const { contest, segment, isCurrent, isMe, isNewcomer } = place;
    const { pitchLength } = this.facade.retrieveProxy(PitchProxy);
    this.facade.retrieveProxy(ContestProxy).processContestOnline(contest, event.playerId);
    // The pitch length and the event's multiplier go in with the raw increment, so the segment
    // itself works out the new score.
    segment.incrementScore(event.isLeft, event.playerId, event.increment, pitchLength, event.multiplier);

    if (!isCurrent) return;
    // The player's own distance is otherwise shown when its icons land.
    if (isMe && isScreenShown(MediatorNames.LOBBY_NEWS_SCREEN))
      this.sendNotification(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE);
    // The flag dates from before incrementScore, so someone whose first act this is still counts
    // as a newcomer. Other players' later changes send nothing from here.
    if (!isMe && isNewcomer) this.sendNotification(LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA, event);
  }
}
