/*
 * Turns a card and its result into the set of clips that the pitch plays. Each attack has one
 * table with the attacker's clip and two endings; outcomeClips picks the attack, then the ending,
 * and derives the feeling from the name of the attacker's clip.
 */
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { Ball3DViewLogic as Ball } from '#game/view/vl/stadium/Ball3DViewLogic';
import { Player3DViewLogic as Player } from '#game/view/vl/stadium/Player3DViewLogic';
import { DuelMinigameCameraViewLogic as Camera } from './DuelMinigameCameraViewLogic';

/** The clips that tell one outcome. The attacker moves the same way whether he wins or loses, and then shows which. */
export interface OutcomeClips {
  readonly player: string;
  readonly feeling: string;
  readonly defender: string;
  readonly ball: string;
  readonly camera: string;
  /**
   * Left out where he has no part, and the scene then hides him.
   */
  readonly assistant?: string;
}

type Ending = Omit<OutcomeClips, 'player' | 'feeling'>;

interface Attack {
  readonly player: string;
  readonly won: Ending;
  readonly lost: Ending;
}

const DRIBBLE: Attack = {
  player: Player.ANIMATION_DRIBBLE,
  won: { defender: Player.ANIMATION_DRIBBLE_DEF_FAIL, ball: Ball.ANIMATION_DRIBBLE, camera: Camera.ANIMATION_DRIBBLE },
  lost: {
    defender: Player.ANIMATION_DRIBBLE_DEF_WIN,
    ball: Ball.ANIMATION_DRIBBLE_DEF_WIN,
    camera: Camera.ANIMATION_DRIBBLE_DEF,
  },
};

const SHOT: Attack = {
  player: Player.ANIMATION_SHOT,
  won: { defender: Player.ANIMATION_SHOT_DEF_FAIL, ball: Ball.ANIMATION_SHOT, camera: Camera.ANIMATION_SHOT },
  lost: {
    defender: Player.ANIMATION_SHOT_DEF_WIN,
    ball: Ball.ANIMATION_SHOT_DEF_WIN,
    camera: Camera.ANIMATION_SHOT_DEF,
  },
};

const PASS: Attack = {
  player: Player.ANIMATION_PASS,
  won: {
    defender: Player.ANIMATION_PASS_DEF_FAIL,
    ball: Ball.ANIMATION_PASS,
    camera: Camera.ANIMATION_PASS,
    assistant: Player.ANIMATION_PASS_ASSIST,
  },
  lost: {
    defender: Player.ANIMATION_PASS_DEF_WIN,
    ball: Ball.ANIMATION_PASS_DEF_WIN,
    camera: Camera.ANIMATION_PASS_DEF,
  },
};

/**
 * Partial, so a card without an attack of its own is allowed here; outcomeClips falls back to the
 * dribble for it.
 */
const ATTACKS: Partial<Record<DuelMinigameCards, Attack>> = {
  [DuelMinigameCards.DRIBBLE]: DRIBBLE,
  [DuelMinigameCards.SHOT]: SHOT,
  [DuelMinigameCards.PASS]: PASS,
};

/**
 * A lost shot, for example, gives the clip of SHOT, that name plus "Lost" as the feeling, and the
 * defender, ball and camera of SHOT.lost, with no assistant.
 */
export function outcomeClips(card: DuelMinigameCards, success: boolean): OutcomeClips {
  const { player, won, lost } = ATTACKS[card] ?? DRIBBLE;
  return { player, feeling: player + (success ? 'Won' : 'Lost'), ...(success ? won : lost) };
}
