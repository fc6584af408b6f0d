/*
 * Types for the golden boot season, its claims and its leaderboard. A season holds steps, and each
 * step may offer a free and a premium reward of the same shape.
 */
import type { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import type { GoodsJson } from './goods';
import type { PlayerStandingJson } from './leaderboard';
import type { LevelUpJson } from './player';
import type { TeamAvatarJson } from './team';

export interface GoldenBootRewardJson {
  type: GoldenBootRewardType;
  claimed: boolean;
  goodsReward?: GoodsJson;
  skin?: GoldenSkinItem;
  count?: number;
}

export interface GoldenBootStepJson {
  milestone: number;
  freeReward?: GoldenBootRewardJson | null;
  premiumReward?: GoldenBootRewardJson | null;
}

export interface GoldenBootSeasonJson {
  passActive: boolean;
  seasonId: string | number;
  refillBonus: number;
  version: string;
  steps?: GoldenBootStepJson[];
}

/**
 * `stamina` may be null or absent here, unlike in `StaminaJson`; test for that rather than for
 * falsiness, since 0 is a valid number.
 */
export interface GoldenBootClaimJson {
  stamina?: number | null;
  timeToStaminaUpdate: number;
  levelUp?: LevelUpJson | null;
  reward?: GoldenBootRewardJson;
}

export interface GoldenBootStandingJson extends PlayerStandingJson {
  teamId?: string;
  teamName?: string;
  teamAvatar?: TeamAvatarJson;
}

/**
 * Rows may be null, and `size` is a separate number that the type does not tie to the list's
 * length.
 */
export interface GoldenBootLeaderboardJson {
  standings?: (GoldenBootStandingJson | null)[];
  size: number;
}
