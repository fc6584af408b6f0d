/** Where the tutorial's holes and its hand belong. A view is asked once; a target that moves later is not followed. */
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import type { Mediator } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';
import type { ITutorialHandTargetProvider, TargetPlaces } from '#game/view/vl/tutorial/ITutorialHandTargetProvider';
import { TutorialAnnotationOverlays } from './TutorialAnnotationOverlays';

interface Hole {
  /** In world space. */
  position: Point;
  radius: number | Point;
}

/** The mediators that may hold a target. The first one that is registered answers. */
type Providers = Partial<Record<Target, string[]>>;

const HOLE_PROVIDERS: Providers = {
  [Target.MATCH_BUTTON_OVERLAY]: [MediatorNames.LOBBY_MATCH_SCREEN],
  [Target.GO_BUTTON]: [MediatorNames.LOWER_UI],
  [Target.DISTANCE_PROGRESS_BAR]: [MediatorNames.DISTANCE_PROGRESS_BAR],
  [Target.GAME_FIELD]: [MediatorNames.GAME_CONTROLLER],
  [Target.AVAILABLE_MINIGAMES_UI]: [MediatorNames.AVAILABLE_MINIGAMES_UI],
  [Target.GATE_SHOT_MINIGAME_OVERLAY]: [MediatorNames.GATE_SHOT_WINDOW],
  [Target.PASS_MINIGAME_OVERLAY]: [MediatorNames.PASS_MINIGAME_WINDOW],
  [Target.MATCH_SCORE]: [MediatorNames.UPPER_UI],
};

const HAND_PROVIDERS: Providers = {
  [Target.LOGIN]: [MediatorNames.LOADING_SCENE],
  [Target.TEAM_SELECT]: [MediatorNames.LOADING_SCENE],
  [Target.TEAM_BUTTON]: [MediatorNames.LOADING_SCENE, MediatorNames.LOBBY_MATCH_SCREEN],
  [Target.NICKNAME_SELECTION]: [MediatorNames.LOADING_SCENE],
  [Target.MATCH_BUTTON]: [MediatorNames.LOBBY_MATCH_SCREEN],
  [Target.GO_BUTTON]: [MediatorNames.LOWER_UI],
  [Target.GATE_SHOT_MINIGAME_TARGETS]: [MediatorNames.GATE_SHOT_WINDOW],
  [Target.PASS_MINIGAME_TARGETS]: [MediatorNames.PASS_MINIGAME_WINDOW],
};

/** Nothing for an annotation without a hole, or while its control is not there. */
export function findHole(annotationId: string): Hole | undefined {
  const overlay = TutorialAnnotationOverlays.get(annotationId);
  if (!overlay) return undefined;
  const [point] = [ask(HOLE_PROVIDERS, overlay.targetType, overlay.targetId) ?? []].flat();
  const canvas = engine.scenes.current?.find('Canvas');
  return point && canvas && { position: canvas.toWorld(point), radius: overlay.radius };
}

/** Never an empty list. Among the matches the hand takes the next to be played. */
export function findHandTarget(target: Target): TargetPlaces {
  const matches = facade.retrieveMediator<LobbyMatchScreenMediator>(MediatorNames.LOBBY_MATCH_SCREEN);
  const line = target === Target.MATCH_BUTTON ? matches?.firstPlayableMatchIndex : 0;
  const answer = ask(HAND_PROVIDERS, target, line);
  return Array.isArray(answer) && answer.length === 0 ? null : answer;
}

function ask(providers: Providers, target: Target, targetId?: number): TargetPlaces {
  const name = providers[target]?.find((candidate) => facade.hasMediator(candidate));
  if (!name) return null;
  const provider = facade.retrieveMediator<Mediator & ITutorialHandTargetProvider>(name);
  return provider?.getTutorialHandTargetData(target, targetId) ?? null;
}
