import type { AnimationClip } from './AnimationClip';
import { ClipPlayer, type Sampler } from './ClipPlayer';

/** Plays key frame clips on its node and the nodes below it. A track whose node is missing is skipped. */
export class Animation extends ClipPlayer<AnimationClip> {
  protected bind(clip: AnimationClip): Sampler {
    const samplers = clip.tracks.flatMap((track) => track.bind(this.node) ?? []);
    return (seconds) => {
      for (const sample of samplers) sample(seconds);
    };
  }
}
