/*
 * Creates the window that shows the reward of an energy pack, registers it as a UI window and
 * fills it. It runs as a step of the window's scenario, which has loaded the asset before and
 * plays the appearance afterwards.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { StoreEnergyRewardWindowMediator } from '#game/view/mediators/store/StoreEnergyRewardWindowMediator';
import { StoreEnergyRewardWindowViewLogic } from '#game/view/vl/store/StoreEnergyRewardWindowViewLogic';

/**
 * Given to both the window's creation and its mediator, so it must be the name under which the
 * scenario was started.
 */
const SCENARIO_NAME = ScenarioNames.STORE_ENERGY_REWARD_WINDOW_SCENARIO;

export class CreateStoreEnergyRewardWindowViewCommand extends SimpleCommand<GoodsRewardVO | undefined> {
  execute({ body: reward }: Notification<GoodsRewardVO | undefined>): void {
    const node = instantiateWindow(AssetsNames.STORE_ENERGY_REWARD_WINDOW, SCENARIO_NAME);
    // Without a node there is nothing to register or fill.
    if (!node) return;
    const view = new StoreEnergyRewardWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new StoreEnergyRewardWindowMediator(view, SCENARIO_NAME));
    view.setData(reward);
  }
}
