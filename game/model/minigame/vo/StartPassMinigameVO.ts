/*
 * Pairs pass minigame info, which may be null, with a scenario string.
 */
import type { PassMinigameInfoVO } from './PassMinigameInfoVO';

export interface StartPassMinigameVO {
  info: PassMinigameInfoVO | null;
  scenarioToContinue: string;
}
