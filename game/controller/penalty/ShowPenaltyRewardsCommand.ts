/*
 * Returns to the penalty room after a game, shows the result there and flies the rewards to the
 * counters. The figures are read from the proxies while the steps are being put together, before
 * the first one runs. A level-up adds an input block around the flight and a pause for the
 * level-up check after it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, delay, pause, runScenario, send, unblockInputs, waitForEach } from '#game/model/actions/steps';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { flyRewards } from '../matchReward/rewardSteps';
import { showRoom } from './penaltySteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_REWARD_SCENARIO;
const REST_BEFORE_FLIGHT = 500;

export class ShowPenaltyRewardsCommand extends SimpleCommand {
  execute(): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    // Read once, so that the two level-up entries below agree even if the flag changes during the
    // flight.
    const { levelUpOccurred } = this.facade.retrieveProxy(LevelProxy);
    const room = penalty.getRoomData();
    // With no rewards stored, the result is still shown, with an empty list.
    const rewards = penalty.getRewards() ?? [];
    // Without a level-up the two conditional entries are false and stand for no step. With one,
    // the block comes off before CHECK_LEVEL_UP, so it does not cover what that check may open.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        // In case something else has turned the match screen's page meanwhile.
        showRoom(),
        send(LobbySceneNotifications.PenaltyRoomScreen.SHOW_REWARDS, {
          rewards,
          gameResult: penalty.getGameResult() ?? false,
          myPlayer: penalty.createMyPlayer(),
          opponent: penalty.createOpponent(),
          rank: penalty.getMyRank(),
          finishTs: room?.finishTs,
          entryPrice: room?.entryPrice,
        }),
        levelUpOccurred && blockInputs(SCENARIO_NAME),
        delay(REST_BEFORE_FLIGHT),
        waitForEach(flyRewards(rewards, SCENARIO_NAME, RewardListId.PENALTY_GAME)),
        levelUpOccurred && [unblockInputs(SCENARIO_NAME), pause(LevelNotifications.CHECK_LEVEL_UP, SCENARIO_NAME)],
      ],
    });
  }
}
