/*
 * Lets the duel's reward icons fly, with the reward that the answer left in the minigame state and
 * the duel's UI mediator as the reward list. If that mediator is gone, no icons are shown.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { DuelMinigameUIMediator } from '#game/view/mediators/minigame/duel/DuelMinigameUIMediator';

export class ShowDuelMinigameRewardFlyingIconsCommand extends SimpleCommand {
  execute(): void {
    const rewardList = this.facade.retrieveMediator(DuelMinigameUIMediator);
    const { reward } = this.facade.retrieveProxy(GameActionProxy).minigame;
    if (rewardList) this.facade.retrieveProxy(GameProxy).showMinigameRewardIcons(reward, rewardList);
  }
}
