import type { ActionProgressVO } from './ActionProgressVO';
import type { ModelAction } from './ModelAction';
import { MultipleModelAction } from './MultipleModelAction';

/** Runs its children one after another. Those that need not wait all run inside the call that reached the first. */
export class SequenceModelAction extends MultipleModelAction {
  /** Counts the completed children. None before the run and after a stop. */
  private currentActionIndex: number | undefined;
  private trackProgressNotification: string | undefined;

  get currentAction(): ModelAction | undefined {
    return this.currentActionIndex === undefined ? undefined : this.actions[this.currentActionIndex];
  }

  override run(): void {
    this.currentActionIndex = 0;
    this.runNext();
  }

  override continue(): void {
    this.currentAction?.continue();
  }

  override isRunning(): boolean {
    return this.currentAction?.isRunning() ?? false;
  }

  override getProgress(): number {
    return this.currentActionIndex ? (this.currentActionIndex / this.actions.length) * 100 : 0;
  }

  override cancel(): void {
    this.currentAction?.cancel();
    this.currentActionIndex = undefined;
  }

  /** Timers and nested steps end with it. A request or a load runs on, and what it reports is ignored. */
  stopScenario(): void {
    this.cancel();
    this.makeCompleteCallback();
  }

  /** The notification goes out after each child, with an `ActionProgressVO`. */
  setProgressNotification(name: string): this {
    this.trackProgressNotification = name;
    return this;
  }

  protected runNext(): void {
    const action = this.currentAction;
    if (action) {
      action.setCallback((child, error) => this.onActionCompleted(child, error));
      action.run();
    } else {
      this.makeCompleteCallback();
    }
  }

  protected onActionCompleted(_child: ModelAction, error?: unknown): void {
    if (this.currentActionIndex === undefined) return;
    this.currentActionIndex++;
    if (error !== undefined && error !== null) {
      this.makeCompleteCallback(error);
      return;
    }
    this.trackProgress();
    // A receiver of the progress may have stopped the sequence.
    if (this.currentActionIndex !== undefined) this.runNext();
  }

  protected trackProgress(): void {
    if (!this.trackProgressNotification) return;
    const progress: ActionProgressVO = { currentProgress: this.getProgress(), actionName: this.getActionName() };
    this.sendNotification(this.trackProgressNotification, progress);
  }
}
