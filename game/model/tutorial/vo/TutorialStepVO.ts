import type { TutorialActionVO } from './TutorialActionVO';

export interface TutorialStepVO {
  /** For reports only: steps are played in the order of their list. */
  stepId: number;
  actions: TutorialActionVO[];
}
