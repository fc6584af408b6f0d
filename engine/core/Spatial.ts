import { Color } from '../math/Color';
import { boundsOf, type Point, type Rect, rectContains } from '../math/geometry';
import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';
import { Change } from './changes';
import { NodeEventType } from './events';

/**
 * The numbers of a node: where it is, how big and how it is tinted, each writable by a tween.
 * y grows upward, angles are degrees (counter-clockwise), and the origin lies at the anchor.
 */
export abstract class Spatial {
  private _x = 0;
  private _y = 0;
  private _z = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _scaleZ = 1;
  private _angleX = 0;
  private _angleY = 0;
  private _angle = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _color = Color.WHITE;
  private local: Transform | undefined;
  /** Holds for as long as the parent's world transform is the one that it was made from. */
  private world: { outer: Transform; transform: Transform } | undefined;

  abstract get parent(): Spatial | undefined;
  abstract invalidate(change: number): void;
  abstract emit(type: string): void;

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.moved();
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.moved();
  }

  get z(): number {
    return this._z;
  }
  set z(value: number) {
    if (value === this._z) return;
    this._z = value;
    this.moved();
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.moved();
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.moved();
  }

  get scaleZ(): number {
    return this._scaleZ;
  }
  set scaleZ(value: number) {
    if (value === this._scaleZ) return;
    this._scaleZ = value;
    this.moved();
  }

  get angleX(): number {
    return this._angleX;
  }
  set angleX(value: number) {
    if (value === this._angleX) return;
    this._angleX = value;
    this.moved();
  }

  get angleY(): number {
    return this._angleY;
  }
  set angleY(value: number) {
    if (value === this._angleY) return;
    this._angleY = value;
    this.moved();
  }

  /** The 2D angle, which is the Euler angle about z. */
  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.moved();
  }

  get width(): number {
    return this._width;
  }
  set width(value: number) {
    if (value === this._width) return;
    this._width = value;
    this.reshaped(NodeEventType.SIZE_CHANGED);
  }

  get height(): number {
    return this._height;
  }
  set height(value: number) {
    if (value === this._height) return;
    this._height = value;
    this.reshaped(NodeEventType.SIZE_CHANGED);
  }

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (value === this._anchorX) return;
    this._anchorX = value;
    this.reshaped(NodeEventType.ANCHOR_CHANGED);
  }

  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (value === this._anchorY) return;
    this._anchorY = value;
    this.reshaped(NodeEventType.ANCHOR_CHANGED);
  }

  /** 0 to 255; children inherit it. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    if (value === this._opacity) return;
    this._opacity = value;
    this.invalidate(Change.OPACITY);
  }

  /** Tints what the node itself draws; children do not inherit it. */
  get color(): Color {
    return this._color;
  }
  set color(value: Color) {
    if (value.equals(this._color)) return;
    this._color = value;
    this.invalidate(Change.LOOK);
  }

  get position(): Vec3 {
    return new Vec3(this._x, this._y, this._z);
  }
  /** A point without z leaves z as it is. */
  set position({ x, y, z }: Point) {
    this.setPosition(x, y, z);
  }

  /** Reads the x scale and writes all three. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = this.scaleY = value;
    // Depth must not collapse with a 2D node that shrinks to nothing and grows back along x and y.
    this.scaleZ = value || this._scaleZ;
  }

  get eulerAngles(): Vec3 {
    return new Vec3(this._angleX, this._angleY, this._angle);
  }
  set eulerAngles({ x, y, z = 0 }: Point) {
    this.angleX = x;
    this.angleY = y;
    this.angle = z;
  }

  setPosition(x: number, y: number, z = this._z): void {
    if (x === this._x && y === this._y && z === this._z) return;
    this._x = x;
    this._y = y;
    this._z = z;
    this.moved();
  }

  setContentSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    this.reshaped(NodeEventType.SIZE_CHANGED);
  }

  /** The content box in the node's own space; x and y are its lower left corner. */
  get box(): Rect {
    const { width, height } = this;
    return { x: 0 - width * this._anchorX, y: 0 - height * this._anchorY, width, height };
  }

  get localTransform(): Transform {
    this.local ??= Transform.compose(
      this.position,
      this.eulerAngles,
      new Vec3(this._scaleX, this._scaleY, this._scaleZ),
    );
    return this.local;
  }

  /** World space has its origin in the lower left corner of the screen, in design units. */
  get worldTransform(): Transform {
    const outer = this.parent?.worldTransform;
    if (!outer) return this.localTransform;
    if (this.world?.outer !== outer) this.world = { outer, transform: outer.multiply(this.localTransform) };
    return this.world.transform;
  }

  get worldPosition(): Vec3 {
    return this.parent?.toWorld(this.position) ?? this.position;
  }
  set worldPosition(point: Point) {
    this.position = this.parent?.toLocal(point) ?? point;
  }

  /** The product of the scales up to the root, signs kept. */
  get worldScale(): Vec3 {
    const { x, y, z } = this.parent?.worldScale ?? new Vec3(1, 1, 1);
    return new Vec3(x * this._scaleX, y * this._scaleY, z * this._scaleZ);
  }

  /** The sum of the 2D angles up to the root; below a mirrored node they turn the other way. */
  get worldAngle(): number {
    if (!this.parent) return this._angle;
    const { x, y } = this.parent.worldScale;
    return this.parent.worldAngle + (x * y < 0 ? -this._angle : this._angle);
  }

  /** The upright world rectangle around the node's own box; children do not count. */
  get worldBox(): Rect {
    const { x, y, width, height } = this.box;
    const transform = this.worldTransform;
    return boundsOf([x, x + width].flatMap((x) => [y, y + height].map((y) => transform.apply({ x, y }))));
  }

  /** From the node's space, measured from its anchor. */
  toWorld(point: Point = Vec3.ZERO): Vec3 {
    return this.worldTransform.apply(point);
  }

  toLocal(worldPoint: Point): Vec3 {
    return this.worldTransform.unapply(worldPoint) ?? Vec3.ZERO;
  }

  containsWorldPoint(worldPoint: Point): boolean {
    if (this._width <= 0 || this._height <= 0) return false;
    const point = this.worldTransform.unapply(worldPoint);
    return point !== undefined && rectContains(this.box, point);
  }

  private moved(): void {
    this.local = this.world = undefined;
    this.invalidate(Change.TRANSFORM);
    this.emit(NodeEventType.TRANSFORM_CHANGED);
  }

  private reshaped(event: string): void {
    this.invalidate(Change.LOOK);
    this.emit(event);
  }
}
