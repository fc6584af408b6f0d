/*
 * Names the notifications that drive the tutorial: parsing a module, starting and completing
 * modules and steps, showing annotations and pointing the hand. Seven of them have a typed body.
 * The hand and the pointing share one target type, and showing an annotation shares its value
 * object with the report that it has been shown.
 */
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import type { TutorialAnnotationAnimationVO } from '#game/model/tutorial/vo/TutorialAnnotationAnimationVO';
import type { TutorialModuleVO } from '#game/model/tutorial/vo/TutorialModuleVO';

/**
 * SESSION_CHECK has the same string as TimerNames.TUTORIAL_SESSION_CHECK, which is a proxy name,
 * so a search for the text finds both uses.
 */
export const TutorialNotifications = {
  CREATE_TUTORIAL_HAND: 'tutorialCreateHand',
  REMOVE_TUTORIAL_HAND: 'tutorialRemoveHand',
  POINT_AT_THING: 'tutorialPointAtThing',
  STOP_POINTING_AT_THING: 'tutorialStopPointingAtThing',
  PARSE_TUTORIAL_MODULE: 'parseTutorialModule',
  HANDLE_TUTORIAL_MODULE_COMPLETED: 'handleTutorialModuleCompleted',
  HANDLE_TUTORIAL_STEP_COMPLETED: 'handleTutorialStepCompleted',
  START_TUTORIAL_STEP: 'startTutorialStep',
  START_TUTORIAL_MODULE: 'startTutorialModule',
  SHOW_ANNOTATION: 'tutorialShowAnnotation',
  CLOSE_ANNOTATION: 'tutorialCloseAnnotation',
  ANNOTATION_CLICKED: 'tutorialAnnotationClicked',
  HANDLE_TUTORIAL_COMPLETED: 'handleTutorialCompleted',
  SESSION_CHECK: 'tutorialSessionCheck',
  ANNOTATION_SHOWN: 'tutorialAnnotationShown',
  SKIP_CLICKED: 'tutorialSkipClicked',
  PLAY_ANNOTATION_APPEAR: 'tutorialPlayAnnotationAppear',
  PLAY_ANNOTATION_DISAPPEAR: 'tutorialPlayAnnotationDisapper',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null and undefined are both allowed, so a sender may pass on a lookup that found no module,
     * and the handler has to test for either.
     */
    [TutorialNotifications.PARSE_TUTORIAL_MODULE]: TutorialModuleVO | null | undefined;
    [TutorialNotifications.POINT_AT_THING]: TutorialAnnotationOverlayViewTarget;
    [TutorialNotifications.CREATE_TUTORIAL_HAND]: TutorialAnnotationOverlayViewTarget;
    /**
     * The target may be left undefined here, whereas starting to point requires one.
     */
    [TutorialNotifications.STOP_POINTING_AT_THING]: TutorialAnnotationOverlayViewTarget | undefined;
    [TutorialNotifications.SHOW_ANNOTATION]: ShowTutorialAnnotationVO;
    [TutorialNotifications.ANNOTATION_SHOWN]: ShowTutorialAnnotationVO;
    [TutorialNotifications.PLAY_ANNOTATION_APPEAR]: TutorialAnnotationAnimationVO;
  }
}
