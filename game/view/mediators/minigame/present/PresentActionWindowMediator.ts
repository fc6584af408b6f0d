/*
 * Joins the present window to the rest of the game. PLAY_ANIMATION brings in an id, which goes to
 * the view to start its animation, while a click on send goes out as a notification. The end of
 * the animation is what continues PRESENT_SCENARIO.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { PresentActionWindowViewLogic } from '#game/view/vl/minigame/present/PresentActionWindowViewLogic';

export class PresentActionWindowMediator extends ViewLogicMediator<PresentActionWindowViewLogic> {
  static readonly NAME = MediatorNames.PRESENT_ACTION_WINDOW;

  constructor(view: PresentActionWindowViewLogic) {
    super(PresentActionWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(PresentActionWindowViewLogic.SEND_CLICKED, PresentNotifications.SEND_CLICKED);
    // The scenario is tied to the end of the animation, not to the click, which goes out only as a
    // notification.
    this.continueOn(PresentActionWindowViewLogic.ANIMATION_COMPLETED, ScenarioNames.PRESENT_SCENARIO);
  }

  protected override interests(): Interest[] {
    return [on(PresentNotifications.PLAY_ANIMATION, (id) => this.viewLogic.playAnimation(id))];
  }
}
