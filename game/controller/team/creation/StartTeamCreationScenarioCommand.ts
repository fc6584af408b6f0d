/*
 * Runs the team wizard as one scenario, from loading its assets to destroying its window. The mode
 * is kept in TeamProxy for that time, where the commands that build the window and send the result
 * read it. The scenario pauses once the window is asked for, and continuing it by name runs the
 * steps that clean up.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { isOnLoadingScene, isOnLobbyScene } from '#game/controller/scene/currentScene';
import { claimWindow, destroyViews } from '#game/controller/ui/windowSteps';
import type { ModelAction } from '#game/model/actions/ModelAction';
import {
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  send,
  showLoadingOverlay,
} from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { WIZARD_PREFABS } from './wizardAssets';

/** Continued by Back on the first screen, by the answer to an edit, or by the lobby that a new team has loaded. */
export class StartTeamCreationScenarioCommand extends SimpleCommand<TeamEditMode> {
  execute({ body: mode }: Notification<TeamEditMode>): void {
    const name = ScenarioNames.TEAM_CREATION;
    // On the loading scene the steps after the pause undo those before it: the score is hidden
    // again and the team selection comes back. The scene is tested anew there, because a new team
    // may have loaded the lobby meanwhile. In the lobby, the end of a creation unlocks the
    // transfer list, and the end of an edit updates the news.
    runScenario({
      name,
      beforeLoad: [claimWindow(name), this.setMode(mode), showLoadingOverlay()],
      assets: [...WIZARD_PREFABS, AssetsNames.TEAM_CREATION_UNIFORM_ATLAS],
      steps: [
        hideLoadingOverlay(),
        onlyIf(isOnLoadingScene, [
          send(ScoreNotifications.SET_VISIBLE, true),
          send(ScoreNotifications.UPDATE_VIEW_SCORE),
          send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, null),
        ]),
        pause(TeamCreationNotifications.CREATE_VIEW),
        onlyIf(isOnLoadingScene, [
          send(ScoreNotifications.SET_VISIBLE, false),
          send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.TEAM_SELECTION),
        ]),
        onlyIf(isOnLobbyScene, [
          mode === TeamEditMode.CREATION
            ? send(TeamTransferNotifications.SET_LOCKED, false)
            : send(LobbySceneNotifications.NewsScreen.UPDATE),
        ]),
        this.setMode(TeamEditMode.NONE),
        destroyViews(MediatorNames.TEAM_CREATION_WINDOW),
        // Shown when the last screen was sent off.
        hideLoadingOverlay(),
      ],
    });
  }

  /**
   * Gives back a step and changes nothing yet. The mode is assigned when the step runs, so the
   * NONE in the closing steps cannot overwrite the mode while the list is being built.
   */
  private setMode(mode: TeamEditMode): ModelAction {
    return call(() => {
      this.facade.retrieveProxy(TeamProxy).teamEditMode = mode;
    });
  }
}
