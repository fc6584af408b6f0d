/*
 * Builds the two views of the daily bonus game, the scene with the ball and the window with days
 * and rewards, and registers a mediator for each. Both are instantiated straight from asset
 * bundles, so the bundles must be loaded before this runs. The content comes from the golden boot
 * proxy for the ball and the daily bonus proxy for the window.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { DailyBonusMinigameMediator } from '#game/view/mediators/dailyBonus/DailyBonusMinigameMediator';
import { DailyBonusUIMediator } from '#game/view/mediators/dailyBonus/DailyBonusUIMediator';
import { DailyBonusMinigameViewLogic } from '#game/view/vl/dailyBonus/DailyBonusMinigameViewLogic';
import { DailyBonusUIViewLogic } from '#game/view/vl/dailyBonus/DailyBonusUIViewLogic';

export class CreateDailyBonusViewCommand extends SimpleCommand {
  execute(): void {
    const skin = this.facade.retrieveProxy(GoldenBootProxy).createGoldenSkinMeta(GoldenSkinItem.GOLDEN_BALL);
    const scene = new DailyBonusMinigameViewLogic(BundleAssetsLoader.instantiate(AssetsNames.DAILY_BONUS_VIEW));
    scene.setData({ ball: { skin } });
    this.sendNotification(SceneNotifications.ADD_SCENE_MEDIATOR, new DailyBonusMinigameMediator(scene));

    // The period is undefined until a check has been answered; the window then gets no days and no
    // rewards.
    const { bonusPeriod = [], currentDayId } = this.facade.retrieveProxy(DailyBonusProxy);
    const window = new DailyBonusUIViewLogic(BundleAssetsLoader.instantiate(AssetsNames.DAILY_BONUS_UI));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new DailyBonusUIMediator(window));
    // Days are counted from 0 in the proxy and from 1 on the screen: a currentDayId of 2 is shown
    // as day 3, while its rewards are still read at index 2.
    window.setData({
      days: bonusPeriod.map((_, index) => ({ day: index + 1, currentDay: currentDayId + 1 })),
      rewards: bonusPeriod[currentDayId]?.reward ?? [],
    });
  }
}
