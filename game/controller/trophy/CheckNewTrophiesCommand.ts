/*
 * Starts the scenario that presents trophies if TrophyProxy reports new ones, and otherwise does
 * nothing, so it can be sent without checking first.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TrophyAppearFxNotifications } from '#game/constants/trophy/TrophyAppearFxNotifications';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';

export class CheckNewTrophiesCommand extends SimpleCommand {
  execute(): void {
    if (!this.facade.retrieveProxy(TrophyProxy).hasNewTrophies) return;
    this.sendNotification(TrophyAppearFxNotifications.START_SCENARIO);
  }
}
