/*
 * Fills the upper panel from both scoreboard sides: team headers, timer, penalty and quick match
 * flags, then the scores unless the body asks for headers alone. These scores are set without
 * animation, unlike those of UpdateAnimatedGoalPointsViewCommand.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { createEmptyTeamView } from '#game/model/team/vo/TeamViewVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { ScoreboardSide } from './scoreboard';
import { scoreboardSide } from './scoreboard';

export class UpdateUpperUICommand extends SimpleCommand<boolean | undefined> {
  execute({ body: headersOnly }: Notification<boolean | undefined>): void {
    const [left, right] = [scoreboardSide(true), scoreboardSide(false)];
    // Outside a match both sides are undefined and the panel is left as it is.
    if (!left || !right) return;
    const { segment } = left;
    // A segment without a time range gives the timer 0 for both start and end.
    const [startTs, endTs] = segment.timeRange ?? [0, 0];
    this.sendNotification(UpperUINotifications.SET_DATA, {
      teamLeft: headerOf(left),
      teamRight: headerOf(right),
      timer: { startTs, endTs, tutorial: this.facade.retrieveProxy(TutorialProxy).isTutorialActive },
      penalty: segment.isPenalty,
      quickMatch: this.facade.retrieveProxy(ContestProxy).getCurrentContest()?.matchType === MatchType.QUICK_MATCH,
    });
    if (headersOnly) return;
    this.sendNotification(UpperUINotifications.SET_SCORE_DATA, {
      left: left.score,
      right: right.score,
      updateAnimated: false,
    });
  }
}

function headerOf({ team, teamId, isMyTeam }: ScoreboardSide): TeamViewVO {
  // A team that is not loaded gets an empty view made from its id. The ownership flag is spread
  // last, so it overrides any in the view.
  return { ...(team?.createView(false) ?? createEmptyTeamView(teamId)), isMyTeam };
}
