/*
 * Connects the level-up window with the level notifications and with the scenario that waits for
 * it. The OK click only reports itself; the window starts to disappear when
 * WINDOW_PLAY_DISAPPEARANCE comes in.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { LevelUpWindowViewLogic } from '#game/view/vl/level/LevelUpWindowViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class LevelUpWindowMediator extends ViewLogicMediator<LevelUpWindowViewLogic> {
  static readonly NAME = MediatorNames.LEVEL_UP_POPUP;

  constructor(view: LevelUpWindowViewLogic) {
    super(LevelUpWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(LevelUpWindowViewLogic.OK_CLICKED, LevelNotifications.WINDOW_OK_CLICKED);
    // The end of the view's animation lets LEVEL_UP_SCENARIO go on. Without this route the
    // scenario would get no sign from this window that the animation is over.
    this.continueOn(LevelUpWindowViewLogic.ANIMATION_COMPLETED, ScenarioNames.LEVEL_UP_SCENARIO);
  }

  protected override interests(): Interest[] {
    return [on(LevelNotifications.WINDOW_PLAY_DISAPPEARANCE, () => this.viewLogic.playDisappearance())];
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.viewLogic.getFlyingIconSource(type);
  }
}
