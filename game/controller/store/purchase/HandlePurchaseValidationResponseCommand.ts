/*
 * Carries a validated order to its end in one scenario. The payment is finished first, then a pass
 * is unlocked or the new balances are fetched, then the waiting scenarios are let go, and at last
 * the goods are shown flying to the score bar. Whether there is a session and whether the lobby is
 * still loading decide which steps take part. The score proxy holds the true balances, while the
 * bar may lag behind them until the flights are over.
 */
import { facade } from '#engine/framework/Facade';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { StoreEnergyRewardWindowNotifications } from '#game/constants/store/StoreEnergyRewardWindowNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { Steps } from '#game/model/actions/steps';
import {
  call,
  delay,
  request,
  runScenario,
  send,
  sendEvaluated,
  sendIf,
  skippableRequest,
} from '#game/model/actions/steps';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { LoadPersonalOfferAssetModelAction } from '#game/model/store/LoadPersonalOfferAssetModelAction';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { GamePassProductConfigVO } from '#game/model/store/vo/GamePassProductConfigVO';
import type { PurchaseValidationResponseVO } from '#game/model/store/vo/PurchaseValidationResponseVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { StoreMediator } from '#game/view/mediators/store/StoreMediator';

const { GOLDEN_PASS_ACTIVATED, PRODUCT_VALIDATED } = MonitoringFunnelEvent.PurchaseFlow;
const LOBBY_LOAD = ScenarioNames.LOAD_LOBBY_SCENE_SCENARIO;

/** In milliseconds, with the last icon. */
const FLIGHT_TIME = 1500;

/**
 * Handed on as a function, so the store is looked up when it is needed; it may have been closed
 * since the order.
 */
const findStore = () => facade.retrieveMediator(StoreMediator);

/** Finishes the order and shows what it brought. The order may be an earlier run's, so the lobby need not stand. */
export class HandlePurchaseValidationResponseCommand extends SimpleCommand<PurchaseValidationResponseVO> {
  private readonly store = this.facade.retrieveProxy(StoreProxy);
  private readonly score = this.facade.retrieveProxy(ScoreProxy);
  /** Without one, the next login fetches what the order has brought. */
  private readonly hasSession = this.facade.retrieveProxy(UserProxy).getSessionId() !== undefined;
  /**
   * Read when the command is created, so the whole scenario is built on one answer even if the
   * lobby finishes loading meanwhile.
   */
  private readonly isLobbyLoading = this.facade.retrieveProxy(ModelActionsProxy).hasAction(LOBBY_LOAD);

  execute({ body: { productId, needToConsume } }: Notification<PurchaseValidationResponseVO>): void {
    const product = this.store.getProduct(productId);
    // Passes are told from other products by their passType. A product that the catalogue does not
    // know is treated as goods, since the balances can be fetched by any id.
    const pass = product && 'passType' in product ? product : undefined;
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      pass ? GOLDEN_PASS_ACTIVATED : PRODUCT_VALIDATED,
    );
    // The order matters: the lobby's loading and the waiting popups go on after the fetch, so they
    // meet the new balances, and the flights start once END_PURCHASE has gone out.
    runScenario({
      name: ScenarioNames.PURCHASE_VALIDATION_SCENARIO,
      steps: [
        needToConsume && call(() => this.facade.retrieveProxy(PaymentsProxy).finishTransaction(productId)),
        pass ? this.unlock(pass) : this.hasSession && this.fetchGoods(productId),
        this.isLobbyLoading && send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, LOBBY_LOAD),
        send(PurchaseNotifications.END_PURCHASE),
        !pass && this.hasSession && call(() => this.showGoods(productId)),
      ],
    });
  }

  private unlock({ passType }: GamePassProductConfigVO): Steps {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    // A pass of another type than the present one unlocks nothing here; the remaining steps of the
    // order still run.
    if (passType !== goldenBoot.getGamePassType()) return [];
    // A standing lobby is told to unlock the pass; otherwise the flag alone is set, for there is
    // no lobby to show it.
    if (!this.isLobbyLoading && this.facade.hasMediator(MediatorNames.LOBBY_SCENE))
      return [send(GoldenBootNotifications.UNLOCK_GOLDEN_PASS)];
    // The season may have been fetched before the pass was paid.
    return [
      call(() => {
        goldenBoot.passActive = true;
      }),
    ];
  }

  /**
   * Steps that renew whatever the order may have changed. While the lobby is loading, the
   * catalogue, the offer's asset and the store's views are left out.
   */
  private fetchGoods(productId: string): Steps {
    // Found for internal products alone. Their reward gets a window of its own, so the bar is not
    // set back for them.
    const energyPack = this.store.getInternalProduct(productId);
    // Asked when the step is reached, not now, as the player may close the store during the
    // requests.
    const isStoreThere = () => this.facade.hasMediator(MediatorNames.STORE);
    // Must be taken while the steps are being built, before GET_SCORE runs. With 100 gold before
    // and 150 after, the bar is set back to 100, and showGoods later finds the 50 that are to fly.
    const earlier = this.createCounters();
    return [
      request(RequestType.GET_SCORE),
      // The fetched balances stand on the bar at once, but what was paid for is still to be seen coming in.
      !energyPack && send(ScoreNotifications.UPDATE_SCORE_MEDIATOR, earlier),
      !this.isLobbyLoading && [
        skippableRequest(RequestType.GET_STORE_CONFIG),
        new LoadPersonalOfferAssetModelAction(true),
        send(StoreNotifications.UPDATE),
        send(StaminaNotifications.UPDATE_VIEW),
        energyPack && sendIf(isStoreThere, StoreEnergyRewardWindowNotifications.START_SCENARIO, energyPack),
      ],
      send(TeamCreationNotifications.UPDATE_PRICE),
      send(TeamNotifications.UPDATE_PRICE),
    ];
  }

  /** What the bar lacks flies to it from the product. Where nothing can fly, the bar just counts to its balance. */
  private showGoods(productId: string): void {
    const bar = this.facade.retrieveMediator(ScoreMediator);
    const canFly = this.facade.hasMediator(MediatorNames.FLYING_ICON_MANAGER);
    // The counters are made anew from the score proxy, so they hold the fetched balances and not
    // the earlier ones.
    for (const { type, fullValue } of this.createCounters().counters) {
      // A missing bar is taken to show the full balance already, which gives 0 and no flight. The
      // difference may also be negative, when gold was spent; then the counter is just updated.
      const value = fullValue - (bar?.getValue(type) ?? fullValue);
      if (canFly && value > 0) {
        // The flights of two purchases may cross, so the bar is settled at the end.
        const settle = sendEvaluated(ScoreNotifications.UPDATE_SCORE_MEDIATOR, () => this.createCounters());
        // Gold and energy each get a scenario of their own: fly, wait out the flight, settle. The
        // settling step makes its counters when it runs, so it includes what a later purchase has
        // added.
        runScenario({
          steps: [flyReward({ type, value }, undefined, findStore, productId), delay(FLIGHT_TIME), settle],
        });
      } else this.sendNotification(ScoreNotifications.UPDATE_COUNTER, { type, value: fullValue });
    }
  }

  /** Of what is sold for money. */
  private createCounters(): ScoreViewVO {
    return new ScoreViewVO([this.score.createGoldCounter(), this.score.createEnergyCounter()]);
  }
}
