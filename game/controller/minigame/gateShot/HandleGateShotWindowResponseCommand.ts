/*
 * Takes in the result of a gate shot, be it a real answer or one from a tutorial script. book
 * credits the reward and may switch the current opponent; show stores the result for the later
 * steps and passes it to the view. hasNewOpponent carries the decision from book to show, so book
 * has to run first.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { isSameId } from '#game/utils/isSameId';
import { creditClaim } from '../../score/creditClaim';
import { MinigameAnswerCommand } from '../MinigameAnswerCommand';
import { isTimeOver } from '../minigameSteps';

type Answer = Partial<GateShotResultVO>;

export class HandleGateShotWindowResponseCommand extends MinigameAnswerCommand<Answer> {
  private hasNewOpponent = false;

  protected override book({ reward, levelUpInfo, nextOpponent }: Answer, isLate: boolean): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // The next segment has brought an opponent of its own.
    const isOutdated = isLate && !isTimeOver();
    // A switch needs an opponent in the answer, one that differs from the current one, and an
    // answer that is not outdated. A late answer still counts once time is over, since isOutdated
    // is then false.
    this.hasNewOpponent = !!nextOpponent && !isOutdated && !isSameId(nextOpponent, contests.currentOpponentUserId);
    if (this.hasNewOpponent) contests.currentOpponentUserId = nextOpponent;
    creditClaim(reward ?? [], { levelUp: levelUpInfo });
  }

  protected override show({ success = false, reward, opponentShields = [] }: Answer): void {
    const rewards = reward ?? [];
    // The reward icons and the closing goal points read the result from this shared state.
    Object.assign(this.facade.retrieveProxy(GameActionProxy).minigame, { success, reward: rewards });
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    this.sendNotification(GateShotNotifications.SET_RESULT, {
      success,
      rewards,
      shields: opponentShields,
      continueButtonAvailable: !this.facade.retrieveProxy(TutorialProxy).getDelayedAnnotations()?.waitClick,
    });
    if (this.hasNewOpponent) this.sendNotification(LobbySceneNotifications.Game.UPDATE_ENEMY_TEAM);
  }
}
