/*
 * Leads the player from the finished training to a team. It first cleans the contest, tutorial and
 * team proxies, then runs one scenario of two halves with a pause between them. The first half
 * loads sample teams and opens the team selection, and the second loads the data that depends on a
 * team and opens the match screen. Each half blocks inputs under the scenario's name and unblocks
 * them under the same name.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import {
  blockInputs,
  hideLoadingOverlay,
  pause,
  request,
  runScenario,
  type Steps,
  send,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { SlideDirection } from '#game/view/component/SlidingUIComponent';
import { isScreenShown } from '../lobby/isScreenShown';
import { destroyViews } from '../ui/windowSteps';

const NAME = ScenarioNames.TUTORIAL_COMPLETED_SCENARIO;
const { Game, MatchScreen, SLIDE_UI } = LobbySceneNotifications;

/** The training is over: the lobby shows nothing but the team list until the player has joined or founded a team. */
export class HandleTutorialCompletedCommand extends SimpleCommand {
  execute(): void {
    // The clean-up precedes the scenario, so the training's contests and teams are dropped before
    // the steps ask for real ones.
    this.facade.retrieveProxy(ContestProxy).cleanUp();
    this.facade.retrieveProxy(TutorialProxy).cleanUp();
    this.facade.retrieveProxy(TeamProxy).cleanUp();
    // Both lists are built here, before the first step runs. What the methods read directly is
    // therefore the state at this moment, while functions handed to request are a way to read
    // later. The pause keeps the second half back until the scenario is continued.
    runScenario({ name: NAME, steps: [this.offerTeams(), pause(), this.loadTeam()] });
  }

  private offerTeams(): Steps {
    const { region } = this.facade.retrieveProxy(GeolocationProxy);
    // Order matters: the tutorial's views go first, and the sample request stands before
    // UPDATE_TEAM_SELECTION, which needs its answer. The step for the game controller is decided
    // while the list is built, and is left out if that screen is not shown. Inputs must be open
    // again by the end, because the pause that follows waits for the player to choose a team.
    return [
      destroyViews(MediatorNames.TUTORIAL_HAND, MediatorNames.TUTORIAL_ANNOTATION, MediatorNames.TUTORIAL_SKIP_BUTTON),
      blockInputs(NAME),
      send(MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringFunnelEvent.MainGameFlow.TUTORIAL_COMPLETED),
      showLoadingOverlay(),
      send(TeamNotifications.CLEAR_SEARCH),
      request(RequestType.GET_TEAMS_SAMPLE, () => ({ region })),
      send(TeamNotifications.UPDATE_TEAM_SELECTION),
      hideLoadingOverlay(),
      send(SLIDE_UI, SlideDirection.OUT),
      isScreenShown(MediatorNames.GAME_CONTROLLER) && send(Game.DISABLE_GAME_CONTENT, true),
      send(LobbySceneNotifications.SET_ACTIVE_MAIN_SCREEN, new LobbySetActiveScreenVO(MainScreenType.MATCH, true)),
      send(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.TEAM_SELECTION),
      send(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.TEAM_SELECT),
      unblockInputs(NAME),
    ];
  }

  /** What a lobby's load does for the player who comes with a team. */
  private loadTeam(): Steps {
    // The requests stand between the block and the lobby update, so the content is refreshed from
    // their answers and not from the training's leftovers. The UI slides back in only after the
    // match screen has been opened, undoing the slide out of the first half.
    return [
      blockInputs(NAME),
      showLoadingOverlay(),
      request(RequestType.GET_LEAGUE_ROOM_INFO),
      // No refill was asked for while the training went on.
      request(RequestType.GET_PLAYER_INFO),
      request(RequestType.GET_SCORE),
      // These came before the team, and no socket was there to tell of a season's end since.
      request(RequestType.SEASON_INFO),
      request(RequestType.GOLDEN_BOOT_SEASON),
      request(RequestType.GET_GLOBAL_LEADERBOARD),
      this.facade.retrieveProxy(LoadingProxy).createLoadTeamDataActions(),
      hideLoadingOverlay(),
      send(LobbySceneNotifications.UPDATE_LOBBY_CONTENT),
      send(LobbySceneNotifications.OPEN_MATCH_SCREEN),
      unblockInputs(NAME),
      send(SLIDE_UI, SlideDirection.IN),
      send(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS),
    ];
  }
}
