import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelAction } from './ModelAction';

const CHECK_EVERY = 250;

/** Waits for a state whose coming nobody announces. If it holds already, there is no wait. */
export class WaitUntilModelAction extends ModelAction {
  private timer: Timer | undefined;

  constructor(private readonly predicate: () => boolean) {
    super();
  }

  override execute(): void {
    if (this.predicate()) this.makeCompleteCallback();
    else this.timer = engine.clock.after(CHECK_EVERY, () => this.execute());
  }

  override cancel(): void {
    this.timer?.cancel();
  }
}
