/*
 * Runs a function that reports back through a callback, against a timer. The callback, the timer
 * and an outside continue all end in `continue`, where the first one wins.
 */
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelAction } from './ModelAction';

/** Waits for an answer that may never come. Completes once: on `done`, a continue or the time-out. */
export class AsyncModelAction extends ModelAction {
  static readonly DEFAULT_TIMEOUT = 500;

  private _timer: Timer | undefined;

  constructor(
    private readonly _function: (done: () => void) => void,
    private readonly _functionName = _function.name,
    private readonly _timerDuration = AsyncModelAction.DEFAULT_TIMEOUT,
  ) {
    super();
  }

  override execute(): void {
    // The timer is set before the function is called, so that a `done` called at once finds it and
    // cancels it.
    this._timer = engine.clock.after(this._timerDuration, () => {
      this.continue();
      console.log(`Async action timeout reached; name: ${this._functionName}`);
    });
    this._function(() => this.continue());
  }

  override continue(): void {
    // Later calls stop here, since completing clears the running flag.
    if (!this.isRunning()) return;
    this.cancel();
    this.makeCompleteCallback();
  }

  override cancel(): void {
    this._timer?.cancel();
  }
}
