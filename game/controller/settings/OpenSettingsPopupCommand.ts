/*
 * Opens the settings popup from its loaded prefab and fills in the sound switch, the version and
 * the user's id.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { Version } from '#game/constants/application/Version';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { AudioProxy } from '#game/model/audio/AudioProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { SettingsPopupMediator } from '#game/view/mediators/settings/SettingsPopupMediator';
import { SettingsPopupViewLogic } from '#game/view/vl/settings/SettingsPopupViewLogic';

export class OpenSettingsPopupCommand extends SimpleCommand {
  execute(): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.SETTINGS_POPUP);
    // This command starts no load itself: without the prefab it ends quietly, and
    // LoadSettingsPopupCommand has to run first.
    if (!prefab) return;
    const view = new SettingsPopupViewLogic(prefab.instantiate());
    this.sendNotification(PopupsNotifications.OPEN_POPUP, new SettingsPopupMediator(view));
    // The view takes "enabled" where the proxy keeps "muted", hence the negation. A missing id
    // becomes an empty string, as String alone would show the word "undefined".
    view.setData({
      soundsEnabled: !this.facade.retrieveProxy(AudioProxy).isEffectMuted,
      versionString: Version.CURRENT_VERSION,
      userId: String(this.facade.retrieveProxy(UserProxy).getUserId() ?? ''),
    });
  }
}
