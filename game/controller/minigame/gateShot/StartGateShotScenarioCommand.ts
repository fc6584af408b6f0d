/*
 * Runs a gate shot as a scenario on behalf of another one that waits for it. If time is over the
 * caller goes on at once; otherwise the assets load behind an overlay, shotSteps plays the shot
 * and the caller is resumed last. The pauses hold the steps while the view plays, the player picks
 * a target and the reward is shown. The outcome reaches the last steps through the shared minigame
 * state, which the response command fills.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { beginMinigame, canOpen, isTimeOver, leaveGameScreen } from '../minigameSteps';
import { closingSteps } from './closingSteps';

const SCENARIO = ScenarioNames.GATE_SHOT_SCENARIO;
const ASSETS = [AssetsNames.GATE_SHOT_UI, AssetsNames.GATE_SHOT_VIEW];

/** The body names the scenario that goes on after the shot. */
export class StartGateShotScenarioCommand extends SimpleCommand<string | undefined> {
  execute({ body: caller }: Notification<string | undefined>): void {
    // Time is checked here to spare a needless load and again in canOpen, because it can run out
    // while the assets load.
    if (isTimeOver()) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller);
      return;
    }
    // Releasing the inputs and resuming the caller stand outside onlyIf, so they also happen when
    // the shot could not open. TARGET_CLICKED is named to blockInputs because the shot cannot go
    // on without that tap.
    runScenario({
      name: SCENARIO,
      beforeLoad: [
        beginMinigame(SCENARIO),
        showLoadingOverlay(),
        blockInputs(SCENARIO, false, [GateShotNotifications.TARGET_CLICKED]),
      ],
      assets: ASSETS,
      steps: [
        hideLoadingOverlay(),
        onlyIf(() => canOpen(ASSETS), this.shotSteps()),
        unblockInputs(SCENARIO),
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller),
      ],
    });
  }

  /**
   * The stadium comes before the shot's view, which takes its gates from it. The distance update
   * and the flying goal points come after closingSteps, when the game screen is active again.
   */
  private shotSteps(): Steps {
    return [
      leaveGameScreen(),
      send(StadiumNotifications.CREATE_VIEW),
      send(GateShotNotifications.CREATE_VIEW),
      send(GateShotNotifications.PLAY_3D_INTRO),
      pause(GateShotNotifications.PLAY_APPEAR),
      // The player picks a target, the answer comes and the outcome plays.
      pause(),
      pause(GateShotNotifications.SHOW_REWARD_ICONS),
      call(() => this.showClosingAnnotation()),
      pause(GateShotNotifications.CONTINUE_VIEW_ACTION),
      closingSteps(),
      send(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE),
      call(() => this.flyGoalPoints()),
    ];
  }

  /** One that waits for a tap takes the place of the Continue button. */
  private showClosingAnnotation(): void {
    // Taken only now, because the response command looks at the delayed annotations earlier to
    // decide whether the Continue button is available.
    const annotation = this.facade.retrieveProxy(TutorialProxy).shiftDelayedAnnotations();
    if (!annotation) return;
    const data = annotation.createAnnotationData();
    if (annotation.waitClick) data.notification = GateShotNotifications.CONTINUE_VIEW_ACTION;
    this.sendNotification(TutorialNotifications.SHOW_ANNOTATION, data);
  }

  private flyGoalPoints(): void {
    const { success, goalPoints } = this.facade.retrieveProxy(GameActionProxy).minigame;
    // A missed shot shows no goal points, whatever the minigame state holds.
    if (success) this.facade.retrieveProxy(GameProxy).showGoalPointsMinigameFinishedIcon(goalPoints);
  }
}
