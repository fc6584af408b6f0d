/*
 * Carries the settings of one annotation window to the code that shows it. TutorialAnnotationVO
 * builds it, turning id, viewType and waitClick into annotationId, type and waitForClick and
 * passing its other fields on under their own names.
 */
import type { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import type { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import type { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import type { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import type { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';

/** The request to show one annotation window. */
export interface ShowTutorialAnnotationVO {
  annotationId: string;
  type?: TutorialAnnotationViewType;
  waitForClick?: boolean;
  /**
   * In milliseconds, like clickBlockedTime; it matters only above 0 and for a window that waits
   * for a click.
   */
  timeout?: number;
  clickBlockedTime?: number;
  position?: TutorialAnnotationPosition;
  npc?: string | number | null;
  npcView?: string | number;
  npcPosition?: TutorialNPCPosition;
  appear?: TutorialAnnotationAnimation;
  disappear?: TutorialAnnotationAnimation;
  holeAnimation?: TutorialAnnotationHoleOverlayAnimation;
  waitDisappear?: boolean;
  /** Continued once the window has been shown. */
  scenario: string;
  /** Sent after that. */
  notification?: string;
}
