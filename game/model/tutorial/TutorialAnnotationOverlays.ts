/*
 * Maps tutorial annotations to the overlay that goes with each. The overlays are built once, when
 * the module loads, and several annotations share an instance, so changing one changes it for
 * every annotation that uses it. Looking up an annotation that has no entry gives `undefined`.
 */
import { TutorialAnnotation } from '#game/constants/tutorial/TutorialAnnotation';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialOverlayVO } from './vo/TutorialOverlayVO';

const firstMatch = new TutorialOverlayVO(Target.MATCH_BUTTON_OVERLAY, { x: 500, y: 150 }, 0);
/**
 * Shared by five annotations. It takes a single number where the other overlays take an x and y
 * pair.
 */
const goButton = new TutorialOverlayVO(Target.GO_BUTTON, 200);
/**
 * Has the same target as `wholeField` but is 40 smaller in x and 150 smaller in y. Only
 * `FIRST_TRAINING` uses it, so resizing it leaves `OTHER_PLAYERS_ON_FIELD` alone.
 */
const field = new TutorialOverlayVO(Target.GAME_FIELD, { x: 500, y: 250 });
/** Takes in the wings, which lie far out on a tall phone. */
const wholeField = new TutorialOverlayVO(Target.GAME_FIELD, { x: 540, y: 400 });
const distanceBar = new TutorialOverlayVO(Target.DISTANCE_PROGRESS_BAR, { x: 400, y: 100 });
const minigames = new TutorialOverlayVO(Target.AVAILABLE_MINIGAMES_UI, { x: 300, y: 50 });
const goal = new TutorialOverlayVO(Target.GATE_SHOT_MINIGAME_OVERLAY, { x: 400, y: 150 }, 1);
const teammates = new TutorialOverlayVO(Target.PASS_MINIGAME_OVERLAY, { x: 400, y: 200 }, 4);
const score = new TutorialOverlayVO(Target.MATCH_SCORE, { x: 200, y: 100 });

/** The hole of each annotation that explains one control. The others darken the whole screen. */
export const TutorialAnnotationOverlays: ReadonlyMap<string, TutorialOverlayVO> = new Map([
  [TutorialAnnotation.ENTER_FIRST_MATCH, firstMatch],
  [TutorialAnnotation.ENTER_SECOND_MATCH, firstMatch],
  [TutorialAnnotation.GO_FIRST, goButton],
  [TutorialAnnotation.GO_PRESS, goButton],
  [TutorialAnnotation.FIRST_PASS_COMPLETED, goButton],
  [TutorialAnnotation.NEW_GOAL_MOTIVATION, goButton],
  [TutorialAnnotation.LETS_CONTINUE_PLAYING, goButton],
  [TutorialAnnotation.FIRST_TRAINING, field],
  [TutorialAnnotation.OTHER_PLAYERS_ON_FIELD, wholeField],
  [TutorialAnnotation.DISTANCE_EXPLANATION, distanceBar],
  [TutorialAnnotation.FIRST_GATE_SHOT_AVAILABLE, minigames],
  [TutorialAnnotation.SECOND_GATE_SHOT_AVAILABLE, minigames],
  [TutorialAnnotation.GATE_SHOT_EXPLANATION, goal],
  [TutorialAnnotation.PASS_EXPLANATION, teammates],
  [TutorialAnnotation.FISRT_GATE_SHOT_SUCCESS, score],
  [TutorialAnnotation.SECOND_GATE_SHOT_SUCCESS, score],
  [TutorialAnnotation.SECOND_MODULE_FINAL_GOAL, score],
]);
