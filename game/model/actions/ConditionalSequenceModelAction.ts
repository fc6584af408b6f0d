import type { ModelAction } from './ModelAction';
import { SequenceModelAction } from './SequenceModelAction';

/** A sequence that is skipped unless the predicate holds when its turn comes. */
export class ConditionalSequenceModelAction extends SequenceModelAction {
  constructor(
    private readonly predicate: () => boolean,
    actions: readonly ModelAction[],
  ) {
    super(actions);
  }

  override run(): void {
    if (this.predicate()) super.run();
    else this.makeCompleteCallback();
  }
}
