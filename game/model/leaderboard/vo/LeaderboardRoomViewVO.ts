/*
 * A room's table as shown, with its title and the days of its schedule. The type is that of the
 * league when no room was selected, so it is filled in any case.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { BaseLeaderboardViewVO } from './BaseLeaderboardViewVO';
import type { LeaderboardRoomLineViewVO } from './LeaderboardRoomLineViewVO';
import type { LeaderboardRoomTitleVO } from './LeaderboardRoomTitleVO';
import type { LeaderboardScheduleViewVO } from './LeaderboardScheduleViewVO';

export interface LeaderboardRoomViewVO extends BaseLeaderboardViewVO<LeaderboardRoomLineViewVO> {
  type: MatchType;
  title: LeaderboardRoomTitleVO;
  schedule: LeaderboardScheduleViewVO[];
  /** -1 for an empty schedule. */
  currentDayIndex: number;
}
