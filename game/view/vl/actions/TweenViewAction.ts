import { Tween } from '@tweenjs/tween.js';
import { TweenController } from './TweenController';
import type { TweenViewActionVO } from './TweenViewActionVO';
import { ViewAction } from './ViewAction';

/** Tweens from the values that the target has when the step begins. A function is asked anew at each play. */
export class TweenViewAction extends ViewAction {
  private tween: Tween | undefined;

  constructor(private readonly data: TweenViewActionVO | (() => TweenViewActionVO)) {
    super();
  }

  protected override startAnimation(): void {
    const { target, to, duration, easing, interpolation, onUpdateCallback } =
      typeof this.data === 'function' ? this.data() : this.data;
    const tween: Tween = new Tween(target)
      .to(to, duration)
      .easing(easing)
      .interpolation(interpolation)
      .onUpdate((_, progress) => onUpdateCallback?.call(target, easing(progress)))
      // The last update's callback may have stopped the tween.
      .onComplete(() => tween.isPlaying() && this.onAnimationComplete());
    this.tween = tween;
    TweenController.start(tween);
  }

  protected override stopAnimation(): void {
    this.tween?.stop();
  }
}
