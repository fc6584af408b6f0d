import { Animation } from '#engine/animation/Animation';
import type { PenaltyRewardScreenVO } from '#game/model/penalty/vo/PenaltyRewardScreenVO';
import { setLabel } from '#game/view/vl/label/setLabel';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { PenaltyGamePlayerUIViewLogic } from '../ui/PenaltyGamePlayerUIViewLogic';
import { AbstractPenaltyRoomPlayPageViewLogic } from './AbstractPenaltyRoomPlayPageViewLogic';

/** The result of a shoot-out, and what it has paid. */
export class PenaltyRoomRewardScreenViewLogic extends AbstractPenaltyRoomPlayPageViewLogic {
  static readonly LEADERBOARD_CLICKED = 'leaderboardClicked';

  readonly rewards = new RewardListViewLogic(this.viewData.require('RewardsContainer'));
  readonly rankButton = this.viewData.require('LeaderboardButton');

  private readonly myPlayer = new PenaltyGamePlayerUIViewLogic(this.viewData.require('PvpContent/MyPlayer'));
  private readonly opponent = new PenaltyGamePlayerUIViewLogic(this.viewData.require('PvpContent/Opponent'));

  setData(result: PenaltyRewardScreenVO): void {
    const { gameResult: won } = result;
    this.rewards.setData(result.rewards);
    this.myPlayer.setData(result.myPlayer);
    this.opponent.setData(result.opponent);
    this.myPlayer.setWinner(won);
    this.opponent.setWinner(!won);
    this.viewData.require('Won').active = won;
    this.viewData.require('Lost').active = !won;
    setLabel(this.rankButton, 'Label', `RANK: ${result.rank ?? '-'}`);
    this.setTerms(result);
    this.viewData.requireComponent(Animation).play('ResultAppear');
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('LeaderboardButton', PenaltyRoomRewardScreenViewLogic.LEADERBOARD_CLICKED);
  }
}
