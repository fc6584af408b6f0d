export interface Timer {
  cancel(): void;
}

/** Time and window timers. Timers fire between frames, also while no frame is drawn. */
export interface Clock {
  /** Milliseconds that only ever grow: for measuring. */
  now(): number;
  /** Epoch milliseconds: for dates and deadlines. */
  date(): number;
  after(milliseconds: number, callback: () => void): Timer;
  every(milliseconds: number, callback: () => void): Timer;
}
