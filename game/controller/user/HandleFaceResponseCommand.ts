/*
 * Stores the avatar address that a face request has brought. An undefined or empty one is ignored,
 * so the address already held stays.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UserProxy } from '#game/model/user/UserProxy';

export class HandleFaceResponseCommand extends SimpleCommand<string | undefined> {
  execute({ body: avatarUrl }: Notification<string | undefined>): void {
    if (avatarUrl) this.facade.retrieveProxy(UserProxy).setAvatarUrl(avatarUrl);
  }
}
