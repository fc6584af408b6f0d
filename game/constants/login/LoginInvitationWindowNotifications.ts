/*
 * Names the messages of the login invitation window and types their bodies: starting the scenario
 * and creating the view carry a flag, and a login click carries the social platform.
 */
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';

export const LoginInvitationWindowNotifications = {
  START_SCENARIO: 'loginInvitationStartScenario',
  CREATE_VIEW: 'loginInvitationCreateView',
  LOGIN_CLICKED: 'loginInvitationLoginClicked',
  CLOSE_CLICKED: 'loginInvitationCloseClicked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LoginInvitationWindowNotifications.START_SCENARIO]: boolean;
    [LoginInvitationWindowNotifications.CREATE_VIEW]: boolean;
    [LoginInvitationWindowNotifications.LOGIN_CLICKED]: SocialPlatformType;
  }
}
