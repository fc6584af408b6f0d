/** A player has one position on the pitch per multiplier. */
export interface ContestParticipantScoreVO {
  multiplier: number;
  /** The distance reached. */
  score: number;
}
