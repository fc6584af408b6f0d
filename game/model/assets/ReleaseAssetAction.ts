/*
 * Releases the given paths in turn through the assets loader and completes within the same call.
 * Without paths it just completes.
 */
import { ModelAction } from '../actions/ModelAction';
import { AssetsLoaderProxy } from './AssetsLoaderProxy';

export class ReleaseAssetAction extends ModelAction {
  private readonly _paths: readonly string[];

  constructor(...paths: string[]) {
    super();
    this._paths = paths;
  }

  override execute(): void {
    const loader = this.facade.retrieveProxy(AssetsLoaderProxy);
    for (const path of this._paths) loader.releasePath(path);
    this.makeCompleteCallback();
  }
}
