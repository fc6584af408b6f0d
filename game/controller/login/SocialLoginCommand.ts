/*
 * Runs the attach as a scenario: it creates the platform under a temporary name, logs in to the
 * server with it and hands over to HandleSocialLoginCompletedCommand. The main platform stays
 * registered until then, so a failed attach can drop the temporary one alone.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { blockInputs, runScenario, send, showLoadingOverlay, unblockInputs } from '#game/model/actions/steps';
import { CreateTemporarySocialPlatformAction } from '#game/model/login/CreateTemporarySocialPlatformAction';
import { ServerLoginAction } from '#game/model/login/ServerLoginAction';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

/** Attaches a platform to the account, without leaving the lobby. */
export class SocialLoginCommand extends SimpleCommand<SocialPlatformType> {
  execute({ body: platform }: Notification<SocialPlatformType>): void {
    // Nothing happens if the main platform is already of this type. With no platform registered
    // the comparison is with undefined, and the attach goes ahead.
    if (this.facade.findProxy(SocialNetworkProxy)?.getNetworkType() === platform) return;
    const name = ScenarioNames.SOCIAL_LOGIN_SCENARIO;
    runScenario({
      name,
      steps: [
        blockInputs(name),
        showLoadingOverlay(),
        new CreateTemporarySocialPlatformAction(platform),
        new ServerLoginAction(true),
        unblockInputs(name),
        send(SocialNetworkNotifications.HANDLE_SOCIAL_LOGIN_COMPLETED),
      ],
    });
  }
}
