/*
 * Plays a window's appear or disappear clip, stopping whichever was running, and raises an event
 * as the last step of the same action. The event is the same for both clips and carries no clip
 * name, so a listener has to know which one it started.
 */
import { Animation } from '#engine/animation/Animation';
import { Event } from '#game/utils/Event';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Base of the windows whose root node has an animation with the two window clips. */
export abstract class AbstractWindowAnimatedUIViewLogic extends ViewLogic {
  static readonly APPEAR_ANIMATION = 'WindowAppear';
  static readonly DISAPPEAR_ANIMATION = 'WindowDisappear';
  static readonly WINDOW_ANIMATION_COMPLETED = 'windowAnimationCompleted';

  protected readonly animation = this.viewData.requireComponent(Animation);
  private windowAction: ViewAction | undefined;

  playWindowAppear(): void {
    this.stopWindowAnimation();
    this.runWindowAnimation(AbstractWindowAnimatedUIViewLogic.APPEAR_ANIMATION);
  }

  playWindowDisappear(): void {
    this.stopWindowAnimation();
    this.runWindowAnimation(AbstractWindowAnimatedUIViewLogic.DISAPPEAR_ANIMATION);
  }

  /**
   * Stops nothing itself. A subclass that calls it directly should call stopWindowAnimation first,
   * or the earlier action is overwritten here and can no longer be stopped.
   */
  protected runWindowAnimation(clipName: string): void {
    this.windowAction = inTurn(
      playClip(this.animation, clipName),
      run(() => this.dispatchEvent(new Event(AbstractWindowAnimatedUIViewLogic.WINDOW_ANIMATION_COMPLETED))),
    );
    this.windowAction.play();
  }

  protected stopWindowAnimation(): void {
    this.windowAction?.stop();
  }
}
