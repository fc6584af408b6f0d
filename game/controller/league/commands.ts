/*
 * Binds the league room response to the command that distributes its parts to the other areas.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LeagueNotifications } from '#game/constants/league/LeagueNotifications';
import { HandleLeagueRoomInfoResponseCommand } from './HandleLeagueRoomInfoResponseCommand';

export const leagueCommands: CommandList = [
  [LeagueNotifications.HANDLE_ROOM_INFO_RESPONSE, HandleLeagueRoomInfoResponseCommand],
];
