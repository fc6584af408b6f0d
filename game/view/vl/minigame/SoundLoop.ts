import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';

const FADE_OUT = 1000;

/** A crowd that sounds for as long as a minigame wants it. Its owner fades it out when freed. Times are milliseconds. */
export class SoundLoop {
  private id: number | undefined;

  constructor(private readonly path: string) {}

  /** One that plays already gives way to the new one. */
  fadeIn(duration: number): void {
    this.fadeOut();
    this.id = AudioUtils.playLoop(BundleAssetsLoader.getAudio(this.path));
    AudioUtils.fadeIn(this.id, duration);
  }

  fadeOut(duration = FADE_OUT): void {
    AudioUtils.fadeOut(this.id, duration);
    this.id = undefined;
  }
}
