/*
 * Shares only once a referral key is stored; with none, or an empty one, the request is dropped.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';

export class OpenSocialSharingDialogCommand extends SimpleCommand {
  execute(): void {
    const sharing = this.facade.retrieveProxy(SocialSharingProxy);
    if (sharing.referralKey) sharing.share();
  }
}
