import type { MatchType } from '#game/constants/contest/MatchType';
import type { FeatureType } from '#game/constants/feature/FeatureType';

/** A feature as the server describes it. Titles and rules are given for competitions only. */
export interface FeatureVO {
  featureType: FeatureType;
  enabled: boolean;
  /** A text key. */
  title?: string;
  shortTitle?: string;
  matchType?: MatchType;
  /** How many teams go down. */
  demotion?: number;
  /** How many teams go up. */
  promotion?: number;
  topPlaces?: number;
  pointsPerWin?: number;
  pointsPerDraw?: number;
  pointsPerLoss?: number;
}
