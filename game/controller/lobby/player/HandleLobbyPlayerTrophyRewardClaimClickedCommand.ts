/*
 * Claims a trophy's reward, changing the local state and the screen before the request is queued,
 * so the trophy no longer waits for an answer to look claimed. The claim is also kept in
 * TrophyProxy as claimingTrophy.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { UserInputCommand } from '../../core/UserInputCommand';

/** The reward counts as claimed from the tap on; the spinner stays until its window opens. */
export class HandleLobbyPlayerTrophyRewardClaimClickedCommand extends UserInputCommand<LobbyPlayerClaimTrophyVO> {
  protected handledExecute({ body: claim }: Notification<LobbyPlayerClaimTrophyVO>): void {
    const trophies = this.facade.retrieveProxy(TrophyProxy);
    trophies.markClaimed(claim);
    // The stored claim is a shallow copy, so replacing a field on the notification's object later
    // doesn't alter it.
    trophies.claimingTrophy = { ...claim };
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_TROPHY_CLAIMED, claim);
    runScenario({ steps: [showLoadingOverlay(), request(RequestType.CLAIM_TROPHY_REWARD, () => claim)] });
  }
}
