/** The words in which the tutorial's modules are written. Each makes one action, or one bubble of an action. */
import { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import type { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';
import type { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { LevelUpJson } from '#game/model/network/wire/player';
import type {
  TutorialActionJson as Action,
  TutorialAnnotationJson as Bubble,
  TutorialStepJson,
} from '#game/model/network/wire/tutorial';
import { minigameOf, payOf } from '../play/hands';
import { GATE_SHOT, PASS_STAGES } from '../play/tables';

/** So long a bubble ignores taps, lest the one that was meant for GO wipe it away unread. */
const READING_TIME = 400;

/** One list of actions for each step. */
export function steps(...list: Action[][]): TutorialStepJson[] {
  return list.map((actions, index) => ({ stepId: index + 1, actions }));
}

// Bubbles. The id names the text, and the client knows by it what to light up.

/** Stands beside the game until the player does what comes next. */
export function hint(id: string, position: TutorialAnnotationPosition): Bubble {
  return {
    id,
    position,
    viewType: TutorialAnnotationViewType.HOVER,
    waitClick: false,
    npc: 1,
    npcView: 1,
    npcPosition: TutorialNPCPosition.LEFT,
    appear: TutorialAnnotationAnimation.DEFAULT,
    disappear: TutorialAnnotationAnimation.DEFAULT,
    holeAnimation: TutorialAnnotationHoleOverlayAnimation.IN,
  };
}

/** Holds the game until it is tapped away, and leaves in the light what it speaks of. */
export function remark(id: string, position: TutorialAnnotationPosition): Bubble {
  return { ...hint(id, position), waitClick: true, clickBlockedTime: READING_TIME, waitDisappear: true };
}

/** A remark on a darkened screen. */
export function lesson(id: string, position: TutorialAnnotationPosition): Bubble {
  return { ...remark(id, position), viewType: TutorialAnnotationViewType.OVERLAY };
}

export const say = (bubble: Bubble): Action => ({ type: TutorialActionType.ANNOTATION, annotations: [bubble] });

// In the lobby

export function scroll(direction: TutorialScrollLobbyDirection): Action {
  return { type: TutorialActionType.SCROLL_LOBBY, scrollLobby: { direction } };
}

export const enterMatch = (bubble: Bubble): Action => ({ type: TutorialActionType.ENTER_MATCH, annotations: [bubble] });

export const leaveMatch = (): Action => ({ type: TutorialActionType.BACK_TO_LOBBY, removeMatch: true });

export const levelUp = (levelUpData: LevelUpJson): Action => ({ type: TutorialActionType.LEVEL_UP, levelUpData });

// On the pitch

/** A turn whose cards pay what they do in a real match. The bubble follows the reward. */
export function go(cards: string, ...annotations: Bubble[]): Action {
  return {
    type: TutorialActionType.GO,
    go: { combination: cards, action: minigameOf(cards) },
    reward: payOf(cards),
    annotations,
  };
}

/** A stage of the real pass game. Whoever is picked brings that stage's option `selected`. */
export function pass(stage: number, selected: number, ...annotations: Bubble[]): Action {
  const targets = PASS_STAGES[stage].map(({ pay, ...outcome }) => ({ ...outcome, reward: pay }));
  const { fail, gateShot } = targets[selected];
  const finished = Boolean(fail || gateShot) || stage === PASS_STAGES.length - 1;
  return { type: TutorialActionType.PASS_MINIGAME, passMinigame: { targets, selected, finished }, annotations };
}

interface Shot {
  /** How many of the three targets the keeper covers. */
  gloves: number;
  saved?: boolean;
  reward?: GoodsJson[];
  /** The player goes back to his own end, as after a goal. */
  kickOff?: boolean;
}

/** The first bubble comes with the targets, the second with the outcome. */
export function shot({ gloves, saved = false, reward, kickOff }: Shot, ...annotations: Bubble[]): Action {
  return {
    type: TutorialActionType.GATE_SHOT,
    gateShot: {
      opponentShields: gloves,
      success: !saved,
      reward: reward ?? (saved ? GATE_SHOT.saved : GATE_SHOT.scored),
      returnToZero: kickOff,
    },
    annotations,
  };
}
