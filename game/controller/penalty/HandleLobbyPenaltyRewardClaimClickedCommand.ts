import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyRewardClaimClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const room = this.facade.retrieveProxy(PenaltyGameProxy).getRoomData();
    if (!room || room.finishTs >= TimeUtils.currentTime() || room.myRank == null) return;
    runScenario({
      steps: [
        blockInputs(OverlayRequests.COLLECT_PENALTY_REWARD),
        showLoadingOverlay(),
        request(RequestType.PENATLY_COLLECT_REWARD),
      ],
    });
  }
}
