/*
 * Extends the level data shared with level-ups by the rest of the player's state: shields,
 * multiplier, face, tutorial, items, skills and region. The extra shields and their expiry may
 * each be missing.
 */
import type { TutorialModuleVO } from '#game/model/tutorial/vo/TutorialModuleVO';
import type { BasePlayerResponseVO } from './BasePlayerResponseVO';
import type { PlayerInventoryItemVO } from './PlayerInventoryItemVO';
import type { PlayerSkillVO } from './PlayerSkillVO';

export interface GetPlayerResponseVO extends BasePlayerResponseVO {
  shields: number;
  extraShields?: number;
  extraShieldExpiresAt?: number;
  multiplier: number;
  viewType: number;
  /** Null when no tutorial is left. */
  tutorial: TutorialModuleVO | null;
  inventory: PlayerInventoryItemVO[];
  skills: PlayerSkillVO;
  globalRegion: string;
}
