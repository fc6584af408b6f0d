const MODULUS = 2 ** 31 - 1;
const MULTIPLIER = 16807;

/** The Park-Miller minimal standard generator: the same seed gives the same numbers everywhere. */
export class RandomSeeded {
  private _seed: number;

  constructor(seed: number) {
    this._seed = seed % MODULUS;
    // A state of 0 would stay 0 for ever.
    while (this._seed <= 0) this._seed += MODULUS - 1;
    this.getNext();
  }

  /** From 1 to 2147483646. */
  getNext(): number {
    this._seed = (this._seed * MULTIPLIER) % MODULUS;
    return this._seed;
  }

  /** From 0 to `count` - 1. */
  getNextChoice(count: number): number {
    return this.getNext() % count;
  }
}
