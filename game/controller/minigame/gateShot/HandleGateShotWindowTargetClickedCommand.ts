/*
 * Handles the tap on a target. In a tutorial the script gives the outcome, which goes out at once
 * as HANDLE_RESPONSE; otherwise the target is sent as a request under a loading overlay, which the
 * response command removes.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { GateShotTarget } from '#game/constants/minigame/gateShot/GateShotTarget';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import { sendRequestFor } from '#game/model/network/requests';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { dismissHints } from '../tutorialHints';

/** A script only says how many shields there are. They are placed so that the picked target has its outcome. */
function placeShields({ opponentShields, success }: GateShotResultVO, picked: GateShotTarget): number[] {
  // The picked target is kept out of the shuffle, so that chance decides only about the others.
  const others = ArrayUtils.shuffle(ArrayUtils.numericEnumValues(GateShotTarget).filter((other) => other !== picked));
  // With two shields, a goal puts them on two other targets, while a miss puts one on the picked
  // target and one on another. A miss needs at least one shield in the script, as slice(0, 0)
  // would leave the picked target open.
  return (success ? others : [picked, ...others]).slice(0, opponentShields.length);
}

/** Does not ask the input gate: the window takes one tap only, and could never be left if that one were refused. */
export class HandleGateShotWindowTargetClickedCommand extends SimpleCommand<GateShotTarget> {
  execute({ body: targetId }: Notification<GateShotTarget>): void {
    dismissHints();
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    if (tutorial.isTutorialActive) {
      this.answerFromScript(tutorial, targetId);
      return;
    }
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    sendRequestFor(ScenarioNames.GATE_SHOT_SCENARIO, RequestType.GATE_SHOT, { targetId });
  }

  private answerFromScript(tutorial: TutorialProxy, target: GateShotTarget): void {
    const script = tutorial.getGateShotResult();
    if (!script) return;
    const contests = this.facade.retrieveProxy(ContestProxy);
    // Adding the negated score brings it to zero, as in 3 + (-3) = 0. This runs before the
    // response, so that nothing booked there is wiped out.
    if (tutorial.gateShotResetToZero) contests.incrementMyScore(-contests.getMyScore());
    const result = { ...script, opponentShields: placeShields(script, target) };
    this.sendNotification(GateShotNotifications.HANDLE_RESPONSE, result);
    // Cleared after use, so that one script answers one shot only.
    tutorial.setGateShotResult(undefined);
  }
}
