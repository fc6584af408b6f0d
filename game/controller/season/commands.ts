/*
 * Pairs the season notifications with their commands. SEASON_ENDED starts the scenario, whose
 * pause step names OPEN_SEASON_ENDED_WINDOW, so that command can count on loaded assets.
 * JUMP_AFTER_SEASON_END_WINDOW sends DATA_UPDATED itself when the lobby is current.
 * SEASON_INFO_RECEIVED only stores.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { HandleSeasonDataUpdatedCommand } from './HandleSeasonDataUpdatedCommand';
import { HandleSeasonEndedCommand } from './HandleSeasonEndedCommand';
import { HandleSeasonInfoReceivedCommand } from './HandleSeasonInfoReceivedCommand';
import { JumpAfterSeasonEndedWindowCommand } from './JumpAfterSeasonEndedWindowCommand';
import { OpenSeasonEndedWindowCommand } from './OpenSeasonEndedWindowCommand';

export const seasonCommands: CommandList = [
  [SeasonNotifications.SEASON_INFO_RECEIVED, HandleSeasonInfoReceivedCommand],
  [SeasonNotifications.SEASON_ENDED, HandleSeasonEndedCommand],
  [SeasonNotifications.OPEN_SEASON_ENDED_WINDOW, OpenSeasonEndedWindowCommand],
  [SeasonNotifications.JUMP_AFTER_SEASON_END_WINDOW, JumpAfterSeasonEndedWindowCommand],
  [SeasonNotifications.DATA_UPDATED, HandleSeasonDataUpdatedCommand],
];
