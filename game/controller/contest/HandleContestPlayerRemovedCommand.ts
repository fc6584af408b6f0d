/*
 * Brings a segment in line with the server's figures after a player has left, then refreshes the
 * score if that segment is on the screen. The model is updated either way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { UpdateGoalPoinsVO } from '#game/model/game/vo/UpdateGoalPoinsVO';
import type { PlayerRemovedJson } from '#game/model/network/wire/socket';
import { locatePitchEvent } from './locatePitchEvent';

/** A player has left the match, and the server has worked out his side's score without him. */
export class HandleContestPlayerRemovedCommand extends SimpleCommand<PlayerRemovedJson> {
  execute({ body: event }: Notification<PlayerRemovedJson>): void {
    const place = locatePitchEvent(event);
    if (!place) return;
    const { segment, isCurrent, isMyTeam } = place;
    segment.setGoalPoints(event.isLeft, event.goalPoints);
    // Old goals go out before the new ones come in; the other way round, a removal could hit a
    // goal just added. Missing lists count as empty.
    segment.removeGoals(event.isLeft, event.goalsToRemove ?? []);
    segment.updateParticipants(event.isLeft, event.playerId, event.playersPoints ?? []);
    segment.addGoals(event.isLeft, event.goals ?? []);

    if (!isCurrent) return;
    // The last of the new goals is passed on, or undefined if there are none.
    const update: UpdateGoalPoinsVO = { goal: event.goals?.at(-1), isMyTeam };
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_GOAL_POINTS_VIEW, update);
  }
}
