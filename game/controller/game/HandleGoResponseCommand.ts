/*
 * Handles the server's answer to a turn in two parts: book brings balances and monitoring up to
 * date, and show passes the result to the proxies and starts the reward scenario. An answer in
 * time also settles the stake and sets the stamina timer, while a late one only credits its
 * rewards and level-up. Both kinds count as a spin.
 */
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { creditClaim } from '#game/controller/score/creditClaim';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { GoResponseVO } from '#game/model/game/vo/GoResponseVO';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { MinigameAnswerCommand } from '../minigame/MinigameAnswerCommand';

const { OUT_OF_STAMINA, PASS_MINIGAME_SPIN, PASS_NEXT_SPIN, SLOT_SPIN } = MonitoringFunnelEvent.MainGameFlow;

/** As the reward card shows them: of two entries of one type, the first. */
const bookedRewards = ({ rewards }: GoResponseVO) =>
  (rewards ?? []).filter(({ type }, index, all) => all.findIndex((reward) => reward.type === type) === index);

/** The balances take the result at once; the counters follow when its icons land. */
export class HandleGoResponseCommand extends MinigameAnswerCommand<GoResponseVO> {
  protected override book(answer: GoResponseVO, isLate: boolean): void {
    this.reportSpin(answer);
    // Newer turns may have spent some energy since. The balances are fetched after a late answer.
    if (isLate) creditClaim(bookedRewards(answer), { levelUp: answer.levelUp });
    else this.bookInTime(answer);
  }

  protected override show(answer: GoResponseVO): void {
    // The result and the action are stored before the notifications go out, so that the scenarios
    // these start or continue can find them.
    this.facade.retrieveProxy(GoResultProxy).setGoResult(answer);
    this.facade.retrieveProxy(GameActionProxy).action = answer.action;
    this.sendNotification(GameNotifications.START_GO_REWARD_SCENARIO);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.GO_SCENARIO);
  }

  private bookInTime(answer: GoResponseVO): void {
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    // The stake held back for this turn becomes a real payment. A late answer must not come here,
    // as it could settle the stake of a newer turn.
    stamina.payTemporaryDecrement();
    creditClaim(bookedRewards(answer), answer);
    // Only an exact zero is reported; an answer without a stamina value is not taken for an empty
    // bar.
    if (answer.stamina === 0) this.report(OUT_OF_STAMINA);
    // The first turn from a full bar starts the countdown, which would read zero until its first tick.
    this.sendNotification(StaminaNotifications.SET_TIMER, stamina.remainingTime);
  }

  private reportSpin({ action }: GoResponseVO): void {
    const storage = this.facade.retrieveProxy(LocalStorageProxy);
    // A count that is missing or not a number is taken as 0, so the first spin is number 1; a
    // stored 4 becomes 5. The count is kept in local storage and so outlives the session.
    const spins = (Number(storage.get(LocalStorageKey.SPIN_COUNT)) || 0) + 1;
    storage.set(LocalStorageKey.SPIN_COUNT, spins);

    const game = this.facade.retrieveProxy(GameProxy);
    // The stage is cleared as it is reported, so only the first spin after a pass minigame sends
    // PASS_NEXT_SPIN.
    if (game.passMinigameStage) {
      game.passMinigameStage = undefined;
      this.report(PASS_NEXT_SPIN);
    }
    // The count is part of the event's name, so the third spin sends SLOT_SPIN followed by 3.
    // Beyond the limit the count still grows, but no more of these events are sent.
    if (spins <= MonitoringProxy.SLOT_SPIN_REPORTS_LIMIT) this.report(SLOT_SPIN + spins);
    if (action?.type === SlotActionType.PASS_THE_BALL) this.report(PASS_MINIGAME_SPIN);
  }

  private report(event: string): void {
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, event);
  }
}
