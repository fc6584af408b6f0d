/*
 * Names the notifications for social login, logout, friends and the merging or switching of
 * accounts, and types the bodies of five of them. Login and the local storage update are told the
 * platform as a `SocialPlatformType`, while the result of a merge arrives under separate names for
 * response and error.
 */
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { NetworkError } from '#game/model/network/NetworkError';
import type { MergeAccountsResponseVO } from '#game/model/user/vo/MergeAccountsResponseVO';

export const SocialNetworkNotifications = {
  UPDATE_SOCIAL_LOCAL_STORAGE: 'updateSocialLocalStorage',
  LOGIN_TO: 'socialLoginTo',
  LOGOUT: 'socialLogout',
  HANDLE_SOCIAL_LOGIN_COMPLETED: 'socialHandleLoginCompleted',
  HANDLE_SOCIAL_LOGIN_FAILED: 'socialHandleLoginFailed',
  REPLACE_SOCIAL_PROXY: 'socialReplaceProxy',
  FRIENDS_RECEIVED: 'socialFriendsReceived',
  HANDLE_SOCIAL_USER_DATA_RESPONSE: 'socialHandleUserDataResponse',
  MERGE_ACCOUNTS: 'socialMergeAccounts',
  SWITCH_ACCOUNTS: 'socialSwitchAccounts',
  CANCEL_ACCOUNT_MERGE: 'socialCancelAccountMerge',
  HANDLE_MERGE_LIMIT_REACHED: 'socialHandleLimitReached',
  HANDLE_MERGE_RESPONSE: 'socialHandleMergeResponse',
  HANDLE_CREDENTIAL_VALIDATION_RESPONSE: 'socialHandleCredentialValidationResponse',
  HANDLE_MERGE_ERROR: 'socialHandleMergeError',
  REPORT_USER_CREATED: 'socialReportUserCreated',
  HANDLE_USER_CREATED_RESPONSE: 'socialHandleUserCreatedResponse',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SocialNetworkNotifications.UPDATE_SOCIAL_LOCAL_STORAGE]: SocialPlatformType;
    /**
     * The type also admits GUEST and STAGE_GUEST, so a handler can't assume a social network
     * account.
     */
    [SocialNetworkNotifications.LOGIN_TO]: SocialPlatformType;
    [SocialNetworkNotifications.SWITCH_ACCOUNTS]: boolean;
    [SocialNetworkNotifications.HANDLE_MERGE_RESPONSE]: MergeAccountsResponseVO;
    /**
     * The error is required, so a sender must have a `NetworkError` to pass.
     */
    [SocialNetworkNotifications.HANDLE_MERGE_ERROR]: NetworkError;
  }
}
