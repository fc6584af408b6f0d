/*
 * Asks the server whether a daily bonus is due.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { sendRequest } from '#game/model/network/requests';

export class CheckDailyBonusCommand extends SimpleCommand {
  execute(): void {
    // The proxy is told first, so that it is ready before an answer can arrive.
    this.facade.retrieveProxy(DailyBonusProxy).beginCheck();
    sendRequest(RequestType.CHECK_DAILY_BONUS);
  }
}
