import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { LobbyTournamentResultVO } from './LobbyTournamentResultVO';

/** One page of a schedule: the matches of a round, or a cup's final standing. */
export interface LobbyScheduleListVO {
  list?: LobbyMatchVO[];
  results?: LobbyTournamentResultVO[];
  /** The page is a cup's last round. */
  isFinal?: boolean;
}
