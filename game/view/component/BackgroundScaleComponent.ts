import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { Widget } from '#engine/ui/Widget';

export enum FitType {
  FIT_HEIGHT = 1,
  FIT_WIDTH = 2,
}

/** Scales a background, once, to the height or the width of the scene's canvas. */
export class BackgroundScaleComponent extends Component {
  fitType = FitType.FIT_HEIGHT;

  protected override start(): void {
    this.node.parent?.getComponent(Widget)?.align();
    const canvas = engine.scenes.current?.find('Canvas');
    if (!canvas) return;
    const side = this.fitType === FitType.FIT_HEIGHT ? 'height' : 'width';
    this.node.scale = canvas[side] / this.node[side];
  }
}
