import { engine } from '#engine/core/Engine';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import {
  blockInputs,
  call,
  delay,
  hideLoadingOverlay,
  request,
  runScenario,
  send,
  showLoadingOverlay,
  waitUntil,
} from '#game/model/actions/steps';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { showRoom } from './penaltySteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_QUEUE_SCENARIO;
/** For a start signal that was on its way when the queue was left. */
const LAST_CALL = 500;

const { PenaltyRoomScreen } = LobbySceneNotifications;

/** Pays the entry and waits for an opponent. A start signal meanwhile only takes the queue flag down. */
export class JoinPenaltyQueueCommand extends SimpleCommand {
  private readonly penalty = this.facade.retrieveProxy(PenaltyGameProxy);
  private readonly gameSocket = this.facade.retrieveProxy(SocketProviderProxy).gameSocket;

  execute(): void {
    const { penalty } = this;
    const room = penalty.getRoomData();
    // A pair that is still connecting has paid its entry already.
    const isPaired = this.facade
      .retrieveProxy(ModelActionsProxy)
      .hasAction(ScenarioNames.PENALTY_MULTIPLAYER_CONNECTION_SCENARIO);
    if (!room || isPaired) return;
    const { multiplier, queueDuration: duration } = room;
    penalty.isInQueue = true;
    // A former opponent's phone may have gone on signalling, which would spoil the link to the next.
    SimplePeerController.clear();
    // The physics is a large download, and an opponent does not wait long for it.
    for (const path of penalty.getAssetsList()) engine.assets.request(path);
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        // After a stay in the background it may still be on its way back, and the opponent's signals come through it.
        waitUntil(() => this.gameSocket.isLinkUp),
        request(RequestType.PENALTY_JOIN_QUEUE, () => ({ multiplier, socketId: penalty.getSocketId() })),
        hideLoadingOverlay(),
        showRoom(),
        send(PenaltyRoomScreen.STAND_IN_QUEUE, { ...penalty.createMyPlayer(), duration }),
        delay(duration),
        call(() => this.leaveQueue()),
        delay(LAST_CALL),
        send(PenaltyRoomScreen.STOP_QUEUE_TIMER),
        call(() => this.fallBackOnBot()),
      ],
    });
  }

  private leaveQueue(): void {
    if (this.penalty.isInQueue) this.gameSocket.emit(SocketCustomEvent.PenaltyEvent.CLIENT_LEAVE_QUEUE, null);
  }

  private fallBackOnBot(): void {
    if (!this.penalty.isInQueue) return;
    this.penalty.isInQueue = false;
    this.sendNotification(PenaltyGameNotifications.START_BOT_GAME);
  }
}
