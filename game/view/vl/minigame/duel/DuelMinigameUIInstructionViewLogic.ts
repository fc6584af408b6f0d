/*
 * Holds the avatars of both rivals and hands out the band's clips as steps, which the duel's
 * window places in its own sequences. The clip names form a closed union, so a misspelt one does
 * not compile.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { DuelMinigameUIAvatarViewLogic } from './DuelMinigameUIAvatarViewLogic';

type Clip = 'AvatarsAppear' | 'InstructionAppear' | 'VSAppear' | 'InstructionDisappear';

/** The band across the window: it presents the rivals, asks for a card, and stands between the two that clash. */
export class DuelMinigameUIInstructionViewLogic extends ViewLogic {
  /**
   * Public, because the window that owns the band gives each avatar its rival's data.
   */
  readonly myAvatar = new DuelMinigameUIAvatarViewLogic(this.viewData.require('YourAvatarBG'));
  readonly enemyAvatar = new DuelMinigameUIAvatarViewLogic(this.viewData.require('OpponentAvatarBG'));

  private readonly animation = this.viewData.requireComponent(Animation);

  constructor(node: Node) {
    super(node);
    AnimationUtils.prepareComplexAnimator(this.animation, true, 'AvatarsAppear');
  }

  createAnimation(clip: Clip): ViewAction {
    return playClip(this.animation, clip);
  }
}
