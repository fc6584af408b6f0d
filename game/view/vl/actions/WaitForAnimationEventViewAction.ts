import type { ClipPlayer } from '#engine/animation/ClipPlayer';
import { WaitNodeEventViewAction } from './WaitNodeEventViewAction';

/** Waits for a clip event, which an `AnimationEventComponent` on the animation's node or below it dispatches. */
export class WaitForAnimationEventViewAction extends WaitNodeEventViewAction {
  protected override readonly capture = true;

  constructor(animation: ClipPlayer, eventName: string) {
    super(animation.node, eventName);
  }
}
