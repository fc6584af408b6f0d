import { Mask } from '../2d/Mask';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';
import { boundsOf } from '../math/geometry';

const FEWEST_ROWS = 32;
/** How far a row's content may hang over the row's own box, in screens. */
const MARGIN = 0.5;

/**
 * Keeps the far rows of long lists out of the picture, so that scrolling 500 rows costs what scrolling 30 does.
 * A long list is a node with many children right under a mask.
 */
export class LongLists {
  private readonly shownRows = new Map<Node, readonly Node[]>();

  /** Of a long list the rows near the screen, of any other node all the active children. */
  childrenToShow(node: Node): readonly Node[] {
    const children = nearChildren(node);
    if (isLongList(node)) this.shownRows.set(node, children);
    else this.forget(node);
    return children;
  }

  forget(node: Node): void {
    this.shownRows.delete(node);
  }

  /** The lists in which other rows have come near. */
  *outdated(): Generator<Node> {
    for (const [list, shown] of this.shownRows) {
      if (!list.activeInHierarchy) continue;
      const near = nearChildren(list);
      if (shown.length !== near.length || near.some((row, index) => row !== shown[index])) yield list;
    }
  }
}

const isLongList = (node: Node): boolean =>
  node.children.length >= FEWEST_ROWS && node.parent?.getComponent(Mask) !== undefined;

function nearChildren(node: Node): Node[] {
  if (!isLongList(node)) return node.children.filter(({ active }) => active);
  const { width, height } = engine.view.visibleSize;
  const edges = [-MARGIN, 1 + MARGIN];
  const near = boundsOf(edges.flatMap((x) => edges.map((y) => node.toLocal({ x: x * width, y: y * height }))));
  return node.children.filter((row) => {
    // Enough for any anchor and angle. A row without a size says nothing of where its content lies.
    const reach = Math.abs(row.width * row.scaleX) + Math.abs(row.height * row.scaleY) || Number.POSITIVE_INFINITY;
    const [x, y] = [row.x - near.x, row.y - near.y];
    return row.active && x > -reach && y > -reach && x < near.width + reach && y < near.height + reach;
  });
}
