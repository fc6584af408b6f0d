import type { AudioClip } from '#engine/audio/AudioClip';
import { engine } from '#engine/core/Engine';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';
import { ViewAction } from './ViewAction';

/** Starts a sound and completes at once; stopping the action leaves the sound playing. */
export class AudioViewAction extends ViewAction {
  private readonly clip: AudioClip | undefined;

  /** @param clip a path must be loaded by now: it is not looked up again */
  constructor(
    clip: AudioClip | string | undefined,
    private readonly loop = false,
    private readonly onSoundFinished?: () => void,
  ) {
    super();
    this.clip = typeof clip === 'string' ? BundleAssetsLoader.getAudio(clip) : clip;
  }

  protected override startAnimation(): void {
    const id = AudioUtils.runAudioClip(this.clip, this.loop);
    if (id !== undefined && this.onSoundFinished) engine.audio.setFinishCallback(id, this.onSoundFinished);
    this.onAnimationComplete();
  }
}
