/*
 * Shows how a quick match ended: a title with the reward's factor, both teams with the score, the
 * player's place and his reward. The base class settles the result and the confetti, and fill does
 * the rest in one pass. Whether the reward block shows also decides what the only button is
 * called.
 */
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '../label/setLabel';
import { TeamHeaderViewLogic } from '../team/TeamHeaderViewLogic';
import { AbstractRewardScreenViewLogic } from './AbstractRewardScreenViewLogic';

const TITLES = {
  [ContestResultType.WIN]: 'popup.quickMatch.titleResultWin',
  [ContestResultType.DRAW]: 'popup.quickMatch.titleResultDraw',
  [ContestResultType.LOSS]: 'popup.quickMatch.titleResultLost',
} as const;

/** A quick match's result, the player's place in his team, which stands on the left, and his reward. */
export class QuickMatchRewardScreenViewLogic extends AbstractRewardScreenViewLogic {
  readonly type = MatchScreenType.QUICK_MATCH_REWARDS;

  private readonly myTeam = new TeamHeaderViewLogic(this.card.require('Teams/TeamL'));
  private readonly otherTeam = new TeamHeaderViewLogic(this.card.require('Teams/TeamR'));

  protected fill(reward: LobbyMatchRewardVO, result: ContestResultType): void {
    setLabel(
      this.viewData,
      'RewardPage/Result/TitleLabel',
      I18n.get(TITLES[result]) + describeFactor(reward.multiplier),
    );
    this.viewData.require('RewardPage/Result/Burst').active = result === ContestResultType.WIN;
    this.showTeams(reward);
    // A player without a place gets a dash here and the "not qualified" label below. The test is
    // against null, so the two agree on any number.
    setLabel(this.card, 'PlaceLabel', I18n.get('popup.quickMatch.yourPlace', { value: reward.myPlace ?? '-' }));
    this.card.require('NotQualifiedLabel').active = reward.myPlace == null;
    // An empty or zero reward hides the block, and the button then offers to close instead of to
    // claim. Only its caption changes: a tap sends the same COLLECT_CLICKED.
    const hasReward = this.showRewards('PersonalReward', RewardListId.QUICK_MATCH, reward.matchReward);
    const caption = I18n.get(hasReward ? 'popup.quickMatch.claimButton' : 'popup.quickMatch.closeButton');
    setLabel(this.card, 'Buttons/CollectButton/Label', caption);
  }

  private showTeams({ match, result }: LobbyMatchRewardVO): void {
    this.myTeam.setData(match.teamL);
    this.otherTeam.setData(match.teamR);
    // Goals that are not given show as 0.
    setLabel(this.card, 'Teams/Score/ScoreLabelLeft', match.goalsL ?? 0);
    setLabel(this.card, 'Teams/Score/ScoreLabelRight', match.goalsR ?? 0);
    this.myTeam.viewData.require('WinnerMark').active = result === ContestResultType.WIN;
    this.otherTeam.viewData.require('WinnerMark').active = result === ContestResultType.LOSS;
  }
}

/** " +50%" for 1.5, " -20%" for 0.8. */
function describeFactor(multiplier = 1): string {
  // A missing multiplier counts as 1 and adds nothing to the title.
  if (multiplier === 1) return '';
  // The sign comes from the comparison, so the amount is taken without its own. Rounding is needed
  // because 0.8 - 1 is not exactly -0.2 in floating point and would print a long fraction.
  return ` ${multiplier > 1 ? '+' : '-'}${Math.round(100 * Math.abs(multiplier - 1))}%`;
}
