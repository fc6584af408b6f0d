/*
 * Lets the gate shot's reward icons fly, with its window as their mediator and the reward that the
 * response stored in the minigame state. Without a window nothing is shown.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GateShotWindowMediator } from '#game/view/mediators/minigame/gateShot/GateShotWindowMediator';

export class ShowGateShotWindowRewardIconsCommand extends SimpleCommand {
  execute(): void {
    const window = this.facade.retrieveMediator(GateShotWindowMediator);
    if (!window) return;
    const { reward } = this.facade.retrieveProxy(GameActionProxy).minigame;
    // Unlike the duel, this passes the scenario's name along.
    this.facade.retrieveProxy(GameProxy).showMinigameRewardIcons(reward, window, ScenarioNames.GATE_SHOT_SCENARIO);
  }
}
