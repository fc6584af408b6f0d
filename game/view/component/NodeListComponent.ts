import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';

/** Shows or hides several nodes at once. */
export class NodeListComponent extends Component {
  nodes: readonly (Node | undefined)[] = [];

  setNodesActive(active: boolean): void {
    for (const node of this.nodes) if (node) node.active = active;
  }
}
