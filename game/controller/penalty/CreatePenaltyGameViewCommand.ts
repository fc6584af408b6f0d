/*
 * Builds the penalty game's view from two bundle assets, the interface and the field. The
 * interface is registered as a UI window, the field is added to the current scene, and a mediator
 * is registered with a controller that joins the two.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { PenaltyGameMediator } from '#game/view/mediators/penalty/PenaltyGameMediator';
import { PenaltyGameUIWindowMediator } from '#game/view/mediators/penalty/PenaltyGameUIWindowMediator';
import { PenaltyGameControllerViewLogic } from '#game/view/vl/penalty/PenaltyGameControllerViewLogic';
import { PenaltyGameUIViewLogic } from '#game/view/vl/penalty/ui/PenaltyGameUIViewLogic';

export class CreatePenaltyGameViewCommand extends SimpleCommand {
  execute(): void {
    // This one instance goes to both the window's mediator and the controller, so it has to exist
    // before either.
    const ui = new PenaltyGameUIViewLogic(BundleAssetsLoader.instantiate(AssetsNames.PENALTY_UI));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new PenaltyGameUIWindowMediator(ui));
    const field = BundleAssetsLoader.instantiate(AssetsNames.PENALTY_WORLD);
    // With no current scene node the field stays unattached, while the mediator is still
    // registered.
    this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneNode()?.addChild(field);
    this.facade.registerMediator(new PenaltyGameMediator(new PenaltyGameControllerViewLogic(field, ui)));
  }
}
