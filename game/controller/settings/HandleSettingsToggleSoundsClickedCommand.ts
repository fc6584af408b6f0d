/*
 * Stores the state of the sound switch. The body says "enabled" and the proxy "muted", so true is
 * stored as false.
 */
import type { Notification } from '#engine/framework/Notification';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { AudioProxy } from '#game/model/audio/AudioProxy';

export class HandleSettingsToggleSoundsClickedCommand extends UserInputCommand<boolean> {
  protected handledExecute({ body: soundsEnabled }: Notification<boolean>): void {
    this.facade.retrieveProxy(AudioProxy).isEffectMuted = !soundsEnabled;
  }
}
