import type { CommandList } from '#engine/framework/SimpleCommand';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { HandleSeasonEndedCommand } from './HandleSeasonEndedCommand';
import { HandleSeasonInfoReceivedCommand } from './HandleSeasonInfoReceivedCommand';
import { JumpAfterSeasonEndedWindowCommand } from './JumpAfterSeasonEndedWindowCommand';

export const seasonCommands: CommandList = [
  [SeasonNotifications.SEASON_INFO_RECEIVED, HandleSeasonInfoReceivedCommand],
  [SeasonNotifications.SEASON_ENDED, HandleSeasonEndedCommand],
  [SeasonNotifications.JUMP_AFTER_SEASON_END_WINDOW, JumpAfterSeasonEndedWindowCommand],
];
