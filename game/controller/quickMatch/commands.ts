import type { CommandList } from '#engine/framework/SimpleCommand';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { HandleQuickMatchNewAnnouncementCommand } from './HandleQuickMatchNewAnnouncementCommand';
import { HandleQuickMatchPlayerJoinedCommand } from './HandleQuickMatchPlayerJoinedCommand';
import { HandleQuickMatchResponseCommand } from './HandleQuickMatchResponseCommand';

export const quickMatchCommands: CommandList = [
  [QuickMatchNotifications.HANDLE_RESPONSE, HandleQuickMatchResponseCommand],
  [QuickMatchNotifications.HANDLE_NEW_ANNOUNCEMENT, HandleQuickMatchNewAnnouncementCommand],
  [QuickMatchNotifications.PLAYER_JOINED, HandleQuickMatchPlayerJoinedCommand],
];
