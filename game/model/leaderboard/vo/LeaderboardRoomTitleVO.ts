/*
 * A room's season title, with the match title in two layouts.
 */
import type { LobbySeasonTitleVO } from '#game/model/lobby/vo/LobbySeasonTitleVO';

export interface LeaderboardRoomTitleVO extends LobbySeasonTitleVO {
  singleLineTitle: string;
  multipleLinesTitle: string;
}
