/*
 * Switches the group schedule to the tapped day, reading it from a room view built afresh on each
 * tap.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

const { GroupPlayoffScreen } = LobbySceneNotifications;

export class HandleGroupPlayoffGroupDayClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: day }: Notification<number>): void {
    const { schedule } = this.facade.retrieveProxy(LeaderboardProxy).createRoomView();
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_DAY, day);
    // The day is an index into the schedule; a day without an entry sends undefined, not an empty
    // list.
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_SCHEDULE, schedule[day]?.list);
  }
}
