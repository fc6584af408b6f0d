import type { Host } from '../core/Host';
import type { Asset } from './Asset';

/** One kind of origin for the bundle's assets. */
export interface AssetSource {
  has(path: string): boolean;
  /** Called for paths that it has. May give more than was asked for: an atlas brings its frames. */
  load(path: string, host: Host): Promise<ReadonlyMap<string, Asset>>;
}
