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
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { StoreEnergyRewardWindowNotifications } from '#game/constants/store/StoreEnergyRewardWindowNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { Steps } from '#game/model/actions/steps';
import { call, request, runScenario, send, sendIf, skippableRequest } from '#game/model/actions/steps';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { LoadPersonalOfferAssetModelAction } from '#game/model/store/LoadPersonalOfferAssetModelAction';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { GamePassProductConfigVO } from '#game/model/store/vo/GamePassProductConfigVO';
import type { PurchaseValidationResponseVO } from '#game/model/store/vo/PurchaseValidationResponseVO';

const { GOLDEN_PASS_ACTIVATED, PRODUCT_VALIDATED } = MonitoringFunnelEvent.PurchaseFlow;
const LOBBY_LOAD = ScenarioNames.LOAD_LOBBY_SCENE_SCENARIO;

/** Finishes the order and shows what it brought. The order may be an earlier run's, so the lobby need not stand. */
export class HandlePurchaseValidationResponseCommand extends SimpleCommand<PurchaseValidationResponseVO> {
  private readonly store = this.facade.retrieveProxy(StoreProxy);
  private readonly isLobbyLoading = this.facade.retrieveProxy(ModelActionsProxy).hasAction(LOBBY_LOAD);

  execute({ body: { productId, needToConsume } }: Notification<PurchaseValidationResponseVO>): void {
    const product = this.store.getProduct(productId);
    const pass = product && 'passType' in product ? product : undefined;
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      pass ? GOLDEN_PASS_ACTIVATED : PRODUCT_VALIDATED,
    );
    runScenario({
      name: ScenarioNames.PURCHASE_VALIDATION_SCENARIO,
      steps: [
        needToConsume && call(() => this.facade.retrieveProxy(PaymentsProxy).finishTransaction(productId)),
        pass ? this.unlock(pass) : this.fetchGoods(productId),
        this.isLobbyLoading && send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, LOBBY_LOAD),
        send(PurchaseNotifications.END_PURCHASE),
      ],
    });
  }

  private unlock({ passType }: GamePassProductConfigVO): Steps {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    if (passType !== goldenBoot.getGamePassType()) return [];
    if (!this.isLobbyLoading && this.facade.hasMediator(MediatorNames.LOBBY_SCENE))
      return [send(GoldenBootNotifications.UNLOCK_GOLDEN_PASS)];
    // The season may have been fetched before the pass was paid.
    return [
      call(() => {
        goldenBoot.passActive = true;
      }),
    ];
  }

  private fetchGoods(productId: string): Steps {
    const energyPack = this.store.getInternalProduct(productId);
    const isStoreThere = () => this.facade.hasMediator(MediatorNames.STORE);
    const gold = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLD);
    return [
      request(RequestType.GET_SCORE),
      !energyPack && call(() => this.countGoldFrom(gold)),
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

  /** The fetched balance stands on the bar at once. What was paid for is to be seen and heard coming in. */
  private countGoldFrom(earlier: number): void {
    const gold = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLD);
    for (const value of [earlier, gold])
      this.sendNotification(ScoreNotifications.UPDATE_COUNTER, { type: GoodsType.GOLD, value });
  }
}
