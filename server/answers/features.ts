/*
 * Holds the fixed list of features and completes it for each answer with what the script says at
 * that moment: whether a feature is enabled, and whether it keeps its titles.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import type { FeatureJson, FeatureListJson } from '#game/model/network/wire/config';
import { PROMOTED_TEAMS, TABLE_POINTS, TOP_PLACES } from '../world/season/competitions';
import type { World } from '../world/World';

type Feature = Omit<FeatureJson, 'enabled'>;

const TABLE_RULES = {
  topPlaces: TOP_PLACES,
  pointsPerWin: TABLE_POINTS.win,
  pointsPerDraw: TABLE_POINTS.draw,
  pointsPerLoss: TABLE_POINTS.loss,
};

/** A title that is no key of the client's texts is shown as it stands. A short one writes its full stop as a comma. */
function competition(feature: FeatureType, matchType: MatchType, title: string, shortTitle = title): Feature {
  // Only the league moves teams between its levels, and as many go up as go down. The other
  // competitions send 0 for both.
  const moved = matchType === MatchType.LEAGUE ? PROMOTED_TEAMS : 0;
  return {
    feature,
    matchType,
    title,
    shortTitle,
    promotion: moved,
    demotion: moved,
    ...TABLE_RULES,
  };
}

/**
 * Competitions carry titles and table rules. The last five entries are nothing but a feature, so
 * their titles are undefined.
 */
const FEATURES: Feature[] = [
  competition(FeatureType.EUROPEAN_LEAGUE, MatchType.LEAGUE, 'EUROPEAN_LEAGUE'),
  competition(FeatureType.NATIONAL_CHAMP, MatchType.NATIONAL_CHAMPIONSHIP, 'NATIONAL_CHAMPIONSHIP', 'NATIONAL_CHAMP,'),
  competition(FeatureType.NATIONAL_CUP, MatchType.NATIONAL_CUP, 'NATIONAL_CUP'),
  competition(FeatureType.CUP, MatchType.CUP, 'EUROPEAN_CUP'),
  competition(FeatureType.WINNERS_CUP, MatchType.WINNERS_CUP, 'WINNERS_CUP'),
  competition(FeatureType.WORLD_CUP, MatchType.WORLD_CUP, 'WORLD_CUP'),
  ...[
    FeatureType.ADD_FRIENDS_UI,
    FeatureType.SKILL_POINTS_UI,
    FeatureType.LEVEL_BONUS_UI,
    FeatureType.QUICK_MATCH,
    FeatureType.PENALTY_GAME,
  ].map((feature) => ({ feature })),
];

export function featuresAnswer({ script }: World): FeatureListJson {
  // The titles are taken out of `rest` first, or else an untitled feature would still carry them.
  // A disabled feature stays in the list with `enabled` false. The shared entries are never
  // changed, so each answer follows the script's current sets.
  const config = FEATURES.map(({ title, shortTitle, ...rest }) => ({
    ...rest,
    ...(script.untitledFeatures.has(rest.feature) ? {} : { title, shortTitle }),
    enabled: !script.disabledFeatures.has(rest.feature),
  }));
  return { config };
}
