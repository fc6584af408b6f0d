import type { CommandList } from '#engine/framework/SimpleCommand';
import { SocialShareNotifications } from '#game/constants/social/SocialShareNotifications';
import { HandleGetReferralKeyResponseCommand } from './HandleGetReferralKeyResponseCommand';
import { OpenSocialSharingDialogCommand } from './OpenSocialSharingDialogCommand';
import { StartSocialSharingScenario } from './StartSocialSharingScenario';

export const sharingCommands: CommandList = [
  [SocialShareNotifications.START_SOCIAL_SHARING_SCENARIO, StartSocialSharingScenario],
  [SocialShareNotifications.OPEN_SHARE_DIALOG, OpenSocialSharingDialogCommand],
  [SocialShareNotifications.HANDLE_GET_REFERRAL_KEY_RESPONSE, HandleGetReferralKeyResponseCommand],
];
