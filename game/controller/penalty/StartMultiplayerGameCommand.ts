import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, call, delay, runScenario } from '#game/model/actions/steps';
import type { SocketPenaltyServerMessage } from '#game/model/network/socket/messages';
import { SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyGameVO } from '#game/model/penalty/vo/PenaltyGameVO';
import { isGameUnderWay } from './penaltySteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_MULTIPLAYER_CONNECTION_SCENARIO;
const CONNECTION_TIMEOUT = 10_000;

/** Opens the link to the opponent, and leaves the game to the bot if it does not come up. */
export class StartMultiplayerGameCommand extends SimpleCommand<SocketPenaltyServerMessage> {
  private readonly penalty = this.facade.retrieveProxy(PenaltyGameProxy);

  execute({ body: { target, gameInfo: game } }: Notification<SocketPenaltyServerMessage>): void {
    const { penalty } = this;
    // It may come too late: the bot has stepped in.
    if (!game || !penalty.isInQueue) return;
    penalty.isInQueue = false;
    penalty.setPenaltyOpponentSocket(target);
    this.sendNotification(PenaltyGameNotifications.HANDLE_GAME_START_RESPONSE, game);
    SimplePeerController.initConnection(game.isHost, target, penalty.getSocketId());
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        // The queue's block may end first, and the field must not be built over a match entered meanwhile.
        blockInputs(SCENARIO_NAME),
        delay(CONNECTION_TIMEOUT),
        call(() => this.checkLink(game)),
      ],
    });
  }

  private checkLink(game: PenaltyGameVO): void {
    if (this.penalty.getCurrentGame() !== game || SimplePeerController.connected || isGameUnderWay()) return;
    SimplePeerController.clear();
    this.sendNotification(PenaltyGameNotifications.CLIENT_NOT_CONNECTED);
  }
}
