/*
 * Handles the claim button of an ended penalty room. A player with a rank sends the collect
 * request, while one without a rank only gets the contests refreshed and the match screen updated.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, type Steps, send, showLoadingOverlay } from '#game/model/actions/steps';
import { refreshContests } from '#game/model/contest/refreshContests';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyRewardClaimClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const room = this.facade.retrieveProxy(PenaltyGameProxy).getRoomData();
    // At finishTs itself the claim is still ignored, although play is refused from that moment on.
    // With a finish of 200, claiming works from 201.
    if (!room || room.finishTs >= TimeUtils.currentTime()) return;
    runScenario({
      steps: [
        blockInputs(OverlayRequests.COLLECT_PENALTY_REWARD),
        showLoadingOverlay(),
        room.myRank == null ? this.moveOn() : request(RequestType.PENATLY_COLLECT_REWARD),
      ],
    });
  }

  /** Whoever never entered the room has nothing to claim. The next one comes with the matches. */
  private moveOn(): Steps {
    // The refresh comes first, so that the match screen updates with the new contests.
    return [refreshContests(), send(LobbySceneNotifications.MatchScreen.UPDATE)];
  }
}
