/** What the minigames do for a tutorial that plays in them. */
import { facade } from '#engine/framework/Facade';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** Outside a tutorial, an annotation that was left over is only used up. */
export function showNextAnnotation(): void {
  const tutorial = facade.retrieveProxy(TutorialProxy);
  const annotation = tutorial.shiftDelayedAnnotations();
  if (!annotation || !tutorial.isTutorialActive) return;
  facade.sendNotification(TutorialNotifications.SHOW_ANNOTATION, annotation.createAnnotationData());
}

/** The player has picked a target, and needs no more help with it. */
export function dismissHints(): void {
  facade.sendNotification(TutorialNotifications.REMOVE_TUTORIAL_HAND);
  facade.sendNotification(TutorialNotifications.CLOSE_ANNOTATION);
  facade.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_HAND_ASSISTANCE_SCENARIO);
}
