import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import type { UpperUITeamScoreVO } from '#game/model/matchUI/vo/UpperUITeamScoreVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

/** One side of the screen in the segment that is being played. */
export interface ScoreboardSide {
  segment: ContestSegmentVO;
  isLeft: boolean;
  isMyTeam: boolean;
  teamId: string;
  team: TeamVO | undefined;
  /** With the goals of the whole match, but the goal points of this segment. */
  score: UpperUITeamScoreVO;
}

/** None outside a match. */
export function scoreboardSide(isLeft: boolean): ScoreboardSide | undefined {
  const contests = facade.retrieveProxy(ContestProxy);
  const contest = contests.getCurrentContest();
  const segment = contests.getCurrentContestSegment();
  if (!contest || !segment) return undefined;
  const isMyTeam = isLeft === contest.isMyTeamLeftForView;
  const teamId = (isMyTeam ? contest.myTeamId : contest.teamId) ?? '';
  return {
    segment,
    isLeft,
    isMyTeam,
    teamId,
    team: facade.retrieveProxy(TeamProxy).getTeam(teamId),
    score: { ...segment.createTeamScore(isLeft), goals: contest.getTeamGoals(isLeft).length },
  };
}
