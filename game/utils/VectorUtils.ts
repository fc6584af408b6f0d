import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { clamp, DEGREES_TO_RADIANS } from '#engine/math/scalar';
import { Transform } from '#engine/math/Transform';
import { Vec3 } from '#engine/math/Vec3';

const flat = ({ x, y }: Point): Vec3 => new Vec3(x, y);

const localRotation = (node: Node): Transform => Transform.compose(Vec3.ZERO, node.eulerAngles, VectorUtils.one());

const worldRotation = (node: Node | undefined): Transform =>
  node ? worldRotation(node.parent).multiply(localRotation(node)) : Transform.IDENTITY;

/** Euler angles and headings are degrees; the other angles are radians. */
export class VectorUtils {
  // Between spaces

  static transformToWorldSpace(node: Node, point: Point): Vec3 {
    return node.toWorld(point);
  }

  /** From the space of the node's parent, not from world space. */
  static transformToLocalSpace(node: Node, point: Point): Vec3 {
    return node.localTransform.unapply(point) ?? Vec3.ZERO;
  }

  static transformToWorldRotation(node: Node, vector: Point): Vec3 {
    return worldRotation(node).apply(vector);
  }

  static transformToLocalRotation(node: Node, vector: Point): Vec3 {
    return localRotation(node).apply(vector);
  }

  static transformToWorldSpace2(node: Node, point: Point): Vec3 {
    return node.toWorld(point);
  }

  static transformToLocalSpace2(node: Node, worldPoint: Point): Vec3 {
    return node.toLocal(worldPoint);
  }

  static getNodePosition(node: Node): Vec3 {
    return node.position;
  }

  static getNodeWorldPosition(node: Node): Vec3 {
    return node.worldPosition;
  }

  static getNodeWorldPosition2(node: Node): Vec3 {
    return flat(node.worldPosition);
  }

  static getNodeWorldRotation(node: Node): Vec3 {
    return worldRotation(node).eulerAngles;
  }

  /** The node's world rotation as the observer sees it. */
  static rotationToWorldToLocal(node: Node, observer: Node): Vec3 {
    return worldRotation(observer).invertRotation().multiply(worldRotation(node)).eulerAngles;
  }

  // Angles

  /** From 0 to π; 0 when a vector has no length. */
  static getAngle(a: Point, b: Point): number {
    const lengths = Vec3.from(a).length * Vec3.from(b).length;
    // Rounding can take the cosine of parallel vectors just beyond 1.
    return lengths === 0 ? 0 : Math.acos(clamp(Vec3.from(a).dot(b) / lengths, -1, 1));
  }

  static getAngle2D(a: Point, b: Point): number {
    return VectorUtils.getAngle(flat(a), flat(b));
  }

  static rotateVector2ByAngle({ x, y }: Point, angle: number): Vec3 {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return new Vec3(x * cos - y * sin, x * sin + y * cos);
  }

  static rotateVector3ByAngleInXoZ({ x, y, z = 0 }: Point, angle: number): Vec3 {
    const turned = VectorUtils.rotateVector2ByAngle({ x, y: z }, angle);
    return new Vec3(turned.x, y, turned.y);
  }

  /** Moves the angle by at most one full turn towards the reference, so that a tween takes the short way. */
  static normalizeRotationAngle(angle: number, reference: number): number {
    if (angle - reference >= 180) return angle - 360;
    return angle - reference <= -180 ? angle + 360 : angle;
  }

  static normalizeRotation(angles: Vec3, reference: Vec3): Vec3 {
    const along = (axis: 'x' | 'y' | 'z') => VectorUtils.normalizeRotationAngle(angles[axis], reference[axis]);
    return new Vec3(along('x'), along('y'), along('z'));
  }

  /** The heading about the vertical axis: 0 looks along +z, 90 along +x. */
  static getLookAtAngle(from: Point, to: Point): number {
    const { x, z } = Vec3.from(to).sub(from);
    return VectorUtils.toDegrees(Math.atan2(x, z));
  }

  static toRadians(degrees: number): number {
    return degrees * DEGREES_TO_RADIANS;
  }

  static toDegrees(radians: number): number {
    return radians / DEGREES_TO_RADIANS;
  }

  static polarToCartesian(radius: number, angle: number): Vec3 {
    return new Vec3(radius * Math.cos(angle), radius * Math.sin(angle));
  }

  // Points and directions

  static createIdentityMatrix(): Transform {
    return Transform.IDENTITY;
  }

  static readonly zero = (): Vec3 => Vec3.ZERO;
  static readonly one = (): Vec3 => new Vec3(1, 1, 1);
  static readonly forward = (): Vec3 => new Vec3(0, 0, 1);
  static readonly backward = (): Vec3 => new Vec3(0, 0, -1);
  static readonly up = (): Vec3 => new Vec3(0, 1);
  static readonly down = (): Vec3 => new Vec3(0, -1);
  static readonly left = (): Vec3 => new Vec3(-1, 0);
  static readonly right = (): Vec3 => new Vec3(1, 0);
  static readonly swipeUp = VectorUtils.up;
  static readonly swipeDown = VectorUtils.down;
  static readonly swipeLeft = VectorUtils.left;
  static readonly swipeRight = VectorUtils.right;

  /** Whether a swipe goes mainly in one of the four directions. One exactly on a diagonal goes in none. */
  static compareDirection(swipe: Point, direction: Point): boolean {
    if (direction.y === 0) return Math.abs(swipe.x) > Math.abs(swipe.y) && swipe.x * direction.x > 0;
    return direction.x === 0 && Math.abs(swipe.y) > Math.abs(swipe.x) && swipe.y * direction.y > 0;
  }

  static lerp2(a: Point, b: Point, t: number): Vec3 {
    return Vec3.from(a).lerp(b, t);
  }

  static calcDistance3D(a: Point, b: Point): number {
    return Vec3.from(a).distanceTo(b);
  }

  static calcDistance2D(a: Point, b: Point): number {
    return flat(a).distanceTo(flat(b));
  }

  static fromArray([x, y, z]: readonly number[]): Vec3 {
    return new Vec3(x, y, z);
  }
}
