import type { Node } from './Node';

/** What has changed on a node since the last picture, as bits. */
export const Change = {
  TRANSFORM: 1,
  OPACITY: 2,
  /** Size, anchor, colour, or a setting of a component that draws. */
  LOOK: 4,
  /** The list of children or its order. */
  CHILDREN: 8,
  /** The node's own `active` flag. */
  ACTIVE: 16,
  /** A component was added, removed, enabled or disabled. */
  COMPONENTS: 32,
  /** The node left its parent: for another, for a pool, or to be destroyed. */
  UNLINKED: 64,
} as const;

/** Every node whose `changes` are not 0. A frame that finds this list empty draws nothing. */
export const changedNodes: Node[] = [];

export function clearChanges(): void {
  for (const node of changedNodes) node.changes = 0;
  changedNodes.length = 0;
}
