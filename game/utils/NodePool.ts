import type { Node } from '#engine/core/Node';
import { NodePool as EngineNodePool } from '#engine/core/NodePool';
import type { Prefab } from '#engine/prefab/Prefab';

/** Instances of one prefab, for reuse. It makes a new one whenever it has run out. */
export class NodePool {
  private readonly _pool = new EngineNodePool();

  constructor(
    private readonly _prefab: Prefab,
    initialCount = 0,
  ) {
    for (let made = 0; made < initialCount; made++) this.put(this.createNode());
  }

  get(): Node {
    return this._pool.get() ?? this.createNode();
  }

  put(node: Node): void {
    this._pool.put(node);
  }

  size(): number {
    return this._pool.size;
  }

  clear(): void {
    this._pool.clear();
  }

  createNode(): Node {
    return this._prefab.instantiate();
  }
}
