/*
 * Plays the flare clip for the left or the right side and calls back through the action's play.
 */
import { Animation } from '#engine/animation/Animation';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The flare under one of two players who face each other. */
export class GameAvatarGlowViewLogic extends ViewLogic {
  private flare: ViewAction | undefined;

  /**
   * The Animation component is looked up at each call, so the node must have one by then.
   */
  playGlow(isLeft: boolean, onFinished: () => void): void {
    const clip = isLeft ? 'GameAvatarGlowLeft' : 'GameAvatarGlowRight';
    this.flare = playClip(this.viewData.requireComponent(Animation), clip);
    this.flare.play(onFinished);
  }
}
