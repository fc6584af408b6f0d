export interface PassMinigameInfoVO {
  /** How many team-mates are offered. */
  nextStageOptions: number | null;
  /** From 0. The server's answer to a pick names the stage after it. */
  currentStage: number | null;
}
