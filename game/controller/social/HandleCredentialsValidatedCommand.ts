/*
 * Decides how a social login goes on once the credentials have been checked. Valid ones replace
 * the social proxy and free the inputs; otherwise the game switches accounts.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ValidateCredentialsReponseVO } from '#game/model/user/vo/ValidateCredentialsReponseVO';

export class HandleCredentialsValidatedCommand extends SimpleCommand<ValidateCredentialsReponseVO> {
  execute({ body: answer }: Notification<ValidateCredentialsReponseVO>): void {
    if (answer.areCredentialsValid) {
      this.sendNotification(SocialNetworkNotifications.REPLACE_SOCIAL_PROXY);
      this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, ScenarioNames.SOCIAL_LOGIN_SCENARIO);
    } else {
      // False means no new user, so the switch skips its first-session steps. Its own scenario
      // lifts the input block.
      this.sendNotification(SocialNetworkNotifications.SWITCH_ACCOUNTS, false);
    }
  }
}
