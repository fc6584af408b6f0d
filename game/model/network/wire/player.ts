/*
 * Shapes the player's level, energy, skills, shields and inventory. The level fields are a base
 * shared by the player's full state and by a level-up, so both bring the energy limit and timers
 * with them.
 */
import type { GoodsJson } from './goods';
import type { TutorialModuleJson } from './tutorial';

export interface LevelDataJson {
  level: number;
  levelStartExp: number;
  /** Missing at the top level. */
  nextLevelExp?: number | null;
  maxStamina: number;
  /** The energy that one refill adds. */
  staminaUpdate: number;
  staminaRegenerationTime: number;
  timeToStaminaUpdate: number;
  levelBonus?: GoodsJson[];
}

export interface LevelUpJson extends LevelDataJson {
  /**
   * Separate from the inherited `levelBonus`; a level-up may carry both lists.
   */
  rewards?: GoodsJson[];
}

export interface SkillsJson {
  attack: number;
  defend: number;
  speed: number;
}

export interface InventoryItemJson {
  id: string;
  expiresAt: number;
}

export interface PlayerJson extends LevelDataJson {
  shields: number;
  extraShields?: number;
  extraShieldExpiresAt?: number;
  multiplier: number;
  viewType: number;
  tutorial?: TutorialModuleJson | null;
  inventory?: InventoryItemJson[];
  skills?: SkillsJson;
  globalRegion: string;
}
