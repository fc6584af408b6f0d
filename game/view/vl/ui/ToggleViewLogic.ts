import { Animation } from '#engine/animation/Animation';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event, eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** An on/off switch on a node with the two toggle clips. It ignores taps while it moves. */
export class ToggleViewLogic extends ViewLogic {
  /** Comes with the new state. */
  static readonly STATE_CHANGE = eventName<boolean>('stateChange');
  static readonly ANIM_ON = 'ToggleOn';
  static readonly ANIM_OFF = 'ToggleOff';

  private readonly animation = this.viewData.requireComponent(Animation);
  private state = false;

  /** Shows the state at once and raises no event. */
  setState(state: boolean): void {
    this.state = state;
    AnimationUtils.prepareComplexAnimator(this.animation, false, this.clipName);
  }

  protected override registerListeners(): void {
    this.onTap(this.viewData, this.flip);
  }

  private get clipName(): string {
    return this.state ? ToggleViewLogic.ANIM_ON : ToggleViewLogic.ANIM_OFF;
  }

  private flip(): void {
    if (this.animation.isPlaying()) return;
    this.state = !this.state;
    this.animation.play(this.clipName);
    this.dispatchEvent(new Event(ToggleViewLogic.STATE_CHANGE, this.state));
  }
}
