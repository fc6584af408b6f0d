import type { Timer } from '#engine/core/Clock';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { lerp } from '#engine/math/scalar';

/** Milliseconds. */
const FLASH_TIME = 110;
const SHORTEST_PAUSE = 350;
const LONGEST_PAUSE = 1100;
const SMALLEST_SCALE = 0.4;

const between = (from: number, to: number) => lerp(from, to, engine.random());

/**
 * Lights its node's children for a blink, anywhere in the node's box. They go off together and do not fade,
 * so that a screen at rest needs two pictures a volley and not sixty a second.
 */
export class CameraFlashesComponent extends Component {
  private timer: Timer | undefined;

  protected override onEnable(): void {
    this.pause();
  }

  protected override onDisable(): void {
    this.timer?.cancel();
  }

  private pause(): void {
    for (const spark of this.node.children) spark.scale = 0;
    this.timer = engine.clock.after(between(SHORTEST_PAUSE, LONGEST_PAUSE), () => this.flash());
  }

  private flash(): void {
    const { x, y, width, height } = this.node.box;
    for (const spark of this.node.children) {
      spark.setPosition(between(x, x + width), between(y, y + height));
      spark.scale = between(SMALLEST_SCALE, 1);
    }
    this.timer = engine.clock.after(FLASH_TIME, () => this.pause());
  }
}
