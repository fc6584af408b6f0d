/*
 * Sends a player with an invalid version to the store page: Apple's on iOS, Google's on every
 * other platform.
 */
import { engine } from '#engine/core/Engine';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { URLs } from '#game/platform/URLs';
import { PlatformUtils } from '#game/utils/PlatformUtils';

export class HandleLoadingInvalidVersionButtonClickedCommand extends SimpleCommand {
  execute(): void {
    engine.host.openUrl(URLs.get(PlatformUtils.isIOS() ? 'STORE_APPLE' : 'STORE_GOOGLE'));
  }
}
