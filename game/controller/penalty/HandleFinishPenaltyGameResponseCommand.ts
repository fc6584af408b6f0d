import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyGameFinishResponseVO } from '#game/model/penalty/vo/PenaltyGameFinishResponseVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

/** Credits the goods at once; the counters follow when the result page's icons land. */
export class HandleFinishPenaltyGameResponseCommand extends SimpleCommand<PenaltyGameFinishResponseVO | null> {
  execute({ body: answer }: Notification<PenaltyGameFinishResponseVO | null>): void {
    if (!answer) return;
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    const score = this.facade.retrieveProxy(ScoreProxy);
    this.facade.retrieveProxy(StaminaProxy).setTimeToUpdate(answer.timeToStaminaUpdate);
    penalty.setRewards(answer.rewards);
    penalty.setGameResult(Boolean(answer.result));
    penalty.setMyRank(answer.myRank);
    for (const { type, value } of answer.rewards) score.addGoods(type, value);
    score.setGoodsBalance(GoodsType.STAMINA, answer.stamina);
    this.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, answer.levelUp);
    this.sendNotification(LobbySceneNotifications.MatchScreen.SET_PENALTY_RANK, penalty.getMyRank());
  }
}
