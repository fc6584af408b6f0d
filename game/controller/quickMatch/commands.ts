/*
 * Ties the quick match notifications to their commands. A room response or an announcement fills
 * QuickMatchProxy, and a joining player is entered in the contest. Both windows follow the same
 * path: START_SCENARIO loads the assets and sends CREATE_VIEW, whose command builds and registers
 * the window, so CREATE_VIEW relies on the assets being loaded. The ranking window also has
 * UPDATE, which recomputes its data; it is sent when the window is created and again when a new
 * player is entered while the window is open.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { CreateQuickMatchInfoWindowCommand } from './CreateQuickMatchInfoWindowCommand';
import { CreateQuickMatchRankingWindowCommand } from './CreateQuickMatchRankingWindowCommand';
import { HandleQuickMatchNewAnnouncementCommand } from './HandleQuickMatchNewAnnouncementCommand';
import { HandleQuickMatchPlayerJoinedCommand } from './HandleQuickMatchPlayerJoinedCommand';
import { HandleQuickMatchResponseCommand } from './HandleQuickMatchResponseCommand';
import { StartQuickMatchInfoWindowCommand } from './StartQuickMatchInfoWindowCommand';
import { StartQuickMatchRankingWindowScenarioCommand } from './StartQuickMatchRankingWindowScenarioCommand';
import { UpdateQuickMatchRankingWindowCommand } from './UpdateQuickMatchRankingWindowCommand';

export const quickMatchCommands: CommandList = [
  [QuickMatchNotifications.HANDLE_RESPONSE, HandleQuickMatchResponseCommand],
  [QuickMatchNotifications.HANDLE_NEW_ANNOUNCEMENT, HandleQuickMatchNewAnnouncementCommand],
  [QuickMatchNotifications.PLAYER_JOINED, HandleQuickMatchPlayerJoinedCommand],
  [QuickMatchRankingWindowNotifications.START_SCENARIO, StartQuickMatchRankingWindowScenarioCommand],
  [QuickMatchRankingWindowNotifications.CREATE_VIEW, CreateQuickMatchRankingWindowCommand],
  [QuickMatchRankingWindowNotifications.UPDATE, UpdateQuickMatchRankingWindowCommand],
  [QuickMatchInfoWindowNotificiations.START_SCENARIO, StartQuickMatchInfoWindowCommand],
  [QuickMatchInfoWindowNotificiations.CREATE_VIEW, CreateQuickMatchInfoWindowCommand],
];
