/*
 * Plays the reward page of an ended penalty room from the answer that
 * HandlePenaltyCollectRewardsResponseCommand passes on. The reward has gone through creditClaim()
 * by then, so the steps here only present it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { refreshContests } from '#game/model/contest/refreshContests';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import { flyRewards, showUntilCollected } from '../matchReward/rewardSteps';

/**
 * HandleLobbyPenaltyRewardScreenCollectClickedCommand continues the scenario by this same name, so
 * the two have to stay in step.
 */
const SCENARIO_NAME = ScenarioNames.PENALTY_COLLECT_REWARD_SCENARIO;

const { MatchScreen, PenaltyRewardScreen } = LobbySceneNotifications;

/** Shows what the ended room has paid, flies it to the counters on a tap, and returns to the match list. */
export class StartPenaltyRewardScenarioCommand extends SimpleCommand<PenaltyCollectRewardResponseVO> {
  /**
   * A myPlace of null or undefined gives qualified as false, while a place of 0 would still count.
   */
  execute({ body: { myPlace, reward: rewards } }: Notification<PenaltyCollectRewardResponseVO>): void {
    // Only prepared here; the flights are handed to showUntilCollected() and wait for the tap.
    const flights = flyRewards(rewards, SCENARIO_NAME, RewardListId.PENALTY_ROOM);
    // COLLECT_CLICKED is let through the block, because that tap is what carries the scenario on.
    // The block is lifted before the level-up check, which may need input of its own.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME, false, [PenaltyRewardScreen.COLLECT_CLICKED]),
        send(PenaltyRewardScreen.SET_DATA, { myPlace, rewards, qualified: myPlace != null }),
        showUntilCollected(SCENARIO_NAME, MatchScreenType.PENALTY_REWARDS, flights),
        unblockInputs(SCENARIO_NAME),
        send(LevelNotifications.CHECK_LEVEL_UP),
        // They bring the next room.
        refreshContests(),
        send(MatchScreen.UPDATE),
      ],
    });
  }
}
