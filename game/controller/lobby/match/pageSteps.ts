/** The two ends of every visit to a page that the match list leads to. */
import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { type Steps, send } from '#game/model/actions/steps';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';

const { MatchScreen, SET_ACTIVE_OVERLAY_SCREEN } = LobbySceneNotifications;

/** Shows the page, and has the back button send its close notification. */
export const showPage = (page: MatchScreenType, closeClicked: string): Steps => [
  send(MatchScreen.SET_ACTIVE_SCREEN, page),
  send(UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION, new CloseButtonContextVO(closeClicked, MainScreenType.MATCH)),
];

export function returnToMatchList(): void {
  facade.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST);
  facade.sendNotification(SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(OverlayScreenType.NONE));
  facade.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
}
