/*
 * Turns the player's drag into a handle position between two fixed ends, and that into a progress
 * value for whoever steers the keeper. A drag moves the handle and raises an event without a
 * value, so the listener reads getProgress. The handle starts locked and follows the finger only
 * between startGame and stopGame.
 */
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { TouchEvent } from '#engine/input/TouchEvent';
import { clamp, lerp } from '#engine/math/scalar';
import { Event } from '#game/utils/Event';
import { AbstractPenaltyGameFadingViewLogic } from './AbstractPenaltyGameFadingViewLogic';

/**
 * The handle's x runs from -393 to 393.
 */
const SLIDER_HALF_RANGE = 393;
/** How much further than the finger the handle moves. */
const LAMBDA = 1.1;

/** The handle with which the keeper turns his sectors. */
export class PenaltyGameGoalkeeperSliderUIViewLogic extends AbstractPenaltyGameFadingViewLogic {
  static readonly SLIDER_POSITION_UPDATED = 'sliderPositionUpdated';

  private readonly handle = this.viewData.require('Slider/Button');
  private isLocked = true;

  constructor(node: Node) {
    super(node);
    for (const area of [node, this.handle]) area.on(NodeEventType.TOUCH_MOVE, this.follow, this);
  }

  startGame(): void {
    this.isLocked = false;
  }

  stopGame(): void {
    this.isLocked = true;
  }

  /** From 0 at the left end to 1 at the right. */
  getProgress(): number {
    // Shifts x so that it starts at 0 and divides by the whole range: x = 0 gives 393 / 786 = 0.5.
    return (this.handle.x + SLIDER_HALF_RANGE) / (2 * SLIDER_HALF_RANGE);
  }

  /**
   * Works while locked as well and raises no event, unlike a drag.
   */
  setProgress(progress: number): void {
    this.moveTo(lerp(-SLIDER_HALF_RANGE, SLIDER_HALF_RANGE, progress));
  }

  private follow({ touch }: TouchEvent): void {
    if (this.isLocked) return;
    // A finger step of 10 moves the handle by 11. From 390 that would be 401, which moveTo cuts to
    // 393.
    this.moveTo(this.handle.x + LAMBDA * touch.delta.x);
    this.dispatchEvent(new Event(PenaltyGameGoalkeeperSliderUIViewLogic.SLIDER_POSITION_UPDATED));
  }

  private moveTo(x: number): void {
    this.handle.x = clamp(x, -SLIDER_HALF_RANGE, SLIDER_HALF_RANGE);
  }
}
