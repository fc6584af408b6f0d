import { Notifier } from '#engine/framework/Notifier';

type CompleteCallback = (action: ModelAction, error?: unknown) => void;

/** One step of a scenario. It does its work in `execute` and ends by calling `makeCompleteCallback` once. */
export class ModelAction extends Notifier {
  private _isRunning = false;
  private _completeCallback: CompleteCallback | undefined;
  private _actionName: string | undefined;
  /** The list of steps that this one is part of. */
  private _parent: ModelAction | undefined;
  /** What the scenario has put up and not yet taken down, with the way to do so. */
  private readonly _holdings = new Map<string, () => void>();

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
    for (const name of [...this._holdings.keys()].reverse()) this.letGo(name);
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

  setParent(parent: ModelAction): void {
    this._parent = parent;
  }

  protected get scenario(): ModelAction {
    return this._parent?.scenario ?? this;
  }

  /**
   * For what the step puts up: the scenario takes it down when it ends, in whatever way, unless a step did so before. It
   * takes the place of what an earlier step has put up by that name.
   */
  protected hold(name: string, takeDown: () => void): void {
    const { _holdings: holdings } = this.scenario;
    const earlier = holdings.get(name);
    holdings.set(name, takeDown);
    earlier?.();
  }

  /** Whether the scenario had put up anything by that name. */
  protected letGo(name: string): boolean {
    const { _holdings: holdings } = this.scenario;
    const takeDown = holdings.get(name);
    holdings.delete(name);
    takeDown?.();
    return takeDown !== undefined;
  }
}
