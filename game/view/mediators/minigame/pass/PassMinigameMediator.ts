/*
 * Runs the pass minigame's scene: appearance, strike, fading of the players, disappearance and
 * sound. Each is started by a notification, and the ends of the appearance, the strike and the
 * disappearance are reported back. The strike continues a fixed scenario, whereas the
 * disappearance continues the one named when it was started.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { PassMinigameViewLogic } from '#game/view/vl/minigame/pass/PassMinigameViewLogic';

export class PassMinigameMediator extends ViewLogicMediator<PassMinigameViewLogic> {
  static readonly NAME = MediatorNames.PASS_MINIGAME;

  constructor(view: PassMinigameViewLogic) {
    super(PassMinigameMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(PassMinigameViewLogic.APPEARANCE_COMPLETED, PassMinigameNotifications.APPEARANCE_COMPLETED);
    // CONTINUE_SCENARIO_BY_NAME needs a scenario name as its data. That name arrives with
    // PLAY_DISAPPEARANCE, is given to runDisappearance, and has to come back with this event;
    // without it, nothing says which scenario to continue.
    this.relay(PassMinigameViewLogic.DISAPPEARANCE_COMPLETED, ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME);
    this.continueOn(PassMinigameViewLogic.STRIKE_COMPLETED, ScenarioNames.PASS_ANIMATION_SCENARIO);
  }

  /**
   * Entries can be null, so callers must check each one. Dropping the nulls would shift the later
   * positions: in [a, null, b], b would move from index 2 to index 1.
   */
  getUITargetPositions(): (Point | null)[] {
    return this.viewLogic.getUITargetPositions();
  }

  protected override interests(): Interest[] {
    const scene = this.viewLogic;
    // The looped sound has separate start and stop notifications, so it does not depend on the
    // animations here. Whoever starts it must also send the stop.
    return [
      on(PassMinigameNotifications.PLAY_APPEARANCE, (stage) => scene.runAppearance(stage)),
      on(PassMinigameNotifications.PLAY_DISAPPEARANCE, (scenarioName) => scene.runDisappearance(scenarioName)),
      on(PassMinigameNotifications.PLAY_STRIKE, (target) => scene.runStrikeAnimation(target)),
      on(PassMinigameNotifications.PLAY_PLAYERS_FADE, (target) => scene.playPlayersFade(target)),
      on(PassMinigameNotifications.AUDIO_PLAY_LOOP, () => scene.playAudioLoop()),
      on(PassMinigameNotifications.AUDIO_STOP_LOOP, () => scene.stopAudioLoop()),
      on(PassMinigameNotifications.AUDIO_PLAY_SUCCESS, (stage) => scene.playAudioSuccess(stage)),
      on(PassMinigameNotifications.AUDIO_PLAY_FAIL, () => scene.playAudioFail()),
    ];
  }
}
