/*
 * Builds the action that slides the first loading background until its picture is centred, while
 * the players' clip plays alongside. The widget is switched off as the first step, since its
 * alignment would compete with the tween over x. The action is only returned here; playing and
 * stopping it is up to the caller.
 */
import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import { Widget } from '#engine/ui/Widget';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { TweenableNodeViewLogic } from '#game/view/vl/core/TweenableNodeViewLogic';

const SLIDE_DURATION = 2000;

/** The first background: it pans to its middle while the players run in. */
export class LoadingBackgroundAnimationViewLogic extends TweenableNodeViewLogic {
  createBackTransitionAnimation(): ViewAction {
    return inTurn(
      run(() => this.unpin()),
      atOnce(
        playClip(this.viewData.requireComponent(Animation, 'PlayersAnimation')),
        new TweenViewAction(() => new TweenViewActionVO(this, { x: this.targetX }, SLIDE_DURATION, Easing.Cubic.InOut)),
      ),
    );
  }

  /** Where the picture is centred on the parent's origin. */
  private get targetX(): number {
    // With this node at x 300 and the picture at -120 in the parent's space, the target is 420,
    // which brings the picture to 0. Once it is centred, the target equals the present x.
    const picture = this.viewData.require('..').toLocal(this.viewData.require('Background').worldPosition);
    return this.x - picture.x;
  }

  private unpin(): void {
    this.viewData.requireComponent(Widget).enabled = false;
  }
}
