/*
 * Finishes an attach once the server has answered. The temporary platform becomes the main one in
 * either case, and then accountAttached decides the path. If the account was kept, a scenario
 * fetches the player's data again and redraws the lobby without a reload. If the platform belongs
 * to another account, the local player is forgotten and the application reloads, so that nothing
 * of the old account stays in memory.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { forgetPlayer } from '#game/controller/user/forgetPlayer';
import type { ModelAction } from '#game/model/actions/ModelAction';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  request,
  runScenario,
  send,
  sendEvaluated,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import { UserProxy } from '#game/model/user/UserProxy';

const { LoginInvitationFlow } = MonitoringFunnelEvent;

/** The end of an attach: the platform has either joined this account, or turned out to belong to another. */
export class HandleSocialLoginCompletedCommand extends SimpleCommand {
  execute(): void {
    // Handled by ReplaceSocialProxyCommand, which also stores the platform as the last one used.
    // It stands before the branch because both outcomes go on with the new platform.
    this.sendNotification(SocialNetworkNotifications.REPLACE_SOCIAL_PROXY);
    if (this.facade.retrieveProxy(UserProxy).accountAttached) {
      this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, LoginInvitationFlow.ACCOUNT_ATTACHED);
      this.refreshPlayer();
    } else {
      this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, LoginInvitationFlow.ACCOUNT_SWITCHED);
      // Has to precede the reload, so that the next start does not pick up the player who was just
      // left.
      forgetPlayer();
      this.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    }
  }

  /**
   * Runs under the name of the attach itself, whose last step led here. Until it ends,
   * HandleLoginResponseCommand would still take a login for an attach, and abandonLogin would stop
   * this scenario too.
   */
  private refreshPlayer(): void {
    const name = ScenarioNames.SOCIAL_LOGIN_SCENARIO;
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    // May be missing, and then no decrement is set. With a stamina reward of 5, the decrement
    // holds back 5 until the three requests are through, and is then cleared. For a reward of
    // another type the step is just false, while the clearing step runs regardless.
    const reward = this.facade.retrieveProxy(SocialConfigProxy).getSocialPlatformConnectionReward();
    runScenario({
      name,
      steps: [
        blockInputs(name),
        showLoadingOverlay(),
        // The server has paid the reward already; the counter shows it only once everything has arrived.
        reward?.type === GoodsType.STAMINA && call(() => stamina.setTemporaryDecrement(reward.value)),
        request(RequestType.GET_PLAYER_INFO),
        request(RequestType.GET_SCORE),
        request(RequestType.GET_REFERRAL_KEY),
        call(() => stamina.clearTemporaryDecrement()),
        this.updateCounter(GoodsType.STAMINA),
        this.updateCounter(GoodsType.GOLD),
        send(StaminaNotifications.UPDATE_VIEW),
        // The platform's picture takes the place of the built-in face.
        send(LobbySceneNotifications.PlayerScreen.UPDATE_GENERAL_INFO),
        send(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA),
        hideLoadingOverlay(),
        unblockInputs(name),
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.LOGIN_INVITATION_WINDOW_SCENARIO),
      ],
    });
  }

  /**
   * Builds a step that reads the balance when it runs, not when the list is put together. The list
   * exists before GET_SCORE is sent, so a value read at once would be the old balance.
   */
  private updateCounter(type: GoodsType): ModelAction {
    const score = this.facade.retrieveProxy(ScoreProxy);
    return sendEvaluated(ScoreNotifications.UPDATE_COUNTER, () => ({ type, value: score.getGoodsBalance(type) }));
  }
}
