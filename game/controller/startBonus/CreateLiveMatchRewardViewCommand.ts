/*
 * Builds the live reward window for the match being claimed. The contest is found by the id in
 * ContestProxy, while the rewards come with the notification.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { LiveMatchRewardWindowMediator } from '#game/view/mediators/startBonus/LiveMatchRewardWindowMediator';
import { LiveMatchRewardWindowViewLogic } from '#game/view/vl/startBonus/LiveMatchRewardWindowViewLogic';

export class CreateLiveMatchRewardViewCommand extends SimpleCommand<GoodsRewardVO[]> {
  execute({ body: rewards }: Notification<GoodsRewardVO[]>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // The contest is looked up now and not when the reward was checked, so the test below sees its
    // present state.
    const contest = contests.getContest(contests.contestLiveRewardClaimingId);
    // The match may have ended while the window was held back.
    if (!contest || contest.finished) {
      // A bare return would leave the id set, and new checks are dropped as long as it is.
      this.facade.retrieveProxy(ContestLiveRewardHandlerProxy).abandonClaim();
      return;
    }
    const view = new LiveMatchRewardWindowViewLogic(
      BundleAssetsLoader.instantiate(AssetsNames.LIVE_MATCH_REWARD_WINDOW),
    );
    // The view is filled before its mediator is registered, so the window has its content when the
    // UI receives it.
    view.setData({ rewards, liveBonus: contest.liveBonus, matchHeader: contests.createContestView(contest) });
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new LiveMatchRewardWindowMediator(view));
  }
}
