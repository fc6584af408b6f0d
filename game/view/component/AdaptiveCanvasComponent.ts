import { Canvas } from '#engine/2d/Canvas';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { PlatformUtils } from '#game/utils/PlatformUtils';

/** Keeps the whole design in view: a wider screen shows more at the sides, a narrower one more above and below. */
export class AdaptiveCanvasComponent extends Component {
  protected override onLoad(): void {
    if (PlatformUtils.hasForcedScreenRatio()) {
      this.enabled = false;
      return;
    }
    engine.events.on(EngineEvent.CANVAS_RESIZE, this.fit, this);
    this.fit();
  }

  protected override onDestroy(): void {
    engine.events.offOwner(this);
  }

  private fit(): void {
    const canvas = this.node.requireComponent(Canvas);
    const [design, frame] = [canvas.designResolution, engine.view.frameSize];
    const isWide = frame.width / frame.height >= design.width / design.height;
    canvas.setFit(!isWide, isWide);
  }
}
