import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import { sendRequest } from '#game/model/network/requests';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { UserInputCommand } from '../../core/UserInputCommand';

/** The reward counts as claimed from the tap on; the spinner stays until its window opens. */
export class HandleLobbyPlayerTrophyRewardClaimClickedCommand extends UserInputCommand<LobbyPlayerClaimTrophyVO> {
  protected handledExecute({ body: claim }: Notification<LobbyPlayerClaimTrophyVO>): void {
    const trophies = this.facade.retrieveProxy(TrophyProxy);
    trophies.markClaimed(claim);
    trophies.claimingTrophy = { ...claim };
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_TROPHY_CLAIMED, claim);
    sendRequest(RequestType.CLAIM_TROPHY_REWARD, claim);
  }
}
