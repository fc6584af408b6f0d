import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';

const { MatchScreen, PenaltyRoomScreen } = LobbySceneNotifications;

export class OpenPenaltyRoomScreenCommand extends SimpleCommand {
  execute(): void {
    const back = new CloseButtonContextVO(PenaltyRoomScreen.CLOSE_CLICKED, MainScreenType.MATCH);
    this.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.PENALTY_ROOM);
    this.sendNotification(UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION, back);
  }
}
