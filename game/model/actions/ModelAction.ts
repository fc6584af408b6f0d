import { Notifier } from '#engine/framework/Notifier';

type CompleteCallback = (action: ModelAction, error?: unknown) => void;

/** One step of a scenario. It does its work in `execute` and ends by calling `makeCompleteCallback` once. */
export class ModelAction extends Notifier {
  private _isRunning = false;
  private _completeCallback: CompleteCallback | undefined;
  private _actionName: string | undefined;

  run(): void {
    this._isRunning = true;
    this.execute();
  }

  execute(): void {}

  /** The step's answer when its scenario is continued by name. Most steps ignore it. */
  continue(): void {}

  /** Its scenario was stopped while the step waited: what it has left to do must not happen. */
  cancel(): void {}

  isRunning(): boolean {
    return this._isRunning;
  }

  /** Replaces the previous listener. */
  setCallback(callback: CompleteCallback): void {
    this._completeCallback = callback;
  }

  /** An error ends every sequence around the step. */
  makeCompleteCallback(error?: unknown): void {
    this._isRunning = false;
    this._completeCallback?.(this, error);
  }

  /** From 0 to 100. */
  getProgress(): number {
    return 0;
  }

  setActionName(name: string | undefined): this {
    this._actionName = name;
    return this;
  }

  getActionName(): string | undefined {
    return this._actionName;
  }
}
