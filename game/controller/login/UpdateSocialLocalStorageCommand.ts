/*
 * Writes the chosen platform to the login storage. Both the login screen and a finished attach
 * come through here, so the two store it in the same way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';

/** Remembers the platform that later starts log in with. */
export class UpdateSocialLocalStorageCommand extends SimpleCommand<SocialPlatformType> {
  execute({ body: platform }: Notification<SocialPlatformType>): void {
    this.facade.retrieveProxy(LoginLocalStorageProxy).lastLoginPlatform = platform;
  }
}
