import { Asset } from '../assets/Asset';
import { assetName } from '../assets/assetName';

/** A mono sound, as the recipe for its samples. */
export class AudioClip extends Asset {
  static readonly SAMPLE_RATE = 32_000;

  constructor(
    /** In seconds. */
    readonly duration: number,
    /** Pauses now and then, so that the work can be spread over many frames. */
    readonly render: () => Generator<void, Float32Array>,
  ) {
    super();
  }

  get name(): string {
    return assetName(this.path);
  }
}
