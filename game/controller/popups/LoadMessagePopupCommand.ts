/*
 * Runs a scenario that brings up a message popup: input is blocked, the popup's asset is loaded,
 * the message is sent on as LOADED and the block is lifted.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { runScenario, send } from '#game/model/actions/steps';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';
import type { MessagePopupVO } from '#game/model/popups/MessagePopupVO';

export class LoadMessagePopupCommand extends SimpleCommand<MessagePopupVO> {
  execute({ body: message }: Notification<MessagePopupVO>): void {
    // LOADED has to follow the load step, because its command takes the prefab from the loader and
    // opens nothing if there is none.
    runScenario({
      steps: [
        send(UINotifications.ADD_BLOCK_INPUTS_REQUEST),
        new LoadAssetAction(AssetsNames.MESSAGE_POPUP),
        send(MessagePopupNotifications.LOADED, message),
        send(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST),
      ],
    });
  }
}
