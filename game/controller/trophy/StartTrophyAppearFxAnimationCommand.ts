/*
 * Runs the scenario that shows new trophies. It turns to the history tab and marks the trophies as
 * seen while the assets load, then plays an animation for each trophy, and ends with the reveal on
 * the player screen and the removal of the view.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PlayerTabType } from '#game/constants/lobby/PlayerTabType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TrophyAppearFxNotifications } from '#game/constants/trophy/TrophyAppearFxNotifications';
import { hideLoadingOverlay, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import type { TrophyAppearFxVO } from '#game/model/trophy/vo/TrophyAppearFxVO';
import { blockWhileLoading, destroyViews } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.TROPHY_APPEAR_FX_SCENARIO;

const { PlayerScreen } = LobbySceneNotifications;

/** Presents the new trophies one after another, and then lights them up on their shelves. */
export class StartTrophyAppearFxAnimationCommand extends SimpleCommand {
  execute(): void {
    // The whole argument is evaluated before runScenario is entered, so listAppearances reads the
    // new trophies before the MARK_TROPHIES_SEEN step can run. Building the list inside a later
    // step would lose that order. Two new trophies give two pauses in a row, so the second
    // animation waits for the first.
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: [
        blockWhileLoading(SCENARIO_NAME),
        send(PlayerScreen.SET_ACTIVE_TAB, PlayerTabType.HISTORY),
        send(SeasonNotifications.MARK_TROPHIES_SEEN),
      ],
      assets: [AssetsNames.TROPHY_APPEAR_FX],
      steps: [
        hideLoadingOverlay(),
        send(TrophyAppearFxNotifications.CREATE_VIEW),
        this.listAppearances().map((appearance) => pause(TrophyAppearFxNotifications.PLAY_ANIMATION, appearance)),
        send(PlayerScreen.PLAY_TROPHY_REVEAL_ANIMATION),
        unblockInputs(SCENARIO_NAME),
        destroyViews(MediatorNames.TROPHY_APPEAR_FX),
      ],
    });
  }

  /**
   * Reduces each new trophy to what the animation needs, with a line break passed for the title
   * and an empty string where there is none.
   */
  private listAppearances(): TrophyAppearFxVO[] {
    const features = this.facade.retrieveProxy(FeatureProxy);
    return this.facade
      .retrieveProxy(TrophyProxy)
      .getNewTrophies()
      .map(({ place, type }) => ({ place, matchType: type, title: features.getMatchTitle(type, '\n') ?? '' }));
  }
}
