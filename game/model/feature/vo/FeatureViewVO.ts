/*
 * The screen's form of a feature, built by `FeatureProxy`; `enabled` may differ from the server's
 * value.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { FeatureType } from '#game/constants/feature/FeatureType';

export interface FeatureViewVO {
  type: FeatureType;
  enabled: boolean;
  title: string | null;
  matchType?: MatchType;
}
