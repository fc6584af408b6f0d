import { ClipPlayer } from '#engine/animation/ClipPlayer';
import { Component } from '#engine/core/Component';

/** Seconds. */
const PERIOD = 20;

/** Plays one lap of its node's endless clip now and again. A figure then stirs, and between needs no pictures. */
export class ClipBreaksComponent extends Component {
  protected override onEnable(): void {
    this.playLap();
    this.schedule(this.playLap, PERIOD);
  }

  private playLap(): void {
    const state = this.node.requireComponent(ClipPlayer).play();
    if (state) state.repeatCount = 1;
  }
}
