/*
 * Presents the outcome of a shoot-out: both players, the winner's badge, the rewards, the player's
 * rank and the terms of another game. The data comes in two parts, the round marks through
 * setRounds and everything else through setData, and neither touches what the other draws. The
 * reward list and the rank button are public because the room screen uses them as the ends of
 * flying icons.
 */
import { Animation } from '#engine/animation/Animation';
import type { PenaltyRewardScreenVO } from '#game/model/penalty/vo/PenaltyRewardScreenVO';
import { setLabel } from '#game/view/vl/label/setLabel';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { PenaltyGamePlayerUIViewLogic } from '../ui/PenaltyGamePlayerUIViewLogic';
import { AbstractPenaltyRoomPlayPageViewLogic } from './AbstractPenaltyRoomPlayPageViewLogic';

/** So many fit under the player at full size. */
const ROUNDS_ABREAST = 7;

/** The result of a shoot-out, and what it has paid. */
export class PenaltyRoomRewardScreenViewLogic extends AbstractPenaltyRoomPlayPageViewLogic {
  static readonly LEADERBOARD_CLICKED = 'leaderboardClicked';

  readonly rewards = new RewardListViewLogic(this.viewData.require('RewardsContainer'));
  readonly rankButton = this.viewData.require('LeaderboardButton');

  private readonly myPlayer = new PenaltyGamePlayerUIViewLogic(this.viewData.require('PvpContent/MyPlayer'));
  private readonly opponent = new PenaltyGamePlayerUIViewLogic(this.viewData.require('PvpContent/Opponent'));
  private readonly rounds = this.viewData.require('PvpContent/MyPlayer/Rounds');

  setData(result: PenaltyRewardScreenVO): void {
    const { gameResult: won } = result;
    this.rewards.setData(result.rewards);
    this.myPlayer.setData(result.myPlayer);
    this.opponent.setData(result.opponent);
    this.myPlayer.setWinner(won);
    // There is no draw here: exactly one of the two players gets the badge.
    this.opponent.setWinner(!won);
    this.viewData.require('Won').active = won;
    this.viewData.require('Lost').active = !won;
    setLabel(this.rankButton, 'Label', `RANK: ${result.rank ?? '-'}`);
    this.setTerms(result);
    // Played last, when the texts, the badges and the terms are already in place.
    this.viewData.requireComponent(Animation).play('ResultAppear');
  }

  /** Whether each round went the player's way. They are known before the result is. */
  setRounds(rounds: readonly boolean[]): void {
    // Shrinks the row only when it is too long: 10 rounds give 7 / 10 = 0.7, while 5 give 1.4,
    // which is cut to 1. With no rounds the division yields Infinity, and the scale is again 1.
    this.rounds.scale = Math.min(ROUNDS_ABREAST / rounds.length, 1);
    this.rounds.children.forEach((round, index) => {
      // The marks are fixed children of the row. Spare ones are hidden, and rounds beyond the
      // number of children are not drawn.
      round.active = index < rounds.length;
      round.require('Won').active = rounds[index];
      round.require('Lost').active = !rounds[index];
    });
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('LeaderboardButton', PenaltyRoomRewardScreenViewLogic.LEADERBOARD_CLICKED);
  }
}
