import type { GeneralPlayerVO } from '#game/model/team/vo/GeneralPlayerVO';
import type { TutorialMatchVO } from './TutorialMatchVO';
import type { TutorialStepVO } from './TutorialStepVO';

export interface TutorialModuleVO {
  /** Also the id of the training match that this module plays. */
  module: number;
  steps: TutorialStepVO[];
  myTeam: GeneralPlayerVO[] | null;
  enemyTeam: GeneralPlayerVO[] | null;
  match: (TutorialMatchVO | null)[];
}
