/*
 * Opens the match info window for the match type carried by the click.
 */
import type { Notification } from '#engine/framework/Notification';
import type { MatchType } from '#game/constants/contest/MatchType';
import { MatchInfoWindowNotifications } from '#game/constants/matchInfo/MatchInfoWindowNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyMatchInfoClickedCommand extends UserInputCommand<MatchType> {
  /**
   * The type goes on unchanged as the scenario's body, so the sender of the click decides which
   * kind of match is explained.
   */
  protected handledExecute({ body: matchType }: Notification<MatchType>): void {
    this.sendNotification(MatchInfoWindowNotifications.START_SCENARIO, matchType);
  }
}
