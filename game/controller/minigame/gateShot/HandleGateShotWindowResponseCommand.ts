import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { isSameId } from '#game/utils/isSameId';
import { MinigameAnswerCommand } from '../MinigameAnswerCommand';
import { bookReward } from '../minigameSteps';

type Answer = Partial<GateShotResultVO>;

export class HandleGateShotWindowResponseCommand extends MinigameAnswerCommand<Answer> {
  protected override book({ reward, levelUpInfo }: Answer): void {
    bookReward(reward, levelUpInfo);
  }

  protected override show({ success = false, reward, opponentShields = [], nextOpponent }: Answer): void {
    const rewards = reward ?? [];
    Object.assign(this.facade.retrieveProxy(GameActionProxy).minigame, { success, reward: rewards });
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    this.sendNotification(GateShotNotifications.SET_RESULT, {
      success,
      rewards,
      shields: opponentShields,
      continueButtonAvailable: !this.facade.retrieveProxy(TutorialProxy).getDelayedAnnotations()?.waitClick,
    });
    this.faceOpponent(nextOpponent);
  }

  /** Only for an answer in time: by a late one, the next segment has brought an opponent of its own. */
  private faceOpponent(userId: string | undefined): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    if (!userId || isSameId(userId, contests.currentOpponentUserId)) return;
    contests.currentOpponentUserId = userId;
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_ENEMY_TEAM);
  }
}
