/*
 * Keeps one player's distances as a list with one entry per multiplier, next to the goal points.
 * Reading and writing a distance share one lookup, which is what stops `setScore` from adding a
 * second entry for the same multiplier.
 */
import type { ContestParticipantScoreVO } from './ContestParticipantScoreVO';
import type { PlayerGoalPointsVO } from './PlayerGoalPointsVO';

/** One player in one segment. */
export class ContestParticipantVO implements PlayerGoalPointsVO {
  emoji?: number;
  multiplierScore: ContestParticipantScoreVO[] = [];
  goalPoints = 0;
  /** Goal points over the whole segment. */
  totalPoints = 0;

  constructor(public userId: string) {}

  getScore(multiplier: number): number {
    return this.findScore(multiplier)?.score ?? 0;
  }

  setScore(multiplier: number, score: number): void {
    const entry = this.findScore(multiplier);
    if (entry) entry.score = score;
    else this.multiplierScore.push({ multiplier, score });
  }

  /**
   * A multiplier without an entry counts from 0, so a delta of 5 on an empty list stores a score
   * of 5.
   */
  incrementScore(multiplier: number, delta: number): void {
    this.setScore(multiplier, this.getScore(multiplier) + delta);
  }

  private findScore(multiplier: number): ContestParticipantScoreVO | undefined {
    return this.multiplierScore.find((entry) => entry.multiplier === multiplier);
  }
}
