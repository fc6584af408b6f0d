/*
 * Applies the server's answer to an account merge. An unchanged player keeps the running game,
 * with new credentials and a fresh score; a changed one leads to an account switch.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { call, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import type { MergeAccountsResponseVO } from '#game/model/user/vo/MergeAccountsResponseVO';

export class HandleSocialMergeResponseCommand extends SimpleCommand<MergeAccountsResponseVO> {
  execute({ body: answer }: Notification<MergeAccountsResponseVO>): void {
    // This comes before the branch, so a new guid is taken over on both paths.
    if (answer.newGuid) this.facade.retrieveProxy(MonitoringProxy).overwriteGuid(answer.newGuid);
    if (!answer.isPlayerUnchanged) {
      this.sendNotification(SocialNetworkNotifications.SWITCH_ACCOUNTS, false);
      return;
    }
    // Stored before the scenario starts, so the score request in it comes after the new
    // credentials.
    this.facade.retrieveProxy(UserProxy).setCredentials(answer.userCredentials);
    const name = ScenarioNames.SOCIAL_LOGIN_SCENARIO;
    // The score view is updated after the request for the score, and the inputs are freed after
    // both. The delayed notification is checked last.
    runScenario({
      name,
      steps: [
        send(SocialNetworkNotifications.REPLACE_SOCIAL_PROXY),
        request(RequestType.GET_SCORE),
        send(ScoreNotifications.UPDATE_VIEW_SCORE),
        unblockInputs(name),
        call(() => this.facade.retrieveProxy(LoadingProxy).checkDelayedNotification()),
      ],
    });
  }
}
