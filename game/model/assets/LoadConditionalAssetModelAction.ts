import { LoadAssetAction } from './LoadAssetAction';

/** Loads its paths only if the predicate holds when the step runs. */
export class LoadConditionalAssetModelAction extends LoadAssetAction {
  constructor(
    private readonly _predicate: () => boolean,
    ...paths: string[]
  ) {
    super(...paths);
  }

  override execute(): void {
    if (this._predicate()) super.execute();
    else this.makeCompleteCallback();
  }
}
