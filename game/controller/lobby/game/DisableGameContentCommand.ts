import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { AudioUtils } from '#game/utils/AudioUtils';

/** The body says whether the player leaves the match. Between two segments the pitch and the crowd stay. */
export class DisableGameContentCommand extends SimpleCommand<boolean> {
  execute({ body: leavesMatch }: Notification<boolean>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    contests.currentSegmentId = undefined;
    this.abandonTurn();
    this.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
    contests.myPlayerTemporaryScoreDecrement = 0;
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
    this.sendNotification(UpperUINotifications.RESET);
    if (!leavesMatch) return;

    contests.currentMatchId = undefined;
    this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.TIME_OVER_SCENARIO);
    AudioUtils.resetTweenables();
    this.sendNotification(LobbySceneNotifications.OPEN_MATCH_SCREEN);
    this.sendNotification(LobbySceneNotifications.Game.STOP_AUDIO_LOOP);
    this.sendNotification(LobbySceneNotifications.Game.CLEAR);
    // It counts the goals of the match.
    this.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
    this.facade.retrieveProxy(GameProxy).claimPendingReward();
  }

  /** The answer that has not come in time will be booked, and played in no other segment. */
  private abandonTurn(): void {
    const scenarios = this.facade.retrieveProxy(ModelActionsProxy);
    if (!scenarios.hasAction(ScenarioNames.GO_SCENARIO)) return;
    scenarios.removeAction(ScenarioNames.GO_SCENARIO);
    // The stake counts as paid until the balances are fetched after that answer.
    this.facade.retrieveProxy(StaminaProxy).payTemporaryDecrement();
  }
}
