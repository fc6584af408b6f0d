/*
 * Links the gate shot's window to its scenario and to the 3D scene. Target clicks and the
 * appearance of the targets go out as notifications, and the result comes back through SET_RESULT.
 * The window's completed stages continue the gate shot scenario, which lets the scenario wait for
 * each animation.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import { GateShotWindowViewLogic } from '#game/view/vl/minigame/gateShot/GateShotWindowViewLogic';

export class GateShotWindowMediator
  extends TutorialTargetMediator<GateShotWindowViewLogic>
  implements FlyingIconSource
{
  static readonly NAME = MediatorNames.GATE_SHOT_WINDOW;

  constructor(view: GateShotWindowViewLogic) {
    super(GateShotWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(GateShotWindowViewLogic.TARGET_CLICKED, GateShotNotifications.TARGET_CLICKED);
    this.relay(GateShotWindowViewLogic.TARGETS_APPEAR, GateShotNotifications.TARGETS_APPEAR);
    // This relay sends a command instead of a report: GateShotMediator listens for PLAY_3D_STRIKE
    // and plays the shot with the strike it receives.
    this.relay(GateShotWindowViewLogic.STRIKE, GateShotNotifications.PLAY_3D_STRIKE);
    // Three different events continue the same scenario, so each must fire only when the scenario
    // is waiting for that stage; the continuation itself names just the scenario, not the stage.
    this.continueOn(GateShotWindowViewLogic.APPEAR_COMPLETED, ScenarioNames.GATE_SHOT_SCENARIO);
    this.continueOn(GateShotWindowViewLogic.ANIMATION_COMPLETED, ScenarioNames.GATE_SHOT_SCENARIO);
    this.continueOn(GateShotWindowViewLogic.FADE_COMPLETED, ScenarioNames.GATE_SHOT_SCENARIO);
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.viewLogic.getFlyingIconSource(type);
  }

  protected override interests(): Interest[] {
    // CONTINUE_VIEW_ACTION carries no data. What happens next is left to the view, which has to
    // know its own stage.
    return [
      on(GateShotNotifications.PLAY_APPEAR, () => this.viewLogic.playAppear()),
      on(GateShotNotifications.SET_RESULT, (result) => this.viewLogic.setResult(result)),
      on(GateShotNotifications.CONTINUE_VIEW_ACTION, () => this.viewLogic.continueAction()),
    ];
  }
}
