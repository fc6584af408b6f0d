import { Animation } from '#engine/animation/Animation';
import { EASINGS } from '#engine/animation/easing';
import { Widget } from '#engine/ui/Widget';
import { AnimationViewAction } from '#game/view/vl/actions/AnimationViewAction';
import { MakeCallbackViewAction } from '#game/view/vl/actions/MakeCallbackViewAction';
import { SequenceViewAction } from '#game/view/vl/actions/SequenceViewAction';
import { SimultaneousViewAction } from '#game/view/vl/actions/SimultaneousViewAction';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { TweenableNodeViewLogic } from '#game/view/vl/core/TweenableNodeViewLogic';

const SLIDE_DURATION = 2000;

/** The first background: it pans to its middle while the players run in. */
export class LoadingBackgroundAnimationViewLogic extends TweenableNodeViewLogic {
  createBackTransitionAnimation(): ViewAction {
    return new SequenceViewAction([
      new MakeCallbackViewAction(() => this.unpin()),
      new SimultaneousViewAction([
        new AnimationViewAction(this.viewData.requireComponent(Animation, 'PlayersAnimation')),
        new TweenViewAction(() => new TweenViewActionVO(this, { x: this.targetX }, SLIDE_DURATION, EASINGS.cubicInOut)),
      ]),
    ]);
  }

  /** Where the picture is centred on the parent's origin. */
  private get targetX(): number {
    const picture = this.viewData.require('..').toLocal(this.viewData.require('Background').worldPosition);
    return this.x - picture.x;
  }

  private unpin(): void {
    this.viewData.requireComponent(Widget).enabled = false;
  }
}
