import type { Notification } from '#engine/framework/Notification';
import { MatchInfoWindowNotifications } from '#game/constants/contest/MatchInfoWindowNotifications';
import type { MatchType } from '#game/constants/contest/MatchType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyMatchInfoClickedCommand extends UserInputCommand<MatchType> {
  protected handledExecute({ body: matchType }: Notification<MatchType>): void {
    this.sendNotification(MatchInfoWindowNotifications.START_SCENARIO, matchType);
  }
}
