/*
 * Shows the penalty room page through the shared page steps, which also receive the room's
 * CLOSE_CLICKED notification. That one is bound to ClosePenaltyRoomScreenCommand in the command
 * list.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { runScenario } from '#game/model/actions/steps';
import { showPage } from '../lobby/match/pageSteps';

export class OpenPenaltyRoomScreenCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      steps: showPage(MatchScreenType.PENALTY_ROOM, LobbySceneNotifications.PenaltyRoomScreen.CLOSE_CLICKED),
    });
  }
}
