export interface PassMinigameInfoVO {
  /** How many team-mates are offered. */
  nextStageOptions: number | null;
  currentStage: number | null;
}
