import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { abandonLogin, dropPlatform } from './abandonLogin';

/** A sign-in that failed or was cancelled, on the login screen or during an attach. The stored platform stays. */
export class HandleSocialLoginFailedCommand extends SimpleCommand {
  execute(): void {
    const isAttaching = this.facade.hasProxy(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    dropPlatform(SocialNetworkProxy.nameFor(isAttaching));
    abandonLogin();
    this.sendNotification(LoadingSceneNotifications.OPEN_LOGIN_SCREEN);
  }
}
