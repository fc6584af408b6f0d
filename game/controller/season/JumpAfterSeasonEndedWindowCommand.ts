/*
 * Leads to the lobby's player overlay by one of two ways. In the lobby it switches screens at
 * once; elsewhere it leaves the wanted screen in UIProxy and loads the lobby.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { isOnLobbyScene } from '#game/controller/scene/currentScene';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { UIProxy } from '#game/model/ui/UIProxy';

/** Takes the player to his trophies, from wherever he is. */
export class JumpAfterSeasonEndedWindowCommand extends SimpleCommand {
  execute(): void {
    if (!isOnLobbyScene()) {
      // Stored before the load is requested, so the lobby finds it however soon it starts.
      this.facade.retrieveProxy(UIProxy).lobbyScreenOnLoad = OverlayScreenType.PLAYER;
      this.sendNotification(LobbySceneNotifications.LOAD_SCENE);
      return;
    }
    if (isScreenShown(MediatorNames.GAME_CONTROLLER)) this.sendNotification(LobbySceneNotifications.OPEN_MATCH_SCREEN);
    // Has the match and player screens redrawn before the overlay is put up, so that it does not
    // appear with old season data.
    this.sendNotification(SeasonNotifications.DATA_UPDATED);
    this.sendNotification(
      LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN,
      new LobbySetActiveScreenVO(OverlayScreenType.PLAYER),
    );
  }
}
