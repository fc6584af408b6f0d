import type { ContestMatchGoalPointsVO } from '#game/model/contest/vo/ContestMatchGoalPointsVO';
import type { TutorialAvailableMinigameVO } from './TutorialAvailableMinigameVO';

export interface TutorialMatchVO {
  id: number;
  startPosition?: number;
  /** How many of the module's `myTeam` take part. */
  playersL: number;
  /** How many of its `enemyTeam` do. */
  playersR: number;
  formation: number;
  goalPointsL: ContestMatchGoalPointsVO;
  goalPointsR: ContestMatchGoalPointsVO;
  availableMinigames: (TutorialAvailableMinigameVO | null)[];
}
