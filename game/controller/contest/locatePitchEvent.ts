import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { PitchEventJson } from '#game/model/network/wire/socket';
import { UserProxy } from '#game/model/user/UserProxy';

interface PitchEventPlace {
  contest: ContestVO;
  segment: ContestSegmentVO;
  /** The player has this very segment on the screen. */
  isCurrent: boolean;
  isMe: boolean;
  isMyTeam: boolean;
  /** The one who acted is not among the participants yet. */
  isNewcomer: boolean;
}

/** Where an event belongs and what it means to the player; nothing for a contest or segment that is not held. */
export function locatePitchEvent({
  contestId,
  segmentId,
  playerId,
  isLeft,
}: PitchEventJson): PitchEventPlace | undefined {
  const contests = facade.retrieveProxy(ContestProxy);
  const contest = contests.getContest(contestId);
  const segment = contest?.segments[segmentId];
  if (!contest || !segment) return undefined;
  return {
    contest,
    segment,
    isCurrent: contests.isCurrentSegment(contestId, segmentId),
    isMe: facade.retrieveProxy(UserProxy).isMe(playerId),
    isMyTeam: isLeft === contest.isMyTeamLeft,
    isNewcomer: !segment.hasParticipant(isLeft, playerId),
  };
}
