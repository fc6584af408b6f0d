import type { Asset, AssetType } from '#engine/assets/Asset';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { Texture } from '#engine/assets/Texture';
import { AudioClip } from '#engine/audio/AudioClip';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Prefab } from '#engine/prefab/Prefab';

export type AssetCallback<T = Asset> = (asset?: T, error?: Error) => void;

/** A texture when it came from an address, a sprite frame when it came from the bundle. */
export type Picture = Texture | SpriteFrame;

/** The bundle's assets, with one reference for each successful load, and pictures from the network, with none. */
export class BundleAssetsLoader {
  private static readonly _failedRemoteAssets = new Set<string>();
  private static readonly _loadedRemoteAssets = new Set<string>();

  /** An asset that is loaded already answers inside the call. */
  static loadAsset<T extends Asset = Asset>(path: string, callback?: AssetCallback<T>, type?: AssetType<T>): void {
    engine.assets.load(path, type, (error, asset) => {
      if (error) console.error('asset not found', path, error);
      asset?.addRef();
      callback?.(asset, error);
    });
  }

  /** Falls back to the bundle's picture at the default path. An address that has failed is not tried again. */
  static loadRemote(url: string, defaultPath: string | undefined, callback: AssetCallback<Picture>, retries = 4): void {
    const fallBack = () =>
      defaultPath ? BundleAssetsLoader.loadAsset(defaultPath, callback, SpriteFrame) : callback();
    if (BundleAssetsLoader._failedRemoteAssets.has(url)) {
      fallBack();
      return;
    }
    engine.assets.loadRemote(url, retries, (_error, texture) => {
      if (texture) {
        BundleAssetsLoader._loadedRemoteAssets.add(url);
        callback(texture);
      } else {
        BundleAssetsLoader._failedRemoteAssets.add(url);
        fallBack();
      }
    });
  }

  static releaseAsset(asset: Asset): void {
    engine.assets.release(asset);
  }

  static releasePath(path: string): void {
    const asset = engine.assets.get(path);
    if (asset) engine.assets.release(asset);
  }

  static getPrefab(path: string): Prefab | undefined {
    return engine.assets.get(path, Prefab);
  }

  /** For a prefab that has to be loaded already. */
  static requirePrefab(path: string): Prefab {
    const prefab = BundleAssetsLoader.getPrefab(path);
    if (!prefab) throw new Error(`The prefab "${path}" is not loaded`);
    return prefab;
  }

  static instantiate(path: string): Node {
    return BundleAssetsLoader.requirePrefab(path).instantiate();
  }

  static getAudio(path: string): AudioClip | undefined {
    return engine.assets.get(path, AudioClip);
  }

  /** Never loads. */
  static getAsset<T extends Asset = Asset>(path: string, type?: AssetType<T>): T | undefined {
    return engine.assets.get(path, type);
  }

  static getLoadedRemoteAssets(): readonly string[] {
    return [...BundleAssetsLoader._loadedRemoteAssets];
  }

  /** The first of a picture's candidate addresses that has arrived. */
  static findLoadedRemoteAsset(urls: readonly string[]): string | undefined {
    return urls.find((url) => BundleAssetsLoader._loadedRemoteAssets.has(url));
  }
}
