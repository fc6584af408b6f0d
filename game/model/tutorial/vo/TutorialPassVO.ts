import type { TutorialPassTargetVO } from './TutorialPassTargetVO';

export interface TutorialPassVO {
  finished: boolean;
  /** Index of the outcome that the player gets, whichever target is tapped. */
  selected: number;
  targets: TutorialPassTargetVO[];
}
