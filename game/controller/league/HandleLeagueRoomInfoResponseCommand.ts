/*
 * Splits one league room response into notifications for the team, contest, quick match and
 * penalty commands, and gives the feature data straight to FeatureProxy. The parts are handed over
 * in a fixed order, since a later one can build on an earlier one.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { LeagueRoomResponseVO } from '#game/model/league/vo/LeagueRoomResponseVO';

/** Hands each piece of the league room to its owner. */
export class HandleLeagueRoomInfoResponseCommand extends SimpleCommand<LeagueRoomResponseVO | null> {
  execute({ body: room }: Notification<LeagueRoomResponseVO | null>): void {
    // Sent even when the room is null, with an undefined body, so the team's handler still gets an
    // answer. Everything after it needs a room.
    this.sendNotification(TeamNotifications.HANDLE_GET_MY_TEAM_RESPONSE, room?.myTeam);
    if (!room) return;
    this.sendNotification(ContestNotifications.CONTESTS_RECEIVED, room.matches);
    // Each team goes out in a notification of its own, and an empty list sends none.
    for (const team of room.teams) this.sendNotification(TeamNotifications.HANDLE_GET_TEAM_INFO_RESPONSE, team);
    this.facade.retrieveProxy(FeatureProxy).setFeatureData(room.feature);
    // After the contests, whose list the quick matches are added to.
    this.sendNotification(QuickMatchNotifications.HANDLE_RESPONSE, room.quickMatch);
    this.sendNotification(PenaltyGameNotifications.HANDLE_ROOM_RESPONSE, room.penalty);
  }
}
