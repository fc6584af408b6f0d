import { Asset } from '../assets/Asset';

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

  /** The last segment of the path. */
  get name(): string {
    return this.path.slice(this.path.lastIndexOf('/') + 1);
  }
}
