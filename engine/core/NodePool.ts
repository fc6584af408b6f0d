/*
 * Nodes put here leave their parent and wait in a set until they are taken out, oldest first, or
 * destroyed together.
 */
import type { Node } from './Node';

/** Detached nodes kept for reuse. */
export class NodePool {
  private readonly nodes = new Set<Node>();

  get size(): number {
    return this.nodes.size;
  }

  put(node: Node): void {
    if (!node.isValid) return;
    node.removeFromParent();
    this.nodes.add(node);
  }

  /** None when the pool is empty. */
  get(): Node | undefined {
    // A node that was destroyed while it waited is dropped, and the next one is tried.
    for (const node of this.nodes) {
      this.nodes.delete(node);
      if (node.isValid) return node;
    }
    return undefined;
  }

  clear(): void {
    for (const node of this.nodes) node.destroy();
    this.nodes.clear();
  }
}
