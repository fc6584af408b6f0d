import { NodeData } from '../prefab/NodeData';
import { Prefab } from '../prefab/Prefab';
import { Asset } from './Asset';
import type { AssetSource } from './AssetSource';

type ModuleLoader = () => Promise<unknown>;

/**
 * Assets that are modules, as `import.meta.glob` lists them: "./prefabs/Score.tsx" is the asset "prefabs/Score".
 * The default export is the asset, a node tree (a prefab), or a record of numbered kin: "./audio/Kick.ts" exporting
 * { Kick_1, Kick_2 } holds "audio/Kick_1" and "audio/Kick_2".
 */
export class ModuleSource implements AssetSource {
  private readonly modules = new Map<string, ModuleLoader>();

  constructor(modules: Record<string, ModuleLoader>) {
    for (const [file, load] of Object.entries(modules)) this.modules.set(file.replace(/^\.\/|\.tsx?$/g, ''), load);
  }

  get paths(): string[] {
    return [...this.modules.keys()];
  }

  has(path: string): boolean {
    return this.loaderOf(path) !== undefined;
  }

  async load(path: string): Promise<ReadonlyMap<string, Asset>> {
    const content = ((await this.loaderOf(path)?.()) as { default?: unknown } | undefined)?.default;
    if (content instanceof Asset || content instanceof NodeData) return new Map([[path, toAsset(content)]]);
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const family = Object.entries((content ?? {}) as Record<string, Asset | NodeData>);
    return new Map(family.map(([name, member]) => [folder + name, toAsset(member)]));
  }

  private loaderOf(path: string): ModuleLoader | undefined {
    return this.modules.get(path) ?? this.modules.get(path.replace(/_[^/]*$/, ''));
  }
}

const toAsset = (content: Asset | NodeData): Asset => (content instanceof NodeData ? new Prefab(content) : content);
