import { Asset } from '../assets/Asset';
import { assetName } from '../assets/assetName';

/** A mono sound. Its samples are made when it first sounds, so loading one costs nothing. */
export class AudioClip extends Asset {
  static readonly SAMPLE_RATE = 32_000;

  constructor(
    /** In seconds. */
    readonly duration: number,
    readonly render: () => Float32Array,
  ) {
    super();
  }

  get name(): string {
    return assetName(this.path);
  }
}
