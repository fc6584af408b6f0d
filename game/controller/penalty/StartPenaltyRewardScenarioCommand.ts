import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, delay, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import { flyRewards } from './penaltySteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_COLLECT_REWARD_SCENARIO;
const REST_AFTER_LANDING = 1000;

const { MatchScreen, PenaltyRewardScreen, SET_LOWER_UI_ACTIVE } = LobbySceneNotifications;

/** Shows what the ended room has paid, flies it to the counters on a tap, and returns to the match list. */
export class StartPenaltyRewardScenarioCommand extends SimpleCommand<PenaltyCollectRewardResponseVO> {
  execute({ body: { myPlace, reward: rewards } }: Notification<PenaltyCollectRewardResponseVO>): void {
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME, false, [PenaltyRewardScreen.COLLECT_CLICKED]),
        send(PenaltyRewardScreen.SET_DATA, { myPlace, rewards, qualified: myPlace != null }),
        send(SET_LOWER_UI_ACTIVE, false),
        pause(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.PENALTY_REWARDS),
        blockInputs(SCENARIO_NAME),
        flyRewards(rewards, SCENARIO_NAME, RewardListId.PENALTY_ROOM),
        delay(REST_AFTER_LANDING),
        send(SET_LOWER_UI_ACTIVE, true),
        send(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST),
        unblockInputs(SCENARIO_NAME),
        send(LevelNotifications.CHECK_LEVEL_UP),
      ],
    });
  }
}
