/*
 * Runs the daily bonus minigame as one scenario, from loading its two assets to removing its
 * views. The game's own steps depend on both assets being there. After them a check that is still
 * marked as in progress is cleaned up, the inputs are released and the bonus step is reported as
 * completed. These last two steps stand outside both conditions, so whoever waits for the daily
 * bonus goes on even if no game was shown.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import {
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  unblockInputs,
} from '#game/model/actions/steps';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { areLoaded } from '../minigame/minigameSteps';
import { blockWhileLoading, destroyViews } from '../ui/windowSteps';

const SCENARIO = ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO;
/**
 * The same list is loaded and then tested, so an asset added here also becomes a condition for
 * playing.
 */
const ASSETS = [AssetsNames.DAILY_BONUS_VIEW, AssetsNames.DAILY_BONUS_UI];

export class StartDailyBonusScenarioCommand extends SimpleCommand {
  execute(): void {
    const bonus = this.facade.retrieveProxy(DailyBonusProxy);
    // The list is built in one go, so gameSteps() is called even when the assets then fail to
    // load; it must only describe steps and not touch the views itself.
    runScenario({
      name: SCENARIO,
      beforeLoad: [send(TutorialNotifications.STOP_POINTING_AT_THING), blockWhileLoading(SCENARIO)],
      assets: ASSETS,
      steps: [
        hideLoadingOverlay(),
        onlyIf(() => areLoaded(ASSETS), this.gameSteps()),
        // A game that could not be loaded has collected nothing, and is asked for again.
        onlyIf(() => bonus.checkInProgress, [call(() => bonus.cleanUp())]),
        unblockInputs(SCENARIO),
        send(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED),
      ],
    });
  }

  /**
   * The inputs are released only after the intro, the mixing of the targets and their unlocking,
   * so no tap can disturb the animations.
   */
  private gameSteps(): Steps {
    return [
      send(LobbySceneNotifications.SET_UI_ACTIVE, false),
      send(StadiumNotifications.CREATE_VIEW),
      send(DailyBonusNotifications.CREATE_VIEW),
      pause(DailyBonusNotifications.PLAY_VIEW_INTRO_ANIMATION),
      send(DailyBonusNotifications.UPDATE_TARGET_POSITIONS),
      pause(DailyBonusNotifications.PLAY_UI_INTRO_ANIMATION),
      pause(DailyBonusNotifications.PLAY_TARGETS_MIX_ANIMATION, { scenario: SCENARIO, playBall: false }),
      send(DailyBonusNotifications.SET_TARGETS_LOCKED, false),
      unblockInputs(SCENARIO),
      // The shots, until the player proceeds or none is offered any more.
      pause(),
      send(LobbySceneNotifications.SET_UI_ACTIVE, true),
      destroyViews(MediatorNames.DAILY_REWARD_WINDOW, MediatorNames.DAILY_BONUS_MINIGAME),
      send(StadiumNotifications.REMOVE_VIEW),
    ];
  }
}
