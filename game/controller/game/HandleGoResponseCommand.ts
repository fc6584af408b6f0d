import { GameNotifications } from '#game/constants/game/GameNotifications';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { runScenario, send, waitUntil } from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { GoResponseVO } from '#game/model/game/vo/GoResponseVO';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { goodsValue } from '#game/model/score/goodsValue';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { MinigameAnswerCommand } from '../minigame/MinigameAnswerCommand';
import { isPlayerFree } from '../ui/freeMoments';

const { OUT_OF_STAMINA, PASS_MINIGAME_SPIN, PASS_NEXT_SPIN, SLOT_SPIN } = MonitoringFunnelEvent.MainGameFlow;

/** The balances take the result at once; the counters follow when its icons land. */
export class HandleGoResponseCommand extends MinigameAnswerCommand<GoResponseVO> {
  protected override book(answer: GoResponseVO, isLate: boolean): void {
    this.reportSpin(answer);
    const experience = goodsValue(answer.rewards, GoodsType.EXPERIENCE);
    if (experience > 0) this.facade.retrieveProxy(ScoreProxy).addGoods(GoodsType.EXPERIENCE, experience);
    this.facade.retrieveProxy(PlayerProxy).shields += goodsValue(answer.rewards, GoodsType.SHIELD);
    // Newer turns may have spent some since. The balances are fetched after a late answer.
    if (!isLate) this.bookEnergy(answer);
    this.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, answer.levelUp);
    // Its window would otherwise wait for the end of another turn.
    if (isLate) runScenario({ steps: [waitUntil(isPlayerFree), send(LevelNotifications.CHECK_LEVEL_UP)] });
  }

  protected override show(answer: GoResponseVO): void {
    this.facade.retrieveProxy(GoResultProxy).setGoResult(answer);
    this.facade.retrieveProxy(GameActionProxy).action = answer.action;
    this.sendNotification(GameNotifications.START_GO_REWARD_SCENARIO);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.GO_SCENARIO);
  }

  private bookEnergy({ stamina: balance, timeToStaminaUpdate }: GoResponseVO): void {
    this.facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.STAMINA, balance);
    if (balance === 0) this.report(OUT_OF_STAMINA);
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    stamina.setTimeToUpdate(timeToStaminaUpdate);
    // The first turn from a full bar starts the countdown, which would read zero until its first tick.
    this.sendNotification(StaminaNotifications.SET_TIMER, stamina.remainingTime);
    stamina.clearTemporaryDecrement();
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
