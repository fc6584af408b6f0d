/*
 * Gives the contest's place reward a quick-match name without changing its shape.
 */
import type { PlaceRewardVO } from '#game/model/contest/vo/PlaceRewardVO';

export type QuickMatchRewardVO = PlaceRewardVO;
