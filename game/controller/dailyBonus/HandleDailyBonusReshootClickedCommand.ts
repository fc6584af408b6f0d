/*
 * Handles the wish for another shot in the daily bonus game. The proxy tells the price and whether
 * the player can pay it. If so, the gold is taken off, the targets are mixed and unlocked; if not,
 * the game is hidden and the gold tab of the shop opens, with a notification set to bring the
 * player back.
 */
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreTabType } from '#game/constants/store/StoreTabType';
import { blockInputs, runScenario, send, waitForEach } from '#game/model/actions/steps';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { UserInputCommand } from '../core/UserInputCommand';

const SCENARIO = ScenarioNames.DAILY_BONUS_RESHOOT_SCENARIO;

export class HandleDailyBonusReshootClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const { cost, available } = this.facade.retrieveProxy(DailyBonusProxy).createReshootPrice();
    // A cost of null means that no further shot is on offer. A cost of 0 passes this test and
    // counts as a price.
    if (cost === null) return;
    if (available) this.shootAgain(cost);
    else this.openGoldShop();
  }

  /** The server charges the price with the shot; the counter shows it at once. */
  private shootAgain(cost: number): void {
    // The price is added as a negative amount: a cost of 5 changes the gold by -5.
    // UPDATE_VIEW_SCORE must follow, so that the counter picks up the new amount.
    this.facade.retrieveProxy(ScoreProxy).addGoods(GoodsType.GOLD, -cost);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
    // The window leaves while the targets are mixed, as one group. Unlocking stands after that
    // group, since a shot at moving targets should not be possible; it lifts the lock set by the
    // previous shot.
    runScenario({
      name: SCENARIO,
      steps: [
        blockInputs(SCENARIO),
        waitForEach([
          send(DailyBonusNotifications.PLAY_UI_DISAPPEAR_ANIMATION),
          send(DailyBonusNotifications.PLAY_TARGETS_MIX_ANIMATION, { scenario: SCENARIO, playBall: true }),
        ]),
        send(DailyBonusNotifications.SET_TARGETS_LOCKED, false),
      ],
    });
  }

  /** The game waits, hidden, until the player leaves the shop. */
  private openGoldShop(): void {
    const { SET_ACTIVE_OVERLAY_SCREEN, SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION } = LobbySceneNotifications;
    this.sendNotification(DailyBonusNotifications.UPDATE_UI_STATE, false);
    this.sendNotification(SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(OverlayScreenType.SHOP));
    this.sendNotification(StoreNotifications.SET_ACTIVE_TAB, StoreTabType.GOLD);
    // Set after the shop has been opened, so that the change of overlay caused by the opening
    // itself doesn't trigger the return.
    this.sendNotification(SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION, DailyBonusNotifications.RETURN_FROM_STORE);
  }
}
