/*
 * Fills the groups tab from the leaderboard proxy: the table, the row of day buttons, the selected
 * day with its matches, and the group name in the header. The same day index drives the buttons,
 * the selection and the match list, so the three stay in step.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { shortDate } from '#game/model/cup/dayTexts';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { I18n } from '#game/utils/I18n';

const { GroupPlayoffScreen } = LobbySceneNotifications;

export class UpdateGroupPlayoffGroupScreenCommand extends SimpleCommand {
  execute(): void {
    const tables = this.facade.retrieveProxy(LeaderboardProxy);
    const room = tables.createRoomView();
    const round = tables.getCurrentRound();
    // A negative round means that no group round is current, so the last day is chosen: with 6
    // days, -1 becomes 5. An empty schedule gives -1 again, and the match list below is then
    // undefined.
    const currentDay = round >= 0 ? round : room.schedule.length - 1;
    const days = room.schedule.map(({ round: day }) => ({
      topText: I18n.get('popup.groupPlayoffScreen.roundLabel', { value: day.round }),
      bottomText: shortDate(day.date),
    }));
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_LEADERBOARD, room);
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_SCHEDULE_DAYS, { days, currentDay });
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_DAY, currentDay);
    this.sendNotification(GroupPlayoffScreen.SET_GROUP_SCHEDULE, room.schedule[currentDay]?.list);
    this.sendNotification(GroupPlayoffScreen.SET_HEADER_GROUP, tables.getLeaderboard()?.name);
  }
}
