/*
 * Loads the settings popup's asset behind the loading overlay, then sends LOADED. That comes last
 * because OpenSettingsPopupCommand needs the prefab to be there.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import { runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';

export class LoadSettingsPopupCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      steps: [
        showLoadingOverlay(),
        new LoadAssetAction(AssetsNames.SETTINGS_POPUP),
        send(SettingsNotifications.LOADED),
      ],
    });
  }
}
