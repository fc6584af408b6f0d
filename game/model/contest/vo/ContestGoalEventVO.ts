import type { ContestMatchGoalPointsVO } from './ContestMatchGoalPointsVO';
import type { ContestMatchGoalVO } from './ContestMatchGoalVO';

/** What a "contestGoalStrike" push says about one player's shot. */
export interface ContestGoalEventVO {
  isLeft: boolean;
  playerId: string;
  multiplier: number;
  playerDistance: number;
  success: boolean;
  playerPoints: number;
  playerPointsIncrement: number;
  goalPoints: ContestMatchGoalPointsVO;
  goals?: ContestMatchGoalVO[] | null;
}
