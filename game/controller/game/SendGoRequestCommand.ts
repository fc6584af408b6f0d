/*
 * Clears the results of the last turn, opens a named scenario that blocks input and then pauses,
 * and sends the turn's request under that scenario's name. The pause is given no notification of
 * its own, so the scenario rests there until something outside this command continues it by name.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, pause, runScenario } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { sendRequestFor } from '#game/model/network/requests';
import { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';

const SCENARIO = ScenarioNames.GO_SCENARIO;

/** Starts a turn. The panel stays locked until the turn's scenario has ended. */
export class SendGoRequestCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(LowerUINotifications.SET_LOCKED, true);
    this.facade.retrieveProxy(GoResultProxy).clear();
    this.facade.retrieveProxy(GameActionProxy).clear();

    // The current contest adds its segment data to these two values. The nearby players become
    // null, not undefined, when the game controller's mediator is not registered.
    const body = this.facade.retrieveProxy(ContestProxy).fillCurrentSegmentData({
      multiplier: this.facade.retrieveProxy(GoProcessProxy).selectedMultiplier,
      playersNearby: this.facade.retrieveMediator(GameControllerMediator)?.getPlayersNearby() ?? null,
    });
    // Started before the request goes out, so the scenario already exists when the request is sent
    // in its name.
    runScenario({
      name: SCENARIO,
      steps: [blockInputs(OverlayRequests.GO, false, GoProcessProxy.ALLOWED_NOTIFICATIONS), pause()],
    });
    sendRequestFor(SCENARIO, RequestType.GO, body);
  }
}
