/*
 * Judges from the first side's view: 2 and 1 make a win.
 */
import { ContestResultType } from '#game/constants/contest/ContestResultType';

export function resultOf(myGoals: number, opponentGoals: number): ContestResultType {
  if (myGoals === opponentGoals) return ContestResultType.DRAW;
  return myGoals > opponentGoals ? ContestResultType.WIN : ContestResultType.LOSS;
}
