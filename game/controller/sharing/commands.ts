/*
 * Binds the sharing notifications in two lists, one for the flow and its key, one for the window.
 * A share click passes through both: SHARE_CLICKED reaches the click command, which sends
 * OPEN_SHARE_DIALOG, and this reaches the dialog command. The key takes another way, from the
 * scenario's request through the response command into SocialSharingProxy.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { AddFriendsWindowNotifications } from '#game/constants/sharing/AddFriendsWindowNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { CreateAddFriendsWindowViewCommand } from './CreateAddFriendsWindowViewCommand';
import { HandleAddFriendsWindowCloseClickedCommand } from './HandleAddFriendsWindowCloseClickedCommand';
import { HandleAddFriendsWindowShareClickedCommand } from './HandleAddFriendsWindowShareClickedCommand';
import { HandleGetReferralKeyResponseCommand } from './HandleGetReferralKeyResponseCommand';
import { OpenSocialSharingDialogCommand } from './OpenSocialSharingDialogCommand';
import { StartSocialSharingScenario } from './StartSocialSharingScenario';

export const sharingCommands: CommandList = [
  [SocialShareNotifications.START_SOCIAL_SHARING_SCENARIO, StartSocialSharingScenario],
  [SocialShareNotifications.OPEN_SHARE_DIALOG, OpenSocialSharingDialogCommand],
  [SocialShareNotifications.HANDLE_GET_REFERRAL_KEY_RESPONSE, HandleGetReferralKeyResponseCommand],
];

/**
 * The start-up table takes each exported value of this module, so a second list needs no further
 * wiring.
 */
export const addFriendsWindowCommands: CommandList = [
  [AddFriendsWindowNotifications.CREATE_VIEW, CreateAddFriendsWindowViewCommand],
  [AddFriendsWindowNotifications.CLOSE_CLICKED, HandleAddFriendsWindowCloseClickedCommand],
  [AddFriendsWindowNotifications.SHARE_CLICKED, HandleAddFriendsWindowShareClickedCommand],
];
