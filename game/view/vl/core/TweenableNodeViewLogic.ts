/*
 * Exposes a node's position, angles, size and visibility as plain properties, so that a tween can
 * read a start value and write each step back. Position and size go to `viewData`, angles to
 * `rotationNode`, which is the same node unless the constructor gets another. Apart from the
 * running total behind `xBy`, the values are kept in the nodes themselves, so changes made
 * elsewhere are seen at once.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { ViewLogic } from './ViewLogic';

/** A node as plain numbers for a tween. Its angles may be those of another node. */
export class TweenableNodeViewLogic extends ViewLogic {
  private movedBy = 0;

  constructor(
    node: Node,
    readonly rotationNode: Node = node,
  ) {
    super(node);
  }

  /** A relative move: it adds to whatever else changes x meanwhile. */
  get xBy(): number {
    return this.movedBy;
  }
  /**
   * Applies only the difference from the last value: writing 10 and then 25 adds 10 and then 15 to
   * x. The total is not reset between tweens, so a second tween to 25 moves nothing.
   */
  set xBy(value: number) {
    this.viewData.x += value - this.movedBy;
    this.movedBy = value;
  }

  get x(): number {
    return this.viewData.x;
  }
  set x(value: number) {
    this.viewData.x = value;
  }

  get y(): number {
    return this.viewData.y;
  }
  set y(value: number) {
    this.viewData.y = value;
  }

  get z(): number {
    return this.viewData.z;
  }
  set z(value: number) {
    this.viewData.z = value;
  }

  get pitch(): number {
    return this.rotationNode.angleX;
  }
  set pitch(value: number) {
    this.rotationNode.angleX = value;
  }

  get yaw(): number {
    return this.rotationNode.angleY;
  }
  set yaw(value: number) {
    this.rotationNode.angleY = value;
  }

  get roll(): number {
    return this.rotationNode.angle;
  }
  set roll(value: number) {
    this.rotationNode.angle = value;
  }

  get width(): number {
    return this.viewData.width;
  }
  set width(value: number) {
    this.viewData.width = value;
  }

  get height(): number {
    return this.viewData.height;
  }
  set height(value: number) {
    this.viewData.height = value;
  }

  get active(): boolean {
    return this.viewData.active;
  }
  set active(value: boolean) {
    this.viewData.active = value;
  }

  get parent(): Node | undefined {
    return this.viewData.parent;
  }

  setPosition(position: Point): void {
    this.viewData.position = position;
  }
}
