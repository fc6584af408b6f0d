export const LoginInvitationWindowNotifications = {
  START_SCENARIO: 'loginInvitationStartScenario',
  CREATE_VIEW: 'loginInvitationCreateView',
  LOGIN_CLICKED: 'loginInvitationLoginClicked',
  CLOSE_CLICKED: 'loginInvitationCloseClicked',
} as const;
