/*
 * Turns a competition's description into text lines. The match type picks an ordered list of rule
 * names, a rule is dropped when the data its text needs is absent, and one line is made for each
 * rule left. The rule's name is also the end of its text key, and the whole description is passed
 * along as the text's parameters.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { MatchInfoDescriptionParamsVO } from '#game/model/matchInfo/vo/MatchInfoDescriptionParamsVO';
import type { MatchInfoWindowVO } from '#game/model/matchInfo/vo/MatchInfoWindowVO';
import { I18n } from '#game/utils/I18n';
import { AbstractMatchInfoListViewLogic } from './AbstractMatchInfoListViewLogic';
import { MatchInfoDescriptionLineViewLogic } from './MatchInfoDescriptionLineViewLogic';

type Params = MatchInfoDescriptionParamsVO;

/** Each rule, and whether the server has given what its text needs. */
const CAN_TELL = {
  championshipCompetition: ({ match }) => !!match,
  groupPlayoffCompetition: ({ match }) => !!match,
  playOffCompetition: ({ match }) => !!match,
  winnersCupRequirement: ({ match }) => !!match,
  leaderboardReward: () => true,
  nationalQualification: () => true,
  cupQualification: () => true,
  // A promotion of 0 counts like a missing one: both give 0 > 0, so the line is left out.
  leaguePromotion: ({ promotion }) => (promotion ?? 0) > 0,
  leagueDemotion: ({ demotion }) => (demotion ?? 0) > 0,
  // Tested against null and not for truth, since a loss is often worth 0 points: 3, 1 and 0 must
  // pass.
  championshipPoints: ({ pointsPerWin, pointsPerDraw, pointsPerLoss }) =>
    [pointsPerWin, pointsPerDraw, pointsPerLoss].every((points) => points != null),
  winnersCupQualification: ({ topTeams, winnersCup }) => topTeams != null && !!winnersCup,
} satisfies Record<string, (params: Params) => boolean>;

/**
 * The order here is the order of the lines on the page. A rule named here must have a check in
 * CAN_TELL, or the types do not match.
 */
const RULES: Partial<Record<MatchType, readonly (keyof typeof CAN_TELL)[]>> = {
  [MatchType.LEAGUE]: [
    'championshipCompetition',
    'leaderboardReward',
    'leaguePromotion',
    'leagueDemotion',
    'championshipPoints',
    'winnersCupQualification',
  ],
  [MatchType.NATIONAL_CHAMPIONSHIP]: [
    'championshipCompetition',
    'nationalQualification',
    'leaderboardReward',
    'championshipPoints',
    'winnersCupQualification',
  ],
  [MatchType.CUP]: ['groupPlayoffCompetition', 'cupQualification', 'winnersCupQualification'],
  [MatchType.WINNERS_CUP]: ['groupPlayoffCompetition', 'winnersCupRequirement', 'winnersCupQualification'],
  [MatchType.NATIONAL_CUP]: ['playOffCompetition', 'nationalQualification', 'winnersCupQualification'],
  [MatchType.WORLD_CUP]: ['groupPlayoffCompetition', 'winnersCupQualification'],
};

export class MatchInfoDescriptionListViewLogic extends AbstractMatchInfoListViewLogic {
  protected createLines({ matchType, description }: MatchInfoWindowVO): MatchInfoDescriptionLineViewLogic[] {
    // A match type without an entry in RULES gives an empty list and so no lines.
    const rules = (RULES[matchType] ?? []).filter((rule) => CAN_TELL[rule](description));
    return rules.map((rule) => {
      const node = BundleAssetsLoader.instantiate(AssetsNames.MATCH_INFO_DESCRIPTION_LINE);
      const line = new MatchInfoDescriptionLineViewLogic(node);
      line.setData(I18n.get(`popup.matchInfo.description.${rule}`, description));
      return line;
    });
  }
}
