import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';

/** The player's application was turned down, and what it cost has come back. */
export class HandleTeamRequestRejectionProcessingResponseCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    if (!answer) return;
    this.facade.retrieveProxy(TeamProxy).removeApplication();
    const transfers = this.facade.retrieveProxy(TransferWindowProxy);
    transfers.freeTransferAvailable = answer.freeTransferAvailable;
    transfers.freeTransfersLeft = answer.freeTransfersLeft;
    if (answer.gold) this.facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, answer.gold.value);

    this.sendNotification(TeamNotifications.UPDATE_TEAM_SELECTION);
    this.sendNotification(TeamNotifications.UPDATE_PRICE);
    this.sendNotification(TeamTransferNotifications.UPDATE_HEADER);
    if (answer.gold) this.sendNotification(ScoreNotifications.UPDATE_COUNTER, answer.gold);
  }
}
