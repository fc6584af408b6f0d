import type { Camera } from '#engine/3d/Camera';
import type { Component, ComponentType } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Vec3 } from '#engine/math/Vec3';
import type { Label } from '#engine/text/Label';
import type { TextComponent } from '#engine/text/TextComponent';

export class NodeUtils {
  /** Each node comes before its children. */
  static iterateNodeTree(root: Node, visit: (node: Node) => void): void {
    root.walk(visit);
  }

  /** The flag concerns this one node; those below it always come before their children. */
  static visitNode(node: Node, visit: (node: Node) => void, beforeChildren = true): void {
    if (beforeChildren) visit(node);
    for (const child of node.children) child.walk(visit);
    if (!beforeChildren) visit(node);
  }

  /** At most one of each node. */
  static getComponentInNodeTree<T extends Component>(root: Node, type: ComponentType<T>): T[] {
    return root.getComponentsInChildren(type).filter((component) => component.node.getComponent(type) === component);
  }

  /** From below the scene's root: "Canvas/Panel/Button/". */
  static getNodePath({ parent, name }: Node): string {
    return parent && parent !== engine.scenes.stage ? `${NodeUtils.getNodePath(parent)}${name}/` : '';
  }

  /** Where the camera shows the point, as a world point of the 2D nodes; (0, 0) without a camera. */
  static convertWorldToScreen(camera: Camera | undefined, worldPoint: Point): Vec3 {
    if (!camera?.isValid) return Vec3.ZERO;
    const { x, y } = camera.worldToScreen(worldPoint);
    return new Vec3(x, y);
  }

  /** Brings the node's size up to date, also while the label is hidden. */
  static updateLabel(label: TextComponent): void {
    label.layoutNow();
  }

  /** Gives the label its natural width, or shrinks its text when that is too wide. */
  static updateLabelOverflowSize(label: Label, maxWidth: number): void {
    label.overflow = 'none';
    label.layoutNow();
    if (label.node.width <= maxWidth) return;
    label.overflow = 'shrink';
    label.node.width = maxWidth;
    label.layoutNow();
  }
}
