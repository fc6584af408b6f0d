/*
 * Holds the routes between a team list and the game's notifications, as plain functions without
 * state. One function builds the incoming interests, which a mediator returns among its own;
 * another wires the outgoing events of a list and of its search controller. Messages leave through
 * the global facade, so the listeners need no mediator as `this`.
 */
import { facade } from '#engine/framework/Facade';
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import type { BodyArgument } from '#engine/framework/Notification';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TeamSearchViewLogic } from '#game/view/vl/team/selection/TeamSearchViewLogic';
import { TeamSelectionViewLogic } from '#game/view/vl/team/selection/TeamSelectionViewLogic';

/** What every host of a team list hands to it. */
export function teamListInterests(list: TeamSelectionViewLogic): Interest[] {
  return [
    on(TeamNotifications.SET_TEAM_DATA, (teams) => list.setData(teams)),
    on(TeamNotifications.SET_PRICE, (price) => list.setPrice(price)),
    on(TeamNotifications.SET_SEARCH_RESULT, (teams) => {
      // A search result replaces the teams just as SET_TEAM_DATA does; the list has them before it
      // is told that the search is over.
      list.setData(teams);
      list.setSearchCompleted();
    }),
  ];
}

/**
 * The clear goes out before the two update requests, so that it has been sent by the time the
 * selection and the price are asked for anew.
 */
export function returnToSample(): void {
  facade.sendNotification(TeamNotifications.CLEAR_SEARCH);
  facade.sendNotification(TeamNotifications.UPDATE_TEAM_SELECTION);
  facade.sendNotification(TeamNotifications.UPDATE_PRICE);
}

/** The routes of a list from which a first team is chosen, on the loading scene or in the lobby, under the pointing hand. */
export function relayFirstChoice(list: TeamSelectionViewLogic): void {
  const View = TeamSelectionViewLogic;
  const { TEAM_SELECT, TEAM_BUTTON } = TutorialAnnotationOverlayViewTarget;
  const search = list.searchController;

  list.addEventListener(View.SCROLLING_BEGAN, stopPointing);
  // Opening a team moves the hand to TEAM_BUTTON, and going back moves it to TEAM_SELECT.
  list.addEventListener(View.TEAM_OPENED, () => thenSend(TutorialNotifications.POINT_AT_THING, TEAM_BUTTON));
  list.addEventListener(View.TEAM_BACK_CLICKED, () => thenSend(TutorialNotifications.POINT_AT_THING, TEAM_SELECT));
  list.addEventListener(View.TEAM_CREATE_CLICKED, () => thenSend(LoadingSceneNotifications.TEAM_CREATE_CLICKED));
  list.addEventListener(View.JOIN_TEAM, ({ data }) => thenSend(TeamNotifications.JOIN_TEAM_CLICKED, data));
  list.addEventListener(View.APPLY_TEAM, ({ data }) => thenSend(TeamNotifications.APPLY_TEAM_CLICKED, data));
  list.addEventListener(View.CANCEL_TEAM_APPLICATION, ({ data }) =>
    thenSend(TeamNotifications.CANCEL_TEAM_APPLICATION_CLICKED, data),
  );
  search.addEventListener(TeamSearchViewLogic.SEARCH_CLICKED, ({ data }) =>
    thenSend(TeamNotifications.SEARCH_TEAMS, data),
  );
  // Unlike the other routes here, this one sends no stop for the hand.
  search.addEventListener(TeamSearchViewLogic.CLEAR_CLICKED, returnToSample);
}

function stopPointing(): void {
  facade.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
}

/** The hand goes first. */
function thenSend<Name extends string>(name: Name, ...body: BodyArgument<Name>): void {
  // The order matters most for POINT_AT_THING: a stop sent second would follow the request for the
  // new target.
  stopPointing();
  facade.sendNotification(name, ...body);
}
