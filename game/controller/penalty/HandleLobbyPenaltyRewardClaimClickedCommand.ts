import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { sendRequest } from '#game/model/network/requests';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { TimeUtils } from '#game/utils/TimeUtils';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyRewardClaimClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const room = this.facade.retrieveProxy(PenaltyGameProxy).getRoomData();
    if (!room || room.finishTs >= TimeUtils.currentTime() || room.myRank == null) return;
    const block = new BlockInputsVO(OverlayRequests.COLLECT_PENALTY_REWARD);
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, block);
    sendRequest(RequestType.PENATLY_COLLECT_REWARD);
  }
}
