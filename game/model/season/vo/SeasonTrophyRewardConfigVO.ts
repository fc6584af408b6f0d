/*
 * Reuses the place reward but leaves out its isDefault field.
 */
import type { PlaceRewardVO } from '#game/model/contest/vo/PlaceRewardVO';

export type SeasonTrophyRewardConfigVO = Omit<PlaceRewardVO, 'isDefault'>;
