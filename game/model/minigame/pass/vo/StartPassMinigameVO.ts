import type { PassMinigameInfoVO } from './PassMinigameInfoVO';

export interface StartPassMinigameVO {
  info: PassMinigameInfoVO | null;
  /** None in the tutorial. */
  scenarioToContinue?: string;
}
