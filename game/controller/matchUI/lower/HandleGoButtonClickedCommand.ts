/*
 * Decides what a tap on GO does: continue the tutorial, start a turn or offer energy. The tutorial
 * is tested first, so its taps neither check nor reserve stamina here. A turn reserves its stake
 * in StaminaProxy, refreshes the displays and then sends GO.
 */
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { offerEnergy } from '#game/controller/store/offerEnergy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** Turns a tap on GO into a turn or, when the energy is short, into an offer of more. */
export class HandleGoButtonClickedCommand extends UserInputCommand {
  private readonly stamina = this.facade.retrieveProxy(StaminaProxy);

  protected handledExecute(): void {
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_GO_SCENARIO);
    } else if (this.stamina.hasEnoughStaminaForGo) this.startTurn();
    else this.refuseTurn();
    // Stands after the branches, so the pointer at the button goes away whichever of them ran.
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING, TutorialAnnotationOverlayViewTarget.GO_BUTTON);
  }

  /** The stake leaves the displays at once, and the balance with the answer. */
  private startTurn(): void {
    // Read once, so that the reserved amount and the amount taken off the counter are the same.
    const stake = this.stamina.staminaRequiredForGo;
    // Set before the notifications, so that handlers reading StaminaProxy already find the
    // reservation.
    this.stamina.setTemporaryDecrement(stake);
    // The counter gets a finished value: if getStamina() returns 20 and the stake is 5, it is sent
    // 15.
    this.sendNotification(ScoreNotifications.UPDATE_COUNTER, {
      type: GoodsType.STAMINA,
      value: this.stamina.getStamina() - stake,
    });
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
    this.sendNotification(GameNotifications.GO);
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringFunnelEvent.MainGameFlow.GO_CLICKED);
  }

  private refuseTurn(): void {
    // Autospin is reset before the offer, as no turn follows this tap.
    this.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
    offerEnergy();
  }
}
