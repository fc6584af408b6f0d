/*
 * Stores a friends list and, apart from it, one random friend with a level. setFriends replaces
 * the list but leaves those two fields as they are, so whoever sets a new list must renew them
 * too.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { SocialUserVO } from './vo/SocialUserVO';

/** The player's friends on the login platform. */
export class FriendsProxy extends ModelProxy {
  static readonly NAME = ProxyNames.FRIENDS;

  randomFriend: SocialUserVO | undefined;
  randomFriendLevel: number | undefined;

  private friends: readonly SocialUserVO[] = [];

  constructor() {
    super(FriendsProxy.NAME);
  }

  setFriends(friends: readonly SocialUserVO[]): void {
    this.friends = friends;
  }

  getFriends(): readonly SocialUserVO[] {
    return this.friends;
  }
}
