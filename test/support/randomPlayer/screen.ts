import { engine } from '#engine/core/Engine';
import { TOUCH_EVENTS } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';

/** Where in a node's box a finger is tried, as shares of its width and height. */
const SPOTS = [
  [0.5, 0.5],
  [0.1, 0.9],
  [0.9, 0.1],
];

export interface Target {
  readonly node: Node;
  /** The same for all rows of a list. */
  readonly path: string;
  /** Where a finger reaches it. */
  readonly point: Point;
}

/** Whatever takes touches and is not covered, by the engine's own hit test. */
export function findTargets(): Target[] {
  const targets: Target[] = [];
  walkShown((node) => {
    if (!TOUCH_EVENTS.some((type) => node.hasListener(type))) return;
    const point = reach(node);
    if (point) targets.push({ node, path: pathOf(node), point });
  });
  return targets;
}

/** The hit test is most of a game's cost, so it is spared where its outcome is plain. */
function reach(node: Node): Point | undefined {
  let cover: Node | undefined;
  for (const [x, y] of SPOTS) {
    const spot = spotOn(node, x, y);
    if (!node.containsWorldPoint(spot) || cover?.containsWorldPoint(spot)) continue;
    cover = engine.input.pick(spot);
    if (cover === node) return spot;
  }
  return undefined;
}

/** A point of the part of the node that is on the screen. */
export function spotOn({ worldBox: box }: Node, shareX: number, shareY: number): Point {
  const screen = engine.view.visibleSize;
  const along = (from: number, length: number, limit: number, share: number) => {
    const [start, end] = [from, from + length].map((edge) => Math.min(Math.max(edge, 0), limit));
    return start + (end - start) * share;
  };
  return { x: along(box.x, box.width, screen.width, shareX), y: along(box.y, box.height, screen.height, shareY) };
}

function walkShown(visit: (node: Node) => void, node = engine.scenes.stage): void {
  if (!node.active) return;
  visit(node);
  for (const child of node.children) walkShown(visit, child);
}

export function pathOf({ parent, name }: Node): string {
  const own = name.replace(/_?\d+$/, '');
  return parent?.parent ? `${pathOf(parent)}/${own}` : own;
}
