/*
 * Gathers the parts of the shoot-out's interface under one window and plays its title. The parts
 * are public and know nothing of one another; the order in which they fade, start and stop is up
 * to the code that holds this window. Only the title is handled here, with one animation to bring
 * it in and another to take it away.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PenaltyGameGoalkeeperSliderUIViewLogic } from './PenaltyGameGoalkeeperSliderUIViewLogic';
import { PenaltyGameSliderUIViewLogic } from './PenaltyGameSliderUIViewLogic';
import { PenaltyGameTargetUIViewLogic } from './PenaltyGameTargetUIViewLogic';
import { PenaltyGameTimerUIViewLogic } from './PenaltyGameTimerUIViewLogic';
import { PenaltyGameTopUIViewLogic } from './PenaltyGameTopUIViewLogic';

const TITLE_APPEAR = 'ShootTitleAppear';
const TITLE_DISAPPEAR = 'ShootTitleDisappear';

/** The window over the field. The shoot-out works its parts directly. */
export class PenaltyGameUIViewLogic extends ViewLogic {
  readonly topUI = new PenaltyGameTopUIViewLogic(this.viewData.require('TopContent'));
  readonly timer = new PenaltyGameTimerUIViewLogic(this.viewData.require('TimerContent'));
  readonly target = new PenaltyGameTargetUIViewLogic(this.viewData.require('TargetContent'));
  readonly slider = new PenaltyGameSliderUIViewLogic(this.viewData.require('SliderContent'));
  readonly goalkeeperSlider = new PenaltyGameGoalkeeperSliderUIViewLogic(
    this.viewData.require('GoalkeeperSliderContent'),
  );

  private readonly title = this.viewData.requireComponent(Animation, 'TitleContent');

  constructor(node: Node) {
    super(node);
    // Comes after super and the field initialisers, so the title's animation has already been
    // found.
    AnimationUtils.prepareComplexAnimator(this.title, true, TITLE_APPEAR);
  }

  playTitleAppear(mode: PenaltyGameMode): void {
    for (const part of this.title.node.getComponentsInChildren(MultiSpriteComponent)) {
      // Sprite 0 is the striker's version and 1 is used for any other mode. All sprites under the
      // title change together, before the animation starts, so the title does not appear with the
      // text of the last role.
      part.selectedSprite = mode === PenaltyGameMode.STRIKER ? 0 : 1;
    }
    this.title.play(TITLE_APPEAR);
  }

  playTitleDisapper(): void {
    this.title.play(TITLE_DISAPPEAR);
  }
}
