/*
 * Names the notifications of the social sharing flow and types the referral key response, whose
 * body is a `GetReferralKeyVO`. The other three get no body type here.
 */
import type { GetReferralKeyVO } from '#game/model/sharing/vo/GetReferralKeyVO';

export const SocialShareNotifications = {
  START_SOCIAL_SHARING_SCENARIO: 'socialSharingStartScenario',
  OPEN_SHARE_DIALOG: 'socialSharingOpenShareDialog',
  HANDLE_GET_REFERRAL_KEY_RESPONSE: 'socialSharingHandleGetReferralKeyResponse',
  SOCIAL_SHARE_STEP_COMPLETED: 'socialShareStepCompleted',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SocialShareNotifications.HANDLE_GET_REFERRAL_KEY_RESPONSE]: GetReferralKeyVO;
  }
}
