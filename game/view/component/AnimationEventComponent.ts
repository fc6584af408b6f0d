import type { ClipEventReceiver } from '#engine/animation/ClipPlayer';
import { Component } from '#engine/core/Component';
import { NodeEvent } from '#engine/core/NodeEvent';
import { Event, eventName } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';

/** Beside an animation, turns its clips' events into bubbling node events and into one event of its own. */
export class AnimationEventComponent extends Component implements ClipEventReceiver {
  static readonly ANIMATION_EVENT = eventName<string[]>('animationEvent');

  readonly eventDispatcher = new EventDispatcher();

  onAnimationEvent(...names: string[]): void {
    for (const name of names) this.node.dispatchEvent(new NodeEvent(name));
    this.eventDispatcher.dispatchEvent(new Event(AnimationEventComponent.ANIMATION_EVENT, names));
  }
}
