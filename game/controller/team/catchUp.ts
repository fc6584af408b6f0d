/*
 * Brings the team data up to date after the server has refused a request. The refused request's
 * type picks one of two step lists: a transfer reloads the teams on offer, and anything else
 * refreshes contests, applications and the team screen. A reloaded list may show that the player
 * has been let into a team meanwhile, and then the acceptance popup takes the place of the redrawn
 * offers.
 */
import { facade } from '#engine/framework/Facade';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import {
  call,
  hideLoadingOverlay,
  onlyIf,
  request,
  runScenario,
  type Steps,
  send,
  sendIf,
  showLoadingOverlay,
} from '#game/model/actions/steps';
import { refreshContests } from '#game/model/contest/refreshContests';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { refreshRequests } from './applications';

const { JOIN_TEAM, APPLY_TEAM, CANCEL_TEAM_APPLICATION } = RequestType;
/**
 * Widened to string[], so that includes accepts the plain string that names the refused request.
 */
const TRANSFERS: string[] = [JOIN_TEAM, APPLY_TEAM, CANCEL_TEAM_APPLICATION];
const CAPTAINS_WINDOWS = [ScenarioNames.TEAM_REQUESTS_WINDOW_SCENARIO, ScenarioNames.TEAM_CREATION];

/** The server has refused what only looked possible: fetches what the player sees, and lets him choose again. */
export function catchUpWithTeams(refused: string): void {
  // A refused JOIN_TEAM leads to refreshOffers, a refused UPDATE_TEAM to refreshMyTeam.
  runScenario({ steps: TRANSFERS.includes(refused) ? refreshOffers() : refreshMyTeam() });
}

/** Where no socket tells an applicant that he was let in, the next list of teams does. */
export function noticeAcceptance(listed: readonly TeamVO[] = []): boolean {
  const teams = facade.retrieveProxy(TeamProxy);
  // A listed team that has the player in it, but is not the one stored as his own, must have
  // accepted him. The first such team is announced, and an empty list gives false.
  const team = listed.find((each) => teams.hasTeamMyPlayer(each) && !teams.isMyTeam(each.id));
  if (team) facade.sendNotification(MessagePopupNotifications.OPEN, teams.createAcceptedMessage(team.name));
  return team !== undefined;
}

/** Of whichever list is open. The player's tap has locked it. */
function refreshOffers(): Steps {
  const teams = facade.retrieveProxy(TeamProxy);
  const { region } = facade.retrieveProxy(GeolocationProxy);
  return [
    send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.TEAM_SELECTION),
    showLoadingOverlay(),
    request(RequestType.GET_TRANSFERS_DATA, () => ({ region })),
    hideLoadingOverlay(),
    send(TeamTransferNotifications.SET_LOCKED, false),
    send(TeamTransferNotifications.UPDATE_HEADER),
    call(() => {
      // Inside the callback the sample and the search text are read after the request has
      // finished, not when the steps are put together.
      if (!noticeAcceptance(teams.getTeamSample())) showOffers(teams.searchText);
    }),
  ];
}

/**
 * An undefined text means that the plain selection is open; otherwise the same search is run
 * again. The price is refreshed in both cases.
 */
function showOffers(searchText: string | undefined): void {
  if (searchText === undefined) facade.sendNotification(TeamNotifications.UPDATE_TEAM_SELECTION);
  else facade.sendNotification(TeamNotifications.SEARCH_TEAMS, searchText);
  facade.sendNotification(TeamNotifications.UPDATE_PRICE);
}

function refreshMyTeam(): Steps {
  const teams = facade.retrieveProxy(TeamProxy);
  // Captaincy is asked through functions, so it is judged as the steps run. A player who is no
  // captain fetches no applications, and the scenarios of the captain's windows are continued. The
  // requests are refreshed last, when any new applications have been asked for.
  return [
    refreshContests(),
    onlyIf(() => teams.isPlayerCaptain(), [request(RequestType.CAPTAIN_GET_APPLICATIONS)]),
    sendIf(() => !teams.isPlayerCaptain(), ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, CAPTAINS_WINDOWS),
    send(LobbySceneNotifications.TeamScreen.UPDATE),
    call(refreshRequests),
  ];
}
