/*
 * Fills the tournament page: the cup type, the row of days, the selected day and the player's
 * region. The matches aren't part of this data; a final UPDATE_LIST asks for those of the selected
 * day.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CupProxy } from '#game/model/cup/CupProxy';
import { MatchScheduleProxy } from '#game/model/schedule/MatchScheduleProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

const { TournamentScreen } = LobbySceneNotifications;

export class LobbyUpdateTournamentScreenCommand extends SimpleCommand {
  execute(): void {
    const cups = this.facade.retrieveProxy(CupProxy);
    const schedules = this.facade.retrieveProxy(MatchScheduleProxy);
    const days = schedules.createRoundDaysView(cups.rounds, cups.getCurrentRound());
    // The extra day below needs a date even when the cup has no rounds, so the current time stands
    // in.
    const lastDate = days.at(-1)?.date ?? new Date(TimeUtils.currentTime());
    const selectedDay = cups.getOpeningDay();
    // One more day follows the rounds, built with the first free index: 4 rounds take 0 to 3, and
    // the added day gets 4. It shares the date of the last round.
    this.sendNotification(TournamentScreen.SET_DATA, {
      type: cups.cupType ?? MatchType.NATIONAL_CUP,
      selectedDay,
      schedule: [...days, schedules.createDayScheduleView(days.length, false, days.length, lastDate)],
      region: this.facade.retrieveProxy(TeamProxy).getMyTeam()?.region,
    });
    this.sendNotification(TournamentScreen.UPDATE_LIST, selectedDay);
  }
}
