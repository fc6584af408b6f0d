/*
 * Types for checking and collecting the daily bonus. Collecting extends `StaminaJson`, so both
 * energy fields are required there, while the goods and level-up are optional.
 */
import type { GoodsJson, StaminaJson } from './goods';
import type { LevelUpJson } from './player';

interface DailyBonusDayJson {
  reward?: GoodsJson[];
  collected: boolean;
  available: boolean;
  timestamp: number;
}

export interface DailyBonusCheckJson {
  nextRewardTs: number;
  period: DailyBonusDayJson[];
}

export interface DailyBonusCollectJson extends StaminaJson {
  levelUp?: LevelUpJson | null;
  nextRewardTs: number;
  reward?: GoodsJson[];
  reshootCost?: number | null;
  gold?: number;
}
