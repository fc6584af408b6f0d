/*
 * Fills a window with a match header, the list of rewards and, if there are any, the bonus rewards
 * as percentages. The owner hands over everything in one setData call, and a tap on the OK button
 * goes back to it as an event.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { LiveMatchRewardViewVO } from '#game/model/startBonus/vo/LiveMatchRewardViewVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { LobbyMatchSegmentListHeaderViewLogic } from '#game/view/vl/lobby/match/LobbyMatchSegmentListHeaderViewLogic';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';

/**
 * The bonus arrives as a fraction and is shown with one decimal: 0.125 becomes Math.round(125) /
 * 10 = 12.5. The incoming object is not changed.
 */
const toPercent = ({ type, value }: GoodsRewardVO): GoodsRewardVO => ({ type, value: Math.round(value * 1000) / 10 });

export class LiveMatchRewardWindowViewLogic extends ViewLogic {
  static readonly OK_CLICKED = 'okClicked';

  private readonly header = new LobbyMatchSegmentListHeaderViewLogic(this.viewData.require('Content/Header'));
  private readonly rewards = new RewardListViewLogic(this.viewData.require('Content/Rewards'));
  private readonly bonus = new RewardListViewLogic(this.viewData.require('Content/Bonus'), '%');

  setData({ rewards, liveBonus, matchHeader }: LiveMatchRewardViewVO): void {
    this.rewards.setData(rewards);
    this.header.setData(matchHeader);
    this.bonus.setData(liveBonus.map(toPercent));
    // The separator, the caption and the list go together, so with an empty bonus no heading is
    // left standing over nothing.
    for (const name of ['Separator', 'BonusLabel', 'Bonus'])
      this.viewData.require(`Content/${name}`).active = liveBonus.length > 0;
  }

  protected override registerListeners(): void {
    this.dispatchAndLockOnTap('Content/OkButton', LiveMatchRewardWindowViewLogic.OK_CLICKED);
  }
}
