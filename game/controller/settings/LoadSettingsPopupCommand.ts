import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import { runScenario, send } from '#game/model/actions/steps';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';

export class LoadSettingsPopupCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      steps: [
        send(SceneNotifications.ADD_LOADING_OVERLAY),
        new LoadAssetAction(AssetsNames.SETTINGS_POPUP),
        send(SettingsNotifications.LOADED),
        send(SceneNotifications.REMOVE_LOADING_OVERLAY),
      ],
    });
  }
}
