/*
 * Handles the tap on a target. The targets fade and the UI locks at once, then the outcome comes
 * from one of two sources: a tutorial supplies a prepared script that is dealt onto the visible
 * targets, and a normal game asks the server. The scripted result goes out as
 * HANDLE_PASS_RESPONSE, so the same command that handles answers plays it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import type { PassTargetClickedVO } from '#game/model/minigame/pass/vo/PassTargetClickedVO';
import { sendRequestFor } from '#game/model/network/requests';
import { goodsValue } from '#game/model/score/goodsValue';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { dismissHints } from '../tutorialHints';

/** Whoever is tapped gets the scripted outcome, and the others share the rest in its order. */
function dealOptions(
  script: PassMinigameResultVO,
  { target, activeTargets }: PassTargetClickedVO,
): PassMinigameResultVO {
  // Filtered by position and not by value, so an equal option elsewhere in the script stays
  // available.
  const rest = script.options.filter((_, index) => index !== script.targetId);
  const options: PassMinigameResultVO['options'] = [];
  // With script options A, B, C, script target 1, active targets 0, 2, 3 and a tap on 2, the rest
  // is A, C. Target 0 gets A, 2 gets B and 3 gets C, while index 1 stays empty. Once the rest has
  // run out, further targets get undefined.
  for (const shown of activeTargets) options[shown] = shown === target ? script.options[script.targetId] : rest.shift();
  // The target must move along with its option, because the response command looks up the reward
  // by targetId.
  return { ...script, options, targetId: target };
}

export class HandlePassMinigameTargetClickedCommand extends SimpleCommand<PassTargetClickedVO> {
  execute({ body: pick }: Notification<PassTargetClickedVO>): void {
    this.sendNotification(PassMinigameNotifications.PLAY_TARGETS_FADE);
    // Keeps a second target from being picked during this stage; the lock is lifted when a later
    // appearance has completed.
    this.sendNotification(PassMinigameNotifications.SET_UI_LOCKED, true);
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    if (tutorial.isTutorialActive) this.answerFromScript(tutorial, pick);
    else this.askServer(pick);
  }

  private askServer({ target, activeTargets }: PassTargetClickedVO): void {
    const game = this.facade.retrieveProxy(GameProxy);
    // The scenario's start sets this to 1, and a missing value counts as 1 too. The first pick
    // reports stage 1 and leaves 2 for the next.
    const stage = game.passMinigameStage ?? 1;
    game.passMinigameStage = stage + 1;
    const event = `${MonitoringFunnelEvent.MainGameFlow.PASS_MINIGAME_STAGE}${stage}`;
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, event);
    // Stays up until the answer is shown, when the response command removes it.
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    // The active targets go along with the choice, so the request tells which ones were on offer.
    const body = { targetId: target, activeTargets };
    sendRequestFor(ScenarioNames.PASS_MINIGAME_SCENARIO, RequestType.PASS_MINIGAME, body);
  }

  private answerFromScript(tutorial: TutorialProxy, pick: PassTargetClickedVO): void {
    dismissHints();
    const script = tutorial.getPassResult();
    if (!script) return;
    const result = dealOptions(script, pick);
    // Read from the dealt options at the tapped index, so it is the scripted option's distance
    // whichever target was tapped.
    const metres = goodsValue(result.options[pick.target]?.reward, GoodsType.DISTANCE);
    // No request is made on this path, so the score is raised locally, before the response starts
    // its animation.
    this.facade.retrieveProxy(ContestProxy).incrementMyScore(metres);
    this.sendNotification(PassMinigameNotifications.HANDLE_PASS_RESPONSE, result);
    // A script serves one pick; the next stage needs a new one to be set.
    tutorial.setPassResult(undefined);
  }
}
