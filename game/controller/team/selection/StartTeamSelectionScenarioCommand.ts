/*
 * Runs the scenario that lets a player choose a team on the loading scene. It drops an old search,
 * requests the sample, fills the screen and shows it, then pauses with inputs open. Once resumed,
 * it locks the screen, requests the league room info and reports loading as completed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { blockInputs, pause, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';

const NAME = ScenarioNames.TEAM_SELECTION_SCENARIO;
const BACKGROUND = 2;

/** Holds a player without a team on the loading scene until he has joined or founded one. */
export class StartTeamSelectionScenarioCommand extends SimpleCommand {
  execute(): void {
    // Both values are read once, before the scenario starts, and its steps use them as they were
    // then.
    const { firstSession } = this.facade.retrieveProxy(MonitoringProxy);
    const { region } = this.facade.retrieveProxy(GeolocationProxy);
    // The order matters: UPDATE_TEAM_SELECTION prefers a stored search to the sample, so the
    // search is cleared and the sample requested before it. Inputs are blocked around both
    // stretches of work and free during the bare pause, when the player makes his choice.
    runScenario({
      name: NAME,
      steps: [
        blockInputs(NAME),
        send(TeamNotifications.CLEAR_SEARCH),
        request(RequestType.GET_TEAMS_SAMPLE, () => ({ region })),
        send(LoadingSceneNotifications.SET_TEAM_CREATION_AVAILABILITY, !firstSession),
        send(TeamNotifications.UPDATE_TEAM_SELECTION),
        send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.TEAM_SELECTION),
        send(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.TEAM_SELECT),
        send(LoadingSceneNotifications.FADE_BACKGROUND, BACKGROUND),
        unblockInputs(NAME),
        pause(),
        blockInputs(NAME),
        send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.LOCKED),
        request(RequestType.GET_LEAGUE_ROOM_INFO),
        unblockInputs(NAME),
        send(ApplicationNotifications.LOADING_COMPLETED),
      ],
    });
  }
}
