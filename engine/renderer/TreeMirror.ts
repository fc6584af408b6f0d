import { Space3D } from '../3d/Space3D';
import { Change } from '../core/changes';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';
import { LongLists } from './LongLists';
import { NodeMirror } from './NodeMirror';

/**
 * Keeps a tree of PixiJS containers equal to the tree of active nodes. A node is mirrored when it is first shown,
 * until it leaves the stage: a detached node may never be destroyed, so it must hold nothing on the graphics card.
 */
export class TreeMirror {
  private readonly mirrors = new WeakMap<Node, NodeMirror>();
  private readonly rearranged = new Set<Node>();
  private readonly longLists = new LongLists();
  private leftOut: ReadonlySet<Node> = new Set();

  of(node: Node): NodeMirror {
    const known = this.mirrors.get(node);
    if (known) return known;
    const mirror = new NodeMirror(node);
    this.mirrors.set(node, mirror);
    this.arrange(node);
    return mirror;
  }

  update(changed: readonly Node[]): void {
    for (const node of changed) {
      const { changes } = node;
      if (changes & Change.UNLINKED && !node.isWithin(engine.scenes.stage)) node.walk((part) => this.forget(part));
      this.mirrors.get(node)?.apply(changes);
      if (changes & (Change.CHILDREN | Change.COMPONENTS)) this.rearranged.add(node);
      if (changes & Change.ACTIVE && node.parent) this.rearranged.add(node.parent);
    }
    for (const list of this.longLists.outdated()) this.rearranged.add(list);
    for (const node of this.rearranged) this.arrange(node);
    this.rearranged.clear();
  }

  /** Keeps these trees, and no others, out of the picture. */
  leaveOut(roots: ReadonlySet<Node>): void {
    for (const node of [...this.leftOut, ...roots]) {
      const mirror = this.mirrors.get(node);
      if (mirror) mirror.renderable = !roots.has(node);
    }
    this.leftOut = roots;
  }

  private forget(node: Node): void {
    this.mirrors.get(node)?.destroy();
    this.mirrors.delete(node);
    this.longLists.forget(node);
  }

  private arrange(node: Node): void {
    const mirror = this.mirrors.get(node);
    if (!mirror) return;
    const children = node.getComponent(Space3D) ? [] : this.longLists.childrenToShow(node);
    mirror.arrange(children.map((child) => this.of(child)));
  }
}
