/*
 * Opens the game's Facebook group through the engine's host, and leaves the settings popup as it
 * is.
 */
import { engine } from '#engine/core/Engine';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { URLs } from '#game/platform/URLs';

export class HandleSettingsFacebookLinkClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    engine.host.openUrl(URLs.get('FACEBOOK_GAME_GROUP'));
  }
}
