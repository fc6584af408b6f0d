import { type TweenChain, tween } from '#engine/animation/TweenChain';
import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';
import { Widget } from '#engine/ui/Widget';

export enum SlideDirection {
  IN = 1,
  OUT = 2,
}

enum Target {
  TOP = 1,
  BOTTOM = 2,
}

/** On a canvas: slides the bars at its top and bottom off the screen and onto it, by the canvas's height. */
export class SlidingUIComponent extends Component {
  topUI: readonly Node[] = [];
  bottomUI: readonly Node[] = [];
  /** Milliseconds. */
  slideDuration = 1000;
  private readonly slides = new Map<Node, TweenChain<Node>>();

  /** Puts the nodes where a slide in that direction begins. */
  prepareUI(direction: SlideDirection): void {
    this.forEachNode(direction, (node, distance) => {
      const widget = node.getComponent(Widget);
      if (direction === SlideDirection.IN) widget?.align();
      if (widget) widget.enabled = false;
      node.y -= distance;
    });
  }

  slideUI(direction: SlideDirection): void {
    this.forEachNode(direction, (node, distance) => {
      const widget = node.getComponent(Widget);
      // A widget, or the end of an earlier slide in, would pull a bar that has left back onto the screen.
      if (widget) widget.enabled = false;
      this.slides.get(node)?.stop();
      const slide = tween(node)
        .to(this.slideDuration / 1000, { y: node.y + distance }, { ease: 'quadInOut' })
        .call(() => {
          if (widget && direction === SlideDirection.IN) widget.enabled = true;
        })
        .start();
      this.slides.set(node, slide);
    });
  }

  private forEachNode(direction: SlideDirection, visit: (node: Node, distance: number) => void): void {
    for (const node of this.topUI) visit(node, this.distanceOf(Target.TOP, direction));
    for (const node of this.bottomUI) visit(node, this.distanceOf(Target.BOTTOM, direction));
  }

  private distanceOf(target: Target, direction: SlideDirection): number {
    const goesDown = (target === Target.TOP) === (direction === SlideDirection.IN);
    return goesDown ? -this.node.height : this.node.height;
  }
}
