/*
 * Types for the outcome of a go: `GoJson` carries the energy, symbols and rewards, and may hold an
 * action with its details. Opponent data has one base shape, used alone for a gate shot and
 * extended with cards for a duel.
 */
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { GoodsJson, StaminaJson } from './goods';
import type { LevelUpJson } from './player';

export interface OpponentJson {
  opponentId: string;
  opponentName: string;
  opponentLevel: number;
  opponentAvatar?: string;
  opponentAvatarId?: number;
  premiumUntil?: number;
}

export interface DuelCardJson {
  chances: DuelMinigameCardChances;
  type: DuelMinigameCards;
  opposite: DuelMinigameCards;
}

/**
 * Entries of either list may be null, so check each card before reading it; filtering would shift
 * the positions.
 */
export interface DuelInfoJson extends OpponentJson {
  playerCards?: (DuelCardJson | null)[];
  opponentCards?: (DuelCardJson | null)[];
}

export interface PassInfoJson {
  nextStageOptions?: number;
  currentStage?: number;
}

export interface PresentJson {
  optionId: number;
  name: string;
  avatar?: string;
  avatarId?: number;
  premiumUntil?: number;
  reward?: GoodsJson;
  viewType?: number;
  action?: SlotActionType;
  multiplier?: number;
}

/**
 * `type` does not narrow the optional details for the compiler, so each needs its own check.
 */
export interface GoActionJson {
  type: SlotActionType;
  presents?: PresentJson[];
  gateShotInfo?: OpponentJson;
  passInfo?: PassInfoJson;
  duelInfo?: DuelInfoJson;
}

export interface GoJson extends StaminaJson {
  action?: GoActionJson | null;
  symbols: string;
  rewards?: GoodsJson[];
  levelUp?: LevelUpJson | null;
}
