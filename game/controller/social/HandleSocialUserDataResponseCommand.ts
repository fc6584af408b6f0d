/*
 * Keeps the level from the answer as the random friend's level in FriendsProxy, replacing the one
 * before. No view is told of it here.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FriendsProxy } from '#game/model/social/FriendsProxy';
import type { GetSocialUserDataResponseVO } from '#game/model/social/vo/GetSocialUserDataResponseVO';

export class HandleSocialUserDataResponseCommand extends SimpleCommand<GetSocialUserDataResponseVO> {
  execute({ body }: Notification<GetSocialUserDataResponseVO>): void {
    this.facade.retrieveProxy(FriendsProxy).randomFriendLevel = body.level;
  }
}
