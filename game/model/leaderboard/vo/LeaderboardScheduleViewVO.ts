import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import type { LobbyScheduleListVO } from '#game/model/schedule/vo/LobbyScheduleListVO';

/** One day of a room's schedule. */
export interface LeaderboardScheduleViewVO {
  list: LobbyScheduleListVO;
  round: LobbyScheduleDayVO;
}
