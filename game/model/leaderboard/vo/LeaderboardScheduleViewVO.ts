import type { LobbyScheduleDayVO } from '#game/model/cup/vo/LobbyScheduleDayVO';
import type { LobbyScheduleListVO } from '#game/model/cup/vo/LobbyScheduleListVO';

/** One day of a room's schedule. */
export interface LeaderboardScheduleViewVO {
  list: LobbyScheduleListVO;
  round: LobbyScheduleDayVO;
}
