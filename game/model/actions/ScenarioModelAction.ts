import { LoadAssetAction } from '../assets/LoadAssetAction';
import { ReleaseAssetAction } from '../assets/ReleaseAssetAction';
import type { ModelAction } from './ModelAction';
import { SequenceModelAction } from './SequenceModelAction';

/** A sequence that holds assets while its actions run. One that is stopped or fails keeps them, unless told. */
export class ScenarioModelAction extends SequenceModelAction {
  private readonly load: ModelAction;
  private readonly release: ModelAction;

  constructor(
    preActions: readonly ModelAction[],
    actions: readonly ModelAction[],
    assets: readonly string[],
    name?: string,
  ) {
    super(preActions);
    this.load = this.createLoadAssetActions(assets);
    this.release = this.createReleaseAssetActions(assets);
    this.addActions([this.load, ...actions, this.release]);
    this.setActionName(name);
  }

  /** For a scenario that was stopped after its first steps. Assets that are still on their way go when they arrive. */
  releaseAssets(): void {
    if (this.load.isRunning()) this.load.setCallback(() => this.release.run());
    else this.release.run();
  }

  protected createLoadAssetActions(paths: readonly string[]): ModelAction {
    return new LoadAssetAction(...paths);
  }

  protected createReleaseAssetActions(paths: readonly string[]): ModelAction {
    return new ReleaseAssetAction(...paths);
  }
}
