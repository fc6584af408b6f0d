/*
 * Moves the temporary platform proxy to the main name, then makes sure the user has credentials
 * for it and stores its type for later starts.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { UserProxy } from '#game/model/user/UserProxy';

/** Makes the attached platform the main one. The old one is dropped without a sign-out. */
export class ReplaceSocialProxyCommand extends SimpleCommand {
  execute(): void {
    const proxy = this.facade.retrieveProxy<SocialNetworkProxy>(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    this.facade.removeProxy(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    this.facade.removeProxy(SocialNetworkProxy.NAME);
    // registerProxy gets no name of its own, so the proxy has to be renamed before it is
    // registered.
    proxy.proxyName = SocialNetworkProxy.NAME;
    this.facade.registerProxy(proxy);

    const user = this.facade.retrieveProxy(UserProxy);
    // Credentials already held for this network type are kept, so none are added twice.
    if (!user.getCredentials(proxy.getNetworkType())) user.addCredentials(proxy.createCredentials());
    this.sendNotification(SocialNetworkNotifications.UPDATE_SOCIAL_LOCAL_STORAGE, proxy.getNetworkType());
  }
}
