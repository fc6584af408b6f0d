import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, runScenario, skippableRequest } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';

/** Starts a turn. The panel stays locked until the turn's scenario has ended. */
export class SendGoRequestCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(LowerUINotifications.SET_LOCKED, true);
    this.facade.retrieveProxy(GoResultProxy).clear();
    this.facade.retrieveProxy(GameActionProxy).clear();

    const body = this.facade.retrieveProxy(ContestProxy).fillCurrentSegmentData({
      multiplier: this.facade.retrieveProxy(GoProcessProxy).selectedMultiplier,
      playersNearby: this.facade.retrieveMediator(GameControllerMediator)?.getPlayersNearby() ?? null,
    });
    runScenario({
      steps: [
        blockInputs(OverlayRequests.GO, false, GoProcessProxy.ALLOWED_NOTIFICATIONS),
        skippableRequest(RequestType.GO, () => body),
      ],
    });
  }
}
