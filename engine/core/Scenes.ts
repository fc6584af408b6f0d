import type { AssetBundle } from '../assets/AssetBundle';
import { Prefab } from '../prefab/Prefab';
import { Node } from './Node';

/** The running scene and the nodes that outlive it. A scene is the prefab "scenes/<name>". */
export class Scenes {
  /** Holds the scene's root and, over it, the persistent nodes. */
  readonly stage = Node.createStage();
  private _current: Node | undefined;
  private lastRequest = 0;

  constructor(private readonly assets: AssetBundle) {}

  get current(): Node | undefined {
    return this._current;
  }

  /** Leaves the scene's pictures for its load. */
  preload(name: string, done?: (error?: Error) => void): void {
    this.assets.preload(`scenes/${name}`, (error) => done?.(error));
  }

  /** Always answers after the call has returned. On a failure the old scene stays. */
  load(name: string, done?: (error: Error | undefined, scene?: Node) => void): void {
    const request = ++this.lastRequest;
    this.assets.load(`scenes/${name}`, Prefab, (error, prefab) => {
      this.assets.defer(() => {
        if (!prefab) return done?.(error);
        if (request !== this.lastRequest) return done?.(new Error(`Another scene was asked for after "${name}"`));
        const scene = prefab.instantiate();
        this.run(scene);
        done?.(undefined, scene);
      });
    });
  }

  /** Destroys the running scene and shows this one. */
  run(scene: Node): void {
    this._current?.destroy();
    this._current = scene;
    this.stage.insertChild(scene, 0);
  }

  /** Lifts a top-level node out of its scene, so that it survives scene changes. */
  persist(node: Node): void {
    node.reparent(this.stage);
  }
}
