/*
 * Marks the trophies as seen in TrophyProxy, tells the server and sets the player screen's badge
 * to 0. It does not wait for an answer, so the badge changes at once.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { setBadge } from '../lobby/setBadge';

export class MarkTrophiesSeenCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(TrophyProxy).markTrophiesSeen();
    sendRequest(RequestType.MARK_TROPHIES_SEEN);
    setBadge(OverlayScreenType.PLAYER, 0);
  }
}
