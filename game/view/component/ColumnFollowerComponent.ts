import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';

/** Keeps each child of its node under the same child of another row, whatever their widths: two rows as one table. */
export class ColumnFollowerComponent extends Component {
  heads: Node | undefined = undefined;

  override lateUpdate(): void {
    this.heads?.children.forEach((head, index) => {
      this.node.children[index].x = head.x;
    });
  }
}
