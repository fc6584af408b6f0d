import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Widget } from '#engine/ui/Widget';

enum FitType {
  FIT_HEIGHT = 1,
  FIT_WIDTH = 2,
}

/** Scales a background to the height or the width of the scene's canvas, and again when the window is resized. */
export class BackgroundScaleComponent extends Component {
  fitType = FitType.FIT_HEIGHT;

  protected override start(): void {
    engine.events.on(EngineEvent.CANVAS_RESIZE, this.fit, this);
    this.fit();
  }

  protected override onDestroy(): void {
    engine.events.offOwner(this);
  }

  private fit(): void {
    this.node.parent?.getComponent(Widget)?.align();
    const canvas = engine.scenes.current?.find('Canvas');
    if (!canvas) return;
    const side = this.fitType === FitType.FIT_HEIGHT ? 'height' : 'width';
    this.node.scale = canvas[side] / this.node[side];
  }
}
