import { Opaque } from '../2d/Opaque';
import { Space3D } from '../3d/Space3D';
import { Change } from '../core/changes';
import type { Node } from '../core/Node';

/** Knows which changes a player can see. One in a hidden, transparent or covered tree needs no new picture. */
export class Sight {
  /** The roots of all that lies below something opaque. */
  covered: ReadonlySet<Node> = new Set();

  /** To be called for every frame with changes. */
  notices(changed: readonly Node[]): boolean {
    if (Opaque.shown.size > 0 || this.covered.size > 0) this.covered = findCovered();
    return changed.some((node) => this.isSeen(node));
  }

  private isSeen(node: Node): boolean {
    const { activeInHierarchy, changes, parent } = node;
    if (!activeInHierarchy && !(changes & Change.ACTIVE && parent?.activeInHierarchy)) return false;
    for (let part: Node | undefined = node; part; part = part.parent) {
      // A figure's picture is kept, and must learn of every change.
      if (part.getComponent(Space3D)) return true;
      if (this.covered.has(part) || (part.opacity <= 0 && !(part.changes & Change.OPACITY))) return false;
    }
    return true;
  }
}

function findCovered(): Set<Node> {
  const covered = new Set<Node>();
  for (const { node, fillsScreen } of Opaque.shown) {
    for (let part = node; fillsScreen && part.parent; part = part.parent) {
      for (const sibling of part.parent.children.slice(0, part.siblingIndex)) covered.add(sibling);
    }
  }
  return covered;
}
