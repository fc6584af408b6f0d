/*
 * Settles a flying icon that has landed. Goods go to the counters, goal points go to the lobby's
 * game if their payload asks for it, and a scenario named in the event is continued whatever the
 * payload was. Experience, gold, shields and stamina are first compared with the balance in the
 * model, so that a counter refreshed during the flight is not raised a second time.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { FlyingIconEventVO } from '#game/model/flyingIcon/vo/FlyingIconEventVO';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';

const { ADD_VALUE_BY_ICON } = PassMinigameNotifications;

/** The first copy of a request has landed: its reward, which the model has long had, now shows on the counter. */
export class HandleFlyingIconMovementCompletedCommand extends SimpleCommand<FlyingIconEventVO> {
  execute({ body: { type, payload, scenario } }: Notification<FlyingIconEventVO>): void {
    if (payload.kind === 'goods') this.showGoods(type, payload);
    else if (payload.kind === 'goalPoints' && payload.handleIconMovementCompleted) {
      this.sendNotification(LobbySceneNotifications.Game.HANDLE_GOAL_ICON_MOVEMENT_COMPLETED, payload);
    }
    // This comes last, so the scenario goes on after the counters have been told of the reward.
    if (scenario) this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenario);
  }

  /**
   * A type without a case here changes no counter, even if its payload holds goods.
   */
  private showGoods(type: FlyingIconType, goods: GoodsIncrementVO): void {
    switch (type) {
      case FlyingIconType.XP:
      case FlyingIconType.LEVEL_UP:
      case FlyingIconType.GOLD:
        this.countWithinBalance(goods);
        this.sendNotification(ADD_VALUE_BY_ICON, goods);
        break;
      case FlyingIconType.SHIELD:
        this.countWithinBalance(goods);
        break;
      case FlyingIconType.STAMINA:
        this.sendNotification(ADD_VALUE_BY_ICON, goods);
        // The stake of a running turn is already gone from the counter but not from the balance,
        // so it is taken off before comparing. With a balance of 50, a stake of 5 and 40 shown, an
        // increment of 5 still fits within 45, but one of 6 does not.
        this.countWithinBalance(goods, this.facade.retrieveProxy(StaminaProxy).temporaryDecrement);
        this.sendNotification(StaminaNotifications.UPDATE_VIEW);
        break;
      case FlyingIconType.DISTANCE:
        // The held-back score has to be cleared before the distance is updated, or the update
        // would still find it. Distance has no check against a balance.
        this.facade.retrieveProxy(ContestProxy).myPlayerTemporaryScoreDecrement = 0;
        this.sendNotification(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE);
        this.sendNotification(ADD_VALUE_BY_ICON, goods);
        break;
    }
  }

  /** A bar that was refreshed while the icons flew holds their reward already. */
  private countWithinBalance(goods: GoodsIncrementVO, reserved = 0): void {
    const shown = this.facade.retrieveMediator(ScoreMediator)?.getValue(goods.type) ?? 0;
    const balance = this.balanceOf(goods.type) - reserved;
    // With 100 shown, a balance of 130 and an increment of 30, the sum is just 130 and the goods
    // are added. Had the bar been refreshed to 130 meanwhile, the sum would be 160 and nothing is
    // sent. An increment is added whole or not at all.
    if (shown + goods.increment <= balance) this.sendNotification(ScoreNotifications.ADD_GOODS_VIA_ICON, goods);
  }

  /** The bar counts experience from the level's start on, and until a level-up's window from that of the level before. */
  private balanceOf(type: GoodsType): number {
    // Shields are kept by the PlayerProxy, not among the balances of the ScoreProxy.
    if (type === GoodsType.SHIELD) return this.facade.retrieveProxy(PlayerProxy).shields;
    const score = this.facade.retrieveProxy(ScoreProxy);
    // Both sides of the comparison must count from the same start, so the total experience is used
    // only while a level-up is pending.
    const isWithinLevel = type === GoodsType.EXPERIENCE && !this.facade.retrieveProxy(LevelProxy).levelUpOccurred;
    return isWithinLevel ? score.createXpCounter().fullValue : score.getGoodsBalance(type);
  }
}
