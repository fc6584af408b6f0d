import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { UserProxy } from '#game/model/user/UserProxy';

/**
 * Asks the server to merge this account into that of the platform being attached.
 * No command of this folder is registered: the game attaches or switches instead.
 */
export class SocialMergeAccountsCommand extends SimpleCommand {
  execute(): void {
    const current = this.facade.retrieveProxy(SocialNetworkProxy);
    const requested = this.facade.retrieveProxy<SocialNetworkProxy>(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    sendRequest(RequestType.MERGE_ACCOUNTS, {
      currentCred: this.facade.retrieveProxy(UserProxy).getCredentials(current.getNetworkType()),
      requestedCred: requested.createCredentials(),
      requestedName: requested.getUserInfo()?.fullName,
      requestedAvatar: requested.getUserInfo()?.avatarUrl,
    });
  }
}
