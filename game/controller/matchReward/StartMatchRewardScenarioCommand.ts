/*
 * Builds and runs the scenario that presents a claimed reward. The contest comes from the claiming
 * id in ContestProxy, so that id must still be set when the command starts. The page and its
 * flights depend on the match type, while the view data has the same shape for both. The id is
 * cleared after the page is finished, and the level check comes last, when inputs have been
 * unblocked.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, call, runScenario, type Steps, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { flyRewards, showUntilCollected } from './rewardSteps';

const SCENARIO_NAME = ScenarioNames.MATCH_REWARD_SCENARIO;

const { MatchScreen } = LobbySceneNotifications;

/** Shows what the claimed match has paid, flies it to the counters on a tap, and returns to the match list. */
export class StartMatchRewardScenarioCommand extends SimpleCommand<ContestRewardVO> {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);

  execute({ body: answer }: Notification<ContestRewardVO>): void {
    const contest = this.contests.getContest(this.contests.contestRewardClaimingId);
    // Without a contest no scenario starts, so inputs are not blocked and the id is left as it is.
    if (!contest) return;
    // The step list is built right here, so createView and showPage read the contest and the
    // answer before the first step runs.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME, false, [MatchScreen.REWARD_COLLECT_CLICKED]),
        send(MatchScreen.SET_REWARD, this.createView(contest, answer)),
        this.showPage(contest, answer),
        call(() => {
          // Wrapped in a call step so that it waits for its turn in the scenario; written directly
          // in the list's construction, it would clear the id before the page had been shown.
          this.contests.contestRewardClaimingId = undefined;
        }),
        unblockInputs(SCENARIO_NAME),
        send(LevelNotifications.CHECK_LEVEL_UP),
      ],
    });
  }

  private showPage({ matchType }: ContestVO, { matchReward, goalReward, assistReward }: ContestRewardVO): Steps {
    // Flights start from matchReward alone on the quick match page; goal and assist rewards still
    // reach the screen's data through createView.
    if (matchType === MatchType.QUICK_MATCH) {
      const flights = flyRewards(matchReward, SCENARIO_NAME, RewardListId.QUICK_MATCH);
      return showUntilCollected(SCENARIO_NAME, MatchScreenType.QUICK_MATCH_REWARDS, flights);
    }
    return showUntilCollected(SCENARIO_NAME, MatchScreenType.REWARDS, [
      flyRewards(matchReward, SCENARIO_NAME, RewardListId.MATCH),
      flyRewards(goalReward, SCENARIO_NAME, RewardListId.GOAL_BONUS),
      flyRewards(assistReward, SCENARIO_NAME, RewardListId.ASSIST_BONUS),
    ]);
  }

  private createView(contest: ContestVO, answer: ContestRewardVO): LobbyMatchRewardVO {
    const { matchReward, goalReward, assistReward, myPlace } = answer;
    const { result } = contest;
    const quickMatch = this.facade.retrieveProxy(QuickMatchProxy);
    // The multiplier is looked up for any result other than undefined, so a falsy result such as 0
    // would still get one.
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
    // getTeamGoals wants a screen side, not an owner. With my team on the right, the flag is
    // false: my goals ask for true === false, the right side, and the opponent's for false ===
    // false, the left. A missing flag counts as right, the same as isMyTeamLeft in createView. An
    // unknown team leaves striker and assist undefined, but the goal is still listed.
    return contest
      .getTeamGoals(isMyTeam === Boolean(contest.isMyTeamLeftForView))
      .map((goal) =>
        this.contests.createGoalInfo(goal, isMyTeam, team?.getPlayer(goal.striker), team?.getPlayer(goal.assist)),
      );
  }
}
