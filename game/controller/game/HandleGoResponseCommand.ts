import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { GoResponseVO } from '#game/model/game/vo/GoResponseVO';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';

const { OUT_OF_STAMINA, PASS_MINIGAME_SPIN, PASS_NEXT_SPIN, SLOT_SPIN } = MonitoringFunnelEvent.MainGameFlow;

/** The balances take the result at once; the counters follow when its icons land. */
export class HandleGoResponseCommand extends SimpleCommand<GoResponseVO> {
  execute({ body: answer }: Notification<GoResponseVO>): void {
    this.reportSpin(answer);
    const result = this.facade.retrieveProxy(GoResultProxy);
    result.setGoResult(answer);
    this.facade.retrieveProxy(GameActionProxy).action = answer.action;

    const score = this.facade.retrieveProxy(ScoreProxy);
    if (result.experienceReward > 0) score.addGoods(GoodsType.EXPERIENCE, result.experienceReward);
    this.facade.retrieveProxy(PlayerProxy).shields += result.shieldReward;
    score.setGoodsBalance(GoodsType.STAMINA, answer.stamina);
    if (answer.stamina === 0) this.report(OUT_OF_STAMINA);

    const stamina = this.facade.retrieveProxy(StaminaProxy);
    stamina.setTimeToUpdate(answer.timeToStaminaUpdate);
    // The first turn from a full bar starts the countdown, which would read zero until its first tick.
    this.sendNotification(StaminaNotifications.SET_TIMER, stamina.remainingTime);
    this.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, answer.levelUp);
    stamina.clearTemporaryDecrement();
    this.sendNotification(GameNotifications.START_GO_REWARD_SCENARIO);
  }

  private reportSpin({ action }: GoResponseVO): void {
    const storage = this.facade.retrieveProxy(LocalStorageProxy);
    const spins = (Number(storage.get(LocalStorageKey.SPIN_COUNT)) || 0) + 1;
    storage.set(LocalStorageKey.SPIN_COUNT, spins);

    const game = this.facade.retrieveProxy(GameProxy);
    if (game.passMinigameStage) {
      game.passMinigameStage = undefined;
      this.report(PASS_NEXT_SPIN);
    }
    if (spins <= MonitoringProxy.SLOT_SPIN_REPORTS_LIMIT) this.report(SLOT_SPIN + spins);
    if (action?.type === SlotActionType.PASS_THE_BALL) this.report(PASS_MINIGAME_SPIN);
  }

  private report(event: string): void {
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, event);
  }
}
