/*
 * Ties the login notifications to the commands that handle them. An attach passes through several
 * rows: LOGIN_TO starts the scenario, HANDLE_SOCIAL_LOGIN_COMPLETED ends it, and from there
 * REPLACE_SOCIAL_PROXY and UPDATE_SOCIAL_LOCAL_STORAGE put the new platform in place. The commands
 * call each other only by notification, so a row left out would break the chain without a compile
 * error.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoginNotifications } from '#game/constants/login/LoginNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { HandleLoginResponseCommand } from './HandleLoginResponseCommand';
import { HandleLoginResponseFailedCommand } from './HandleLoginResponseFailedCommand';
import { HandleSocialLoginCompletedCommand } from './HandleSocialLoginCompletedCommand';
import { HandleSocialLoginFailedCommand } from './HandleSocialLoginFailedCommand';
import { HandleSocialPlatformSelectedCommand } from './HandleSocialPlatformSelectedCommand';
import { ReplaceSocialProxyCommand } from './ReplaceSocialProxyCommand';
import { SocialLoginCommand } from './SocialLoginCommand';
import { SocialLogoutCommand } from './SocialLogoutCommand';
import { UpdateSocialLocalStorageCommand } from './UpdateSocialLocalStorageCommand';

/**
 * Each row pairs one notification with one command. The body type a command expects is not visible
 * here, so a sender has to match the command's own type parameter.
 */
export const loginCommands: CommandList = [
  [ApplicationNotifications.LOGIN_REQUEST_RECEIVED, HandleLoginResponseCommand],
  [ApplicationNotifications.LOGIN_REQUEST_FAILED, HandleLoginResponseFailedCommand],
  [LoginNotifications.SOCIAL_PLATFORM_SELECTED, HandleSocialPlatformSelectedCommand],
  [SocialNetworkNotifications.UPDATE_SOCIAL_LOCAL_STORAGE, UpdateSocialLocalStorageCommand],
  [SocialNetworkNotifications.LOGIN_TO, SocialLoginCommand],
  [SocialNetworkNotifications.LOGOUT, SocialLogoutCommand],
  [SocialNetworkNotifications.HANDLE_SOCIAL_LOGIN_COMPLETED, HandleSocialLoginCompletedCommand],
  [SocialNetworkNotifications.HANDLE_SOCIAL_LOGIN_FAILED, HandleSocialLoginFailedCommand],
  [SocialNetworkNotifications.REPLACE_SOCIAL_PROXY, ReplaceSocialProxyCommand],
];
