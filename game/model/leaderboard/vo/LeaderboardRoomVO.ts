import type { ScheduleRoundVO } from '#game/model/schedule/vo/ScheduleRoundVO';
import type { LeaderboardTeamVO } from './LeaderboardTeamVO';

/** The table of a championship room or of a cup group. */
export interface LeaderboardRoomVO {
  list: LeaderboardTeamVO[];
  schedule: ScheduleRoundVO[];
  name?: string;
}
