import type { Container } from 'pixi.js';
import { Mask } from '../2d/Mask';
import type { Component } from '../core/Component';
import { Change } from '../core/changes';
import type { Node } from '../core/Node';
import { DEGREES_TO_RADIANS } from '../math/scalar';
import type { Drawer } from './drawers/Drawer';
import { createDrawer } from './drawers/registry';
import { FrameMesh } from './FrameMesh';
import { MaskedLayer } from './MaskedLayer';

const EVERYTHING = Change.TRANSFORM | Change.OPACITY | Change.COMPONENTS;

/**
 * One node as PixiJS sees it: what its components draw, and over that its children. It is a mesh itself, which
 * shows the node's sprite: with that the commonest kind of node is one object to PixiJS and not two.
 */
export class NodeMirror extends FrameMesh {
  private drawers = new Map<Component, Drawer>();
  private maskedLayer: MaskedLayer | undefined;

  constructor(private readonly node: Node) {
    super();
    this.apply(EVERYTHING);
  }

  apply(changes: number): void {
    if (changes & Change.TRANSFORM) this._onUpdate();
    if (changes & Change.OPACITY) {
      this.alpha = this.node.opacity / 255;
      this.visible = this.alpha > 0;
    }
    if (changes & Change.COMPONENTS) this.matchComponents();
    if (changes & (Change.LOOK | Change.COMPONENTS)) this.redraw();
  }

  arrange(children: Container[]): void {
    const views = [this.effect, ...[...this.drawers.values()].map(({ view }) => view)].filter((view) => !!view);
    if (this.maskedLayer) setChildren(this.maskedLayer, children);
    setChildren(this, [...views, ...(this.maskedLayer ? [this.maskedLayer] : children)]);
  }

  /** Reads the node itself, which spares copying its numbers into the container's on every move. */
  override updateLocalTransform(): void {
    const { node } = this;
    const { x, y, scaleX, scaleY, angle } = node;
    if (node.angleX !== 0 || node.angleY !== 0) {
      const { xAxis, yAxis } = node.localTransform;
      this.localTransform.set(xAxis.x, xAxis.y, yAxis.x, yAxis.y, x, y);
    } else if (angle !== 0) {
      const sin = Math.sin(angle * DEGREES_TO_RADIANS);
      const cos = Math.cos(angle * DEGREES_TO_RADIANS);
      this.localTransform.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y);
    } else {
      this.localTransform.set(scaleX, 0, 0, scaleY, x, y);
    }
  }

  /** Leaves the children's mirrors alone: each goes with its own node. */
  override destroy(): void {
    for (const drawer of this.drawers.values()) drawer.destroy();
    this.maskedLayer?.destroy();
    super.destroy();
  }

  private matchComponents(): void {
    const before = this.drawers;
    this.drawers = new Map();
    for (const component of this.node.components) {
      const drawer = component.enabled && (before.get(component) ?? createDrawer(component, this));
      if (drawer) this.drawers.set(component, drawer);
    }
    for (const [component, drawer] of before) if (!this.drawers.has(component)) drawer.destroy();

    const mask = this.node.components.find((one): one is Mask => one instanceof Mask && one.enabled);
    if (mask === this.maskedLayer?.settings) return;
    this.maskedLayer?.destroy();
    this.maskedLayer = mask && new MaskedLayer(mask);
  }

  private redraw(): void {
    this.maskedLayer?.update();
    for (const drawer of this.drawers.values()) {
      try {
        drawer.update();
      } catch (error) {
        // One node that cannot be drawn must not take the rest of the picture with it.
        reportError(error);
      }
    }
  }
}

/** Touches only what is out of place, since PixiJS walks the whole subtree of whatever it adds or removes. */
function setChildren(parent: Container, children: Container[]): void {
  const wanted = new Set(children);
  for (const child of parent.children.filter((child) => !wanted.has(child))) parent.removeChild(child);
  children.forEach((child, index) => {
    if (parent.children[index] === child) return;
    child.removeFromParent();
    parent.addChildAt(child, index);
  });
}
