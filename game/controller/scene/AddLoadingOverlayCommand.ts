/*
 * Requests an input block and then, if no overlay stands yet, builds the spinner and hands it to
 * ADD_SCENE_MEDIATOR. The block and the mediator share one name, and a later call finds the
 * standing overlay by it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { Color } from '#engine/math/Color';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { MessagePopupMediator } from '#game/view/mediators/popups/MessagePopupMediator';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const NAME = OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY;

/** Blocks all input behind a spinner, of the body's colour if there is one. Overlapping flows share one overlay. */
export class AddLoadingOverlayCommand extends SimpleCommand<Color | undefined> {
  execute({ body: color }: Notification<Color | undefined>): void {
    // The request goes out before the checks below, so input is blocked even when no new overlay
    // is drawn.
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO(NAME, true));
    // The overlay would lie above an urgent message and cover it, so none is added while one is
    // open.
    if (this.facade.hasMediator(NAME) || this.facade.retrieveMediator(MessagePopupMediator)?.isUrgent) return;
    const node = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.LOADING_OVERLAY)?.instantiate();
    if (!node) return;
    // Without a colour the spinner keeps the one from its prefab.
    if (color) node.require('LoadingAnimation').color = color;
    this.sendNotification(SceneNotifications.ADD_SCENE_MEDIATOR, new ViewLogicMediator(NAME, new ViewLogic(node)));
  }
}
