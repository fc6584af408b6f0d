import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';

/** Refreshes one side's score, and shows the goal if there is one. */
export interface UpdateGoalPoinsVO {
  goal?: ContestMatchGoalVO;
  isMyTeam: boolean;
}
