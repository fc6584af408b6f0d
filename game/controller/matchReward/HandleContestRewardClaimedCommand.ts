/*
 * Books the goods of a claimed contest reward, marks the contest as done and hands the answer on
 * to the reward scenario. The claiming id in ContestProxy ties the steps together: it stays set
 * here when the contest is found, because StartMatchRewardScenarioCommand looks the contest up by
 * it once more.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import { creditClaim } from '../score/creditClaim';

const { MatchScreen, GoldenBoot } = LobbySceneNotifications;

/** Credits the goods at once; the counters follow when the reward screen's icons land. */
export class HandleContestRewardClaimedCommand extends SimpleCommand<ContestRewardVO> {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);

  execute({ body: answer }: Notification<ContestRewardVO>): void {
    // Runs before the contest is looked up, so the goods are credited even when the contest is no
    // longer there.
    creditClaim([...answer.matchReward, ...answer.goalReward, ...answer.assistReward], answer);
    const contest = this.contests.getContest(this.contests.contestRewardClaimingId);
    if (contest) {
      // Both flags change before the notifications below go out, so a handler that reads this
      // contest finds it already claimed.
      contest.hasReward = false;
      contest.hidden = true;
    }
    if (contest) this.sendNotification(MatchScreen.REMOVE_CONTEST_FROM_LIST, contest.matchId);
    this.sendNotification(GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
    if (contest) this.sendNotification(MatchScreen.START_REWARD_SCENARIO, answer);
    else this.endWithoutScreen();
  }

  /** The contests were replaced while the claim was out, so there is no match to show. */
  private endWithoutScreen(): void {
    // The scenario, which otherwise clears the id and asks for the level check as its last steps,
    // does not run on this path.
    this.contests.contestRewardClaimingId = undefined;
    this.sendNotification(MatchScreen.UPDATE);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
    this.sendNotification(LevelNotifications.CHECK_LEVEL_UP);
  }
}
