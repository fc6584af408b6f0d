/*
 * Applies the audio settings by having the audio proxy update the engine.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AudioProxy } from '#game/model/audio/AudioProxy';

export class RestoreAudioSettingsCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(AudioProxy).updateAudioEngine();
  }
}
