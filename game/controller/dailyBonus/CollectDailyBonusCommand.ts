import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { sendRequest } from '#game/model/network/requests';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

export class CollectDailyBonusCommand extends SimpleCommand {
  execute(): void {
    const { selectedId, currentDayId } = this.facade.retrieveProxy(DailyBonusProxy);
    const block = new BlockInputsVO(OverlayRequests.COLLECT_DAILY_BONUS);
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, block);
    sendRequest(RequestType.COLLECT_DAILY_BONUS, { selectedId, selectedDay: currentDayId });
  }
}
