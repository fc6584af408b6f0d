/*
 * Hands the received friends to FriendsProxy. A missing body becomes an empty list, so setFriends
 * gets an array even then.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FriendsProxy } from '#game/model/social/FriendsProxy';
import type { SocialUserVO } from '#game/model/social/vo/SocialUserVO';

export class HandleSocialFriendsReceivedCommand extends SimpleCommand<SocialUserVO[] | undefined> {
  execute({ body: friends }: Notification<SocialUserVO[] | undefined>): void {
    this.facade.retrieveProxy(FriendsProxy).setFriends(friends ?? []);
  }
}
