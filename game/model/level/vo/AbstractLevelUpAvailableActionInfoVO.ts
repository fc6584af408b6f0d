import type { LevelUpResponseVO } from './LevelUpResponseVO';

/** An answer that refreshes the energy timer and may bring a level-up. */
export interface AbstractLevelUpAvailableActionInfoVO {
  timeToStaminaUpdate: number;
  levelUp?: LevelUpResponseVO | null;
}
