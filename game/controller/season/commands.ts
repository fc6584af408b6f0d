import type { CommandList } from '#engine/framework/SimpleCommand';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { HandleSeasonEndedCommand } from './HandleSeasonEndedCommand';
import { HandleSeasonInfoReceivedCommand } from './HandleSeasonInfoReceivedCommand';

export const seasonCommands: CommandList = [
  [SeasonNotifications.SEASON_INFO_RECEIVED, HandleSeasonInfoReceivedCommand],
  [SeasonNotifications.SEASON_ENDED, HandleSeasonEndedCommand],
];
