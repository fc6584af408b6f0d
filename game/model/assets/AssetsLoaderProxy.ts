import type { Asset, AssetType } from '#engine/assets/Asset';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { Prefab } from '#engine/prefab/Prefab';
import { ProxyNames } from '#game/constants/ProxyNames';
import { type AssetCallback, BundleAssetsLoader } from './BundleAssetsLoader';

/** The commands' way to the bundle. It also keeps named lists of paths that are released together. */
export class AssetsLoaderProxy extends ModelProxy {
  static readonly NAME = ProxyNames.ASSETS_LOADER;

  private readonly _scenarioAssets = new Map<string, readonly string[]>();

  constructor() {
    super(AssetsLoaderProxy.NAME);
  }

  loadAsset(path: string, callback?: AssetCallback): void {
    BundleAssetsLoader.loadAsset(path, callback);
  }

  /** Starts the downloads side by side and takes no reference. A failure is left for the load that follows to report. */
  prefetch(paths: readonly string[]): void {
    for (const path of paths) engine.assets.load(path, undefined, () => {});
  }

  releaseAsset(asset: Asset): void {
    BundleAssetsLoader.releaseAsset(asset);
  }

  releasePath(path: string): void {
    BundleAssetsLoader.releasePath(path);
  }

  /** None until a load step has brought it, and none when that load failed. */
  getPrefab(path: string): Prefab | undefined {
    return BundleAssetsLoader.getPrefab(path);
  }

  getAsset<T extends Asset = Asset>(path: string, type?: AssetType<T>): T | undefined {
    return BundleAssetsLoader.getAsset(path, type);
  }

  addScenarioAssets(name: string, paths: readonly string[]): void {
    this._scenarioAssets.set(name, [...(this._scenarioAssets.get(name) ?? []), ...paths]);
  }

  getScenarioAssets(name: string): readonly string[] | undefined {
    return this._scenarioAssets.get(name);
  }

  releaseScenarioAssets(name: string): void {
    for (const path of this._scenarioAssets.get(name) ?? []) this.releasePath(path);
    this._scenarioAssets.delete(name);
  }

  releaseAllScenarioAssets(): void {
    for (const name of this._scenarioAssets.keys()) this.releaseScenarioAssets(name);
  }
}
