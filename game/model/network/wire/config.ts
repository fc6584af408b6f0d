/*
 * Types of the game configuration, with `GameConfigJson` as the root that nests the others. They
 * vanish at compile time, so nothing here checks an answer. Optional parts have to be guarded
 * where they are read.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { FeatureType } from '#game/constants/feature/FeatureType';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import type { GoodsJson } from './goods';
import type { TeamConfigJson } from './team';

/**
 * One flat shape serves every feature: the compiler ties no optional field to a particular
 * `feature`.
 */
export interface FeatureJson {
  feature: FeatureType;
  enabled: boolean;
  title?: string;
  shortTitle?: string;
  matchType?: MatchType;
  demotion?: number;
  promotion?: number;
  topPlaces?: number;
  pointsPerWin?: number;
  pointsPerDraw?: number;
  pointsPerLoss?: number;
}

/**
 * The list sits one level down, at `feature.config`, and either level may be absent.
 */
export interface FeatureListJson {
  config?: FeatureJson[];
}

export interface MultiplierJson {
  multiplier: number;
  levelRequired: number;
  staminaRequired: number;
  goodsBonus?: GoodsJson[];
}

export interface PlayerConfigJson {
  availableViewTypes?: number[];
}

export interface PitchJson {
  pitchLength: number;
  zones?: { range: [from: number, to: number]; availableMinigames: SlotSymbolType[] }[];
}

export interface ReferralJson {
  link: string;
  linkKeys: string[];
  reward?: GoodsJson;
}

export interface SocialConfigJson {
  socialPlatformConnectionReward?: GoodsJson;
}

export interface GameConfigJson {
  feature?: FeatureListJson;
  availableEmojis?: number[];
  multiplier?: MultiplierJson[];
  player: PlayerConfigJson;
  team: TeamConfigJson;
  minRequiredVersion: string;
  pitch?: PitchJson;
  referral?: ReferralJson;
  social?: SocialConfigJson;
}
