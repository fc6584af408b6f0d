/*
 * Shapes the results of three minigames: the gate shot, the pass and the duel. Each may carry a
 * level-up, and a pass or a duel may name an opponent for a gate shot.
 */
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { OpponentJson, PassInfoJson } from './game';
import type { GoodsJson } from './goods';
import type { LevelUpJson } from './player';

export interface GateShotJson {
  success: boolean;
  /** The targets that the keeper covers. */
  opponentShields: number[];
  reward?: GoodsJson[];
  levelUpInfo?: LevelUpJson | null;
  nextOpponent?: string;
}

export interface PassJson extends PassInfoJson {
  fail: boolean;
  finished: boolean;
  /**
   * An opponent's data here, whereas `gateShot` inside `options` is only a flag.
   */
  gateShot?: OpponentJson;
  levelUpInfo?: LevelUpJson | null;
  targetId: number;
  /** By target. */
  options: ({ fail: boolean; gateShot: boolean; reward?: GoodsJson[] } | null)[];
}

export interface DuelJson {
  success: boolean;
  opponentChoice: DuelMinigameCards;
  reward?: GoodsJson[];
  gateShot?: OpponentJson;
  levelUpInfo?: LevelUpJson | null;
}
