/*
 * Stores the key from the server's answer in SocialSharingProxy, where the scenario looks before
 * requesting one and the dialog command before sharing.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import type { GetReferralKeyVO } from '#game/model/sharing/vo/GetReferralKeyVO';

export class HandleGetReferralKeyResponseCommand extends SimpleCommand<GetReferralKeyVO> {
  execute({ body }: Notification<GetReferralKeyVO>): void {
    this.facade.retrieveProxy(SocialSharingProxy).referralKey = body.key;
  }
}
