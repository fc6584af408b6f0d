import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { EngineEvent } from '../core/events';
import type { Size } from '../math/geometry';

/** The root of a scene's 2D nodes: sets the view's fit, and keeps its node centred on the screen and as big. */
export class Canvas extends Component {
  designResolution: Size = { width: 1080, height: 1920 };
  fitWidth = true;
  fitHeight = true;

  setFit(fitWidth: boolean, fitHeight: boolean): void {
    this.fitWidth = fitWidth;
    this.fitHeight = fitHeight;
    engine.view.setFit({ designSize: this.designResolution, fitWidth, fitHeight });
  }

  protected override onLoad(): void {
    // The stage hears of a resize before the engine's listeners do, so those find the canvas already fitted.
    engine.scenes.stage.on(EngineEvent.CANVAS_RESIZE, this.cover, this);
    this.setFit(this.fitWidth, this.fitHeight);
    this.cover();
  }

  protected override onDestroy(): void {
    engine.scenes.stage.offOwner(this);
  }

  private cover(): void {
    const { visibleSize, canvasSize } = engine.view;
    this.node.setPosition(visibleSize.width / 2, visibleSize.height / 2);
    this.node.setContentSize(canvasSize.width, canvasSize.height);
  }
}
