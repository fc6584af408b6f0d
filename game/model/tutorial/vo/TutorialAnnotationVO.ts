import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import type { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import type { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import type { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import type { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';
import type { ShowTutorialAnnotationVO } from './ShowTutorialAnnotationVO';

/** One speech bubble of a tutorial module. Times are milliseconds. */
export class TutorialAnnotationVO {
  /** Picks the text and the hole in the overlay. */
  id!: string;
  waitClick?: boolean;
  viewType?: TutorialAnnotationViewType;
  /** Above 0, a bubble that waits for a tap closes by itself after this time. */
  timeout?: number;
  clickBlockedTime?: number;
  position?: TutorialAnnotationPosition;
  npc?: string | number | null;
  npcView?: string | number;
  npcPosition?: TutorialNPCPosition;
  appear?: TutorialAnnotationAnimation;
  disappear?: TutorialAnnotationAnimation;
  holeAnimation?: TutorialAnnotationHoleOverlayAnimation;
  /** The tutorial goes on only after the bubble has gone. */
  waitDisappear?: boolean;

  createAnnotationData(
    scenario: string = ScenarioNames.TUTORIAL_SCENARIO,
    notification?: string,
  ): ShowTutorialAnnotationVO {
    const { id, viewType, waitClick, ...appearance } = this;
    return { ...appearance, annotationId: id, type: viewType, waitForClick: waitClick, scenario, notification };
  }
}
