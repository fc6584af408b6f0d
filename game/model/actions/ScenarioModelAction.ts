import { LoadAssetAction } from '../assets/LoadAssetAction';
import { ReleaseAssetAction } from '../assets/ReleaseAssetAction';
import type { ModelAction } from './ModelAction';
import { SequenceModelAction } from './SequenceModelAction';

/** A sequence that holds assets while its actions run. One that is stopped or fails does not release them. */
export class ScenarioModelAction extends SequenceModelAction {
  constructor(
    preActions: readonly ModelAction[],
    actions: readonly ModelAction[],
    assets: readonly string[],
    name?: string,
  ) {
    super(preActions);
    this.addActions([this.createLoadAssetActions(assets), ...actions, this.createReleaseAssetActions(assets)]);
    this.setActionName(name);
  }

  protected createLoadAssetActions(paths: readonly string[]): ModelAction {
    return new LoadAssetAction(...paths);
  }

  protected createReleaseAssetActions(paths: readonly string[]): ModelAction {
    return new ReleaseAssetAction(...paths);
  }
}
