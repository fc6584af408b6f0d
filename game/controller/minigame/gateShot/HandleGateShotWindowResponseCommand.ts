import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { isSameId } from '#game/utils/isSameId';
import { applyMinigameReward, settleCounters } from '../minigameSteps';

export class HandleGateShotWindowResponseCommand extends SimpleCommand<Partial<GateShotResultVO>> {
  execute({ body: result }: Notification<Partial<GateShotResultVO>>): void {
    const { success = false, reward, opponentShields = [], nextOpponent } = result;
    const contests = this.facade.retrieveProxy(ContestProxy);
    const hasNewOpponent = !!nextOpponent && !isSameId(nextOpponent, contests.currentOpponentUserId);
    if (hasNewOpponent) contests.currentOpponentUserId = nextOpponent;
    this.facade.retrieveProxy(GameActionProxy).actionSuccess = success;
    applyMinigameReward(reward, result);
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    // Time may have run out since the tap.
    if (!this.facade.hasMediator(MediatorNames.GATE_SHOT_WINDOW)) settleCounters();
    this.sendNotification(GateShotNotifications.SET_RESULT, {
      success,
      rewards: reward ?? [],
      shields: opponentShields,
      continueButtonAvailable: !this.facade.retrieveProxy(TutorialProxy).getDelayedAnnotations()?.waitClick,
    });
    if (hasNewOpponent) this.sendNotification(LobbySceneNotifications.Game.UPDATE_ENEMY_TEAM);
  }
}
