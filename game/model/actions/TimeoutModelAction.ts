import { engine } from '#engine/core/Engine';
import { ModelAction } from './ModelAction';

/** Waits so many milliseconds; even 0 ends on a later turn. A continue that arrives meanwhile is lost. */
export class TimeoutModelAction extends ModelAction {
  constructor(private readonly _time: number) {
    super();
  }

  override execute(): void {
    engine.clock.after(this._time, () => this.makeCompleteCallback());
  }
}
