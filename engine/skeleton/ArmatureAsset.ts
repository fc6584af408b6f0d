import { Asset } from '../assets/Asset';
import { ArmatureClip } from './ArmatureClip';
import type { ArmatureData } from './ArmatureData';

/** A 2D skeleton with its clips. The pictures of its slots are loaded with it. */
export class ArmatureAsset extends Asset {
  readonly clips: readonly ArmatureClip[];

  constructor(readonly data: ArmatureData) {
    super();
    this.clips = data.animation.map((animation) => new ArmatureClip(animation, data.frameRate));
  }

  override get dependencies(): readonly string[] {
    return this.data.slot.flatMap(({ display }) => display);
  }
}
