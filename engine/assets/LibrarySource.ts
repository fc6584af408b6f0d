import { Asset } from './Asset';
import type { AssetSource } from './AssetSource';

/** Code too big for the first load. It is addressed like an asset, so it arrives with the first prefab that needs it. */
export const Library = {
  RENDERER_3D: 'libraries/renderer3d',
  PHYSICS: 'libraries/physics',
} as const;

class LoadedLibrary extends Asset {}

export class LibrarySource implements AssetSource {
  constructor(private readonly loaders: Readonly<Record<string, () => Promise<void> | undefined>>) {}

  has(path: string): boolean {
    return Object.hasOwn(this.loaders, path);
  }

  async load(path: string): Promise<ReadonlyMap<string, Asset>> {
    await this.loaders[path]();
    return new Map([[path, new LoadedLibrary()]]);
  }
}
