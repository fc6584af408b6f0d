import type { UpperUIGoalPointsStatsPlayerVO } from './UpperUIGoalPointsStatsPlayerVO';

/** Who has earned the points in one side's gauge. */
export interface UpperUIGoalPointsStatsVO {
  isLeft: boolean;
  isMyTeam: boolean;
  currentPoints: number;
  maxPoints: number;
  team: UpperUIGoalPointsStatsPlayerVO[];
}
