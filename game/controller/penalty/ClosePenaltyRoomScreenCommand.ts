import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { UserInputCommand } from '../core/UserInputCommand';

const { MatchScreen, SET_ACTIVE_OVERLAY_SCREEN } = LobbySceneNotifications;

export class ClosePenaltyRoomScreenCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST);
    this.sendNotification(SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(OverlayScreenType.NONE));
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
  }
}
