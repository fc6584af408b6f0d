import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import {
  blockInputs,
  call,
  delay,
  pause,
  runScenario,
  type Steps,
  send,
  unblockInputs,
  waitForEach,
} from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { LobbyMatchRewardVO } from '#game/model/lobby/vo/LobbyMatchRewardVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/matchScreen/LobbyMatchScreenMediator';

const SCENARIO_NAME = ScenarioNames.MATCH_REWARD_SCENARIO;
const REST_AFTER_LANDING = 1000;

const { MatchScreen, SET_LOWER_UI_ACTIVE } = LobbySceneNotifications;

/** Shows what the claimed match has paid, flies it to the counters on a tap, and returns to the match list. */
export class StartMatchRewardScenarioCommand extends SimpleCommand<ContestRewardVO> {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);

  execute({ body: answer }: Notification<ContestRewardVO>): void {
    const contest = this.contests.getContest(this.contests.contestRewardClaimingId);
    if (!contest) return;
    const isQuickMatch = contest.matchType === MatchType.QUICK_MATCH;
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME, false, [MatchScreen.REWARD_COLLECT_CLICKED]),
        send(MatchScreen.SET_REWARD, this.createView(contest, answer)),
        send(SET_LOWER_UI_ACTIVE, false),
        pause(
          MatchScreen.SET_ACTIVE_SCREEN,
          isQuickMatch ? MatchScreenType.QUICK_MATCH_REWARDS : MatchScreenType.REWARDS,
        ),
        blockInputs(SCENARIO_NAME),
        waitForEach(
          isQuickMatch
            ? this.fly(answer.matchReward, RewardListId.QUICK_MATCH)
            : [
                this.fly(answer.matchReward, RewardListId.MATCH),
                this.fly(answer.goalReward, RewardListId.GOAL_BONUS),
                this.fly(answer.assistReward, RewardListId.ASSIST_BONUS),
              ],
        ),
        delay(REST_AFTER_LANDING),
        send(SET_LOWER_UI_ACTIVE, true),
        send(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST),
        call(() => {
          this.contests.contestRewardClaimingId = undefined;
        }),
        unblockInputs(SCENARIO_NAME),
        send(LevelNotifications.CHECK_LEVEL_UP),
      ],
    });
  }

  private fly(rewards: readonly GoodsRewardVO[], list: RewardListId): Steps {
    const matchScreen = () => this.facade.retrieveMediator(LobbyMatchScreenMediator);
    return rewards.map((reward) => flyReward(reward, SCENARIO_NAME, matchScreen, list));
  }

  private createView(contest: ContestVO, answer: ContestRewardVO): LobbyMatchRewardVO {
    const { matchReward, goalReward, assistReward, myPlace } = answer;
    const { result } = contest;
    const quickMatch = this.facade.retrieveProxy(QuickMatchProxy);
    return {
      match: this.contests.createContestView(contest),
      result,
      isMyTeamLeft: Boolean(contest.isMyTeamLeftForView),
      myGoals: this.listGoals(contest, true),
      opponentGoals: this.listGoals(contest, false),
      matchReward,
      goalReward,
      assistReward,
      myPlace,
      multiplier: result === undefined ? undefined : quickMatch.getRewardMultiplier(result),
    };
  }

  private listGoals(contest: ContestVO, isMyTeam: boolean): GoalInfoVO[] {
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(isMyTeam ? contest.myTeamId : contest.teamId);
    return contest
      .getTeamGoals(isMyTeam === Boolean(contest.isMyTeamLeftForView))
      .map((goal) =>
        this.contests.createGoalInfo(goal, isMyTeam, team?.getPlayer(goal.striker), team?.getPlayer(goal.assist)),
      );
  }
}
