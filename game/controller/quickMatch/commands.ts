import type { CommandList } from '#engine/framework/SimpleCommand';
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { CreateQuickMatchInfoWindowCommand } from './CreateQuickMatchInfoWindowCommand';
import { HandleQuickMatchNewAnnouncementCommand } from './HandleQuickMatchNewAnnouncementCommand';
import { HandleQuickMatchPlayerJoinedCommand } from './HandleQuickMatchPlayerJoinedCommand';
import { HandleQuickMatchResponseCommand } from './HandleQuickMatchResponseCommand';
import { StartQuickMatchInfoWindowCommand } from './StartQuickMatchInfoWindowCommand';

export const quickMatchCommands: CommandList = [
  [QuickMatchNotifications.HANDLE_RESPONSE, HandleQuickMatchResponseCommand],
  [QuickMatchNotifications.HANDLE_NEW_ANNOUNCEMENT, HandleQuickMatchNewAnnouncementCommand],
  [QuickMatchNotifications.PLAYER_JOINED, HandleQuickMatchPlayerJoinedCommand],
  [QuickMatchInfoWindowNotificiations.START_SCENARIO, StartQuickMatchInfoWindowCommand],
  [QuickMatchInfoWindowNotificiations.CREATE_VIEW, CreateQuickMatchInfoWindowCommand],
];
