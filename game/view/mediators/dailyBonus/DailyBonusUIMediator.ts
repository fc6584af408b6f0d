/*
 * Links the daily bonus window's buttons and animations to the game. Button clicks go out as
 * notifications for others to act on, while the end of an animation continues a waiting scenario
 * by name. In the other direction, notifications start the animations, lock the targets and set
 * the price of another shot. It also tells where flying icons start from.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import { DailyBonusUIViewLogic } from '#game/view/vl/dailyBonus/DailyBonusUIViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class DailyBonusUIMediator extends ViewLogicMediator<DailyBonusUIViewLogic> implements FlyingIconSource {
  /**
   * The registered name differs from the class's, so a lookup has to use DAILY_REWARD_WINDOW.
   */
  static readonly NAME = MediatorNames.DAILY_REWARD_WINDOW;

  constructor(view: DailyBonusUIViewLogic) {
    super(DailyBonusUIMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(DailyBonusUIViewLogic.COLLECT_CLICKED, DailyBonusNotifications.COLLECT_CLICKED);
    this.relay(DailyBonusUIViewLogic.PROCEED_CLICKED, DailyBonusNotifications.PROCEED_CLICKED);
    this.relay(DailyBonusUIViewLogic.SHOOT_AGAIN_CLICKED, DailyBonusNotifications.SHOOT_AGAIN_CLICKED);
    // The minigame's mediator continues this same scenario when its own intro ends, so the
    // scenario can be sent on once by each of the two views.
    this.continueOn(DailyBonusUIViewLogic.INTRO_COMPLETED, ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO);
    // This event and the next continue the same scenario with the same body, so the notification
    // doesn't tell which of them happened. A change to when the view dispatches either one shifts
    // the steps of that scenario.
    this.continueOn(DailyBonusUIViewLogic.COLLECT_COMPLETED, ScenarioNames.DAILY_BONUS_COLLECT_SCENARIO);
    this.continueOn(DailyBonusUIViewLogic.BUTTONS_SHOWN, ScenarioNames.DAILY_BONUS_COLLECT_SCENARIO);
    this.continueOn(DailyBonusUIViewLogic.DISAPPEAR_COMPLETED, ScenarioNames.DAILY_BONUS_RESHOOT_SCENARIO);
  }

  /**
   * The type is ignored and the view decides by the payload alone. Callers must be ready for
   * undefined.
   */
  getFlyingIconSource(_type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | undefined {
    return this.viewLogic.getFlyingIconSource(payload);
  }

  protected override interests(): Interest[] {
    const window = this.viewLogic;
    return [
      on(DailyBonusNotifications.PLAY_UI_INTRO_ANIMATION, () => window.playIntro()),
      on(DailyBonusNotifications.SET_TARGETS_LOCKED, (locked) => window.setTargetsLocked(locked)),
      on(DailyBonusNotifications.PLAY_COLLECT_ANIMATION, (result) => window.collect(result)),
      on(DailyBonusNotifications.SET_RESHOOT_COST, (price) => window.setReshootPriceData(price)),
      on(DailyBonusNotifications.SHOW_BUTTONS, () => window.showButtons()),
      on(DailyBonusNotifications.PLAY_UI_DISAPPEAR_ANIMATION, () => window.playDisappear()),
    ];
  }
}
