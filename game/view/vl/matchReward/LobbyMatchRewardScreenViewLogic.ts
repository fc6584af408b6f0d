/*
 * Shows a lobby match's rewards on one page and its goals on another, only one of which is active
 * at a time. Each fill returns to the rewards page, refreshes the blocks and rebuilds the goal
 * list while that list is out of view. The list is laid out and scrolled to its top when the
 * player opens it.
 */
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import { LobbyMatchSegmentListHeaderViewLogic } from '../lobby/match/LobbyMatchSegmentListHeaderViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '../scroll/DynamicScrollContainerViewLogic';
import { AbstractRewardScreenViewLogic } from './AbstractRewardScreenViewLogic';
import { LobbyMatchRewardGoalInfoViewLogic } from './LobbyMatchRewardGoalInfoViewLogic';
import { LobbyMatchRewardGoalTeamViewLogic } from './LobbyMatchRewardGoalTeamViewLogic';

/**
 * The values are names of nodes below Titles, one of which is shown for the result.
 */
const TITLES = {
  [ContestResultType.WIN]: 'WinTitle',
  [ContestResultType.DRAW]: 'DrawTitle',
  [ContestResultType.LOSS]: 'LoseTitle',
};

/** A match's result and rewards, with a second page that lists its goals. */
export class LobbyMatchRewardScreenViewLogic extends AbstractRewardScreenViewLogic {
  readonly type = MatchScreenType.REWARDS;

  private readonly header = new LobbyMatchSegmentListHeaderViewLogic(this.card.require('Header'));
  private readonly statsPage = this.viewData.require('StatsPage');
  private readonly goals = DynamicScrollContainerViewLogic.over(
    this.statsPage.require('ScrollView'),
    Direction.TOP_TO_BOTTOM,
  );

  /**
   * The base class adds the collect button, so its call has to stay.
   */
  protected override registerListeners(): void {
    super.registerListeners();
    this.onTap('RewardPage/Card/Buttons/StatsButton', this.openStats);
    this.onTap('StatsPage/BackButton', () => this.setStatsShown(false));
  }

  protected fill(reward: LobbyMatchRewardVO, result: ContestResultType): void {
    // The screen is used again for later matches, and the last one may have been left on the goals
    // page.
    this.setStatsShown(false);
    this.header.setData(reward.match);
    // The answer of showRewards is not needed here, as each block hides itself.
    this.showRewards('MatchReward', RewardListId.MATCH, reward.matchReward);
    this.showRewards('GoalBonus', RewardListId.GOAL_BONUS, reward.goalReward);
    this.showRewards('AssistBonus', RewardListId.ASSIST_BONUS, reward.assistReward);
    // Without this the goals of the last match would stay above the new ones.
    this.goals.clear(true);
    this.listGoals(reward.myGoals, true);
    this.listGoals(reward.opponentGoals, false);
    // Headings are items too, but a team without goals gets none, so zero items means that neither
    // team scored. It has to be read after both calls above.
    this.statsPage.require('NoGoals').active = this.goals.items.length === 0;
    for (const title of this.viewData.require('RewardPage/Result/Titles').children)
      title.active = title.name === TITLES[result];
  }

  private listGoals(goals: readonly GoalInfoVO[], isMyTeam: boolean): void {
    if (goals.length > 0) this.goals.addItem(new LobbyMatchRewardGoalTeamViewLogic(isMyTeam));
    for (const goal of goals) this.goals.addItem(new LobbyMatchRewardGoalInfoViewLogic(goal));
  }

  private openStats(): void {
    this.setStatsShown(true);
    // The lines were added while the page was inactive, so the layout is brought up to date once
    // it is active, and before the scroll that relies on it.
    this.goals.updateLayout();
    this.goals.scrollToTop();
  }

  private setStatsShown(isShown: boolean): void {
    this.statsPage.active = isShown;
    this.viewData.require('RewardPage').active = !isShown;
  }
}
