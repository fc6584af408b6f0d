/*
 * Fills the playoff tab: the day buttons, the selected day and its matches. The round days come
 * from the schedule proxy, while the opening day and the list for it come from the cup proxy.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CupProxy } from '#game/model/cup/CupProxy';
import { knockOutRound, shortDate } from '#game/model/cup/dayTexts';
import { MatchScheduleProxy } from '#game/model/schedule/MatchScheduleProxy';
import { I18n } from '#game/utils/I18n';

const { GroupPlayoffScreen } = LobbySceneNotifications;

export class UpdateGroupPlayoffPlayoffCommand extends SimpleCommand {
  execute(): void {
    const cups = this.facade.retrieveProxy(CupProxy);
    const currentDay = cups.getOpeningDay();
    const days = this.facade
      .retrieveProxy(MatchScheduleProxy)
      .createRoundDaysView(cups.rounds, currentDay)
      .map((day) => ({ topText: shortDate(day.date), bottomText: knockOutRound(day) }));
    // A closing results button follows the rounds and borrows the date of the last one: 4 rounds
    // give 5 buttons, with index 4 for the results. Without rounds there is no date to borrow, and
    // the row stays empty.
    const final = days.at(-1);
    if (final) days.push({ ...final, bottomText: I18n.get('scene.lobby.tournament.results') });
    this.sendNotification(GroupPlayoffScreen.SET_PLAYOFF_SCHEDULE_DAYS, { days, currentDay });
    this.sendNotification(GroupPlayoffScreen.SET_PLAYOFF_DAY, currentDay);
    this.sendNotification(GroupPlayoffScreen.SET_PLAYOFF_SCHEDULE, cups.createViewData(currentDay));
  }
}
