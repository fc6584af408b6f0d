/*
 * Passes its node's position and a radius to the spotlight, multiplied by the view's scale. The
 * radius is kept here in design units, whereas colour and opacity are read from and written to the
 * spotlight itself. `updateHole` writes position and radii together, on enabling, on a transform
 * change and on a new radius.
 */
import { Spotlight } from '#engine/2d/Spotlight';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import type { Color } from '#engine/math/Color';
import type { Point } from '#engine/math/geometry';

/** Keeps the hole of its node's spotlight on the node's position, which counts from the screen's lower left corner. */
export class HoleOverlayComponent extends Component {
  private radius: Point = { x: 100, y: 100 };

  /** In design units. */
  get radiusX(): number {
    return this.radius.x;
  }
  set radiusX(x: number) {
    this.setRadius({ x, y: this.radiusY });
  }

  get radiusY(): number {
    return this.radius.y;
  }
  set radiusY(y: number) {
    this.setRadius({ x: this.radiusX, y });
  }

  get color(): Color {
    return this.spotlight.color;
  }
  set color(color: Color) {
    this.spotlight.color = color;
  }

  get opacity(): number {
    return this.color.a;
  }
  set opacity(opacity: number) {
    this.color = this.color.withAlpha(opacity);
  }

  setRadius(radius: number | Point): void {
    const { x, y } = typeof radius === 'number' ? { x: radius, y: radius } : radius;
    // Negative radii become 0, so -5 closes the hole.
    this.radius = { x: Math.max(x, 0), y: Math.max(y, 0) };
    this.updateHole();
  }

  protected override onEnable(): void {
    this.node.on(NodeEventType.TRANSFORM_CHANGED, this.updateHole, this);
    // Moves made while disabled went unheard, so the hole has to catch up here.
    this.updateHole();
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
  }

  private get spotlight(): Spotlight {
    return this.node.requireComponent(Spotlight);
  }

  private updateHole(): void {
    const { node, spotlight } = this;
    // At a scale of 0.5, a node at (200, 100) with radius 100 gives a hole at (100, 50) with
    // radius 50.
    const { scale } = engine.view;
    spotlight.holePosition = { x: node.x * scale, y: node.y * scale };
    spotlight.radiusX = this.radiusX * scale;
    spotlight.radiusY = this.radiusY * scale;
  }
}
