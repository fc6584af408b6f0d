import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelAction } from './ModelAction';

/** Waits so many milliseconds; even 0 ends on a later turn. A continue that arrives meanwhile is lost. */
export class TimeoutModelAction extends ModelAction {
  private _timer: Timer | undefined;

  constructor(private readonly _time: number) {
    super();
  }

  override execute(): void {
    this._timer = engine.clock.after(this._time, () => this.makeCompleteCallback());
  }

  override cancel(): void {
    this._timer?.cancel();
  }
}
