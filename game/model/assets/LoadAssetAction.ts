import { ModelAction } from '../actions/ModelAction';
import { AssetsLoaderProxy } from './AssetsLoaderProxy';

/** Loads its paths side by side. A failure counts as an answer, so a missing asset never holds a scenario up. */
export class LoadAssetAction extends ModelAction {
  readonly paths: string[];
  private assetsLeft = 0;

  constructor(...paths: string[]) {
    super();
    this.paths = paths;
  }

  addAssets(paths: readonly string[]): void {
    this.paths.push(...paths);
  }

  override execute(): void {
    this.assetsLeft = this.paths.length;
    if (this.assetsLeft === 0) this.makeCompleteCallback();
    for (const path of this.paths) this.loader.loadAsset(path, () => this.onAnswer());
  }

  release(): void {
    for (const path of this.paths) this.loader.releasePath(path);
    this.makeCompleteCallback();
  }

  private get loader(): AssetsLoaderProxy {
    return this.facade.retrieveProxy(AssetsLoaderProxy);
  }

  private onAnswer(): void {
    this.assetsLeft--;
    if (this.assetsLeft === 0) this.makeCompleteCallback();
  }
}
