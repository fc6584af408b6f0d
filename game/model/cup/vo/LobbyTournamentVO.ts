import type { MatchType } from '#game/constants/contest/MatchType';
import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';

export interface LobbyTournamentVO {
  type: MatchType;
  /** An index into the schedule. */
  selectedDay: number;
  /** A day for each round, then the day of the results. */
  schedule: LobbyScheduleDayVO[];
  /** The country of the player's team. */
  region: string | undefined;
}
