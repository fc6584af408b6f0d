/*
 * Turns the JSON of one contest into a ContestVO with its segments, and each segment into
 * participants, goals and goal points for the left and the right side. Members that keep their
 * name and form are copied onto a fresh object, while renamed, converted or nested ones are set
 * one by one. ContestsResponseParser runs each entry of its list through parseResponse.
 */
import type { ContestMatchGoalPointsVO } from '#game/model/contest/vo/ContestMatchGoalPointsVO';
import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';
import { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import { ContestVO } from '#game/model/contest/vo/ContestVO';
import type {
  ContestJson,
  GoalJson,
  GoalPointsJson,
  ParticipantJson,
  SegmentJson,
} from '#game/model/network/wire/contest';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ContestInfoResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<ContestJson>): ContestVO | null {
    // The null is part of the contract: ContestsResponseParser passes its list through present
    // before it sorts.
    if (!data) return null;
    const contest = Object.assign(
      new ContestVO(),
      pick(data, 'matchId', 'matchType', 'result', 'matchStart', 'finished', 'hasReward', 'penaltyDistance'),
    );
    contest.teamId = data.team;
    contest.isMyTeamLeft = Boolean(data.isMyTeamLeft);
    contest.liveRewardAvailable = data.startBonusAvailable;
    contest.liveBonus = this.goods.parseBonuses(data.liveBonus);
    contest.segments = this.parseSegments(data.segments);
    // True for each contest, whatever the answer says; the side given by the server stays in
    // isMyTeamLeft.
    contest.isMyTeamLeftForView = true;
    return contest;
  }

  /**
   * Missing points give an empty record and not null, so current and max may be undefined.
   */
  parseGoalPoints(json: Maybe<GoalPointsJson>): ContestMatchGoalPointsVO {
    return json ? pick(json, 'current', 'max') : {};
  }

  private parseSegments(list: Maybe<SegmentJson[]>): ContestSegmentVO[] {
    return listOf(list).map((json) => {
      const segment = Object.assign(new ContestSegmentVO(), pick(json, 'type', 'timeRange', 'closed'));
      segment.participantsL = this.parseParticipants(json.participantsL);
      segment.participantsR = this.parseParticipants(json.participantsR);
      segment.goalsL = this.parseGoals(json.goalsL);
      segment.goalsR = this.parseGoals(json.goalsR);
      segment.goalPointsL = this.parseGoalPoints(json.goalPointsL);
      segment.goalPointsR = this.parseGoalPoints(json.goalPointsR);
      // The call takes no arguments, so whatever it needs from the segment has to be set above it.
      segment.updateTotalGoalPointsLeaders();
      return segment;
    });
  }

  private parseParticipants(list: Maybe<ParticipantJson[]>): ContestParticipantVO[] {
    return listOf(list).flatMap((json) => {
      // An entry without a user id gives an empty list, which flatMap drops: three entries, one of
      // them without an id, make two participants. The loose comparison covers null and undefined
      // but keeps an id of 0.
      if (json.userId == null) return [];
      const participant = new ContestParticipantVO(json.userId);
      participant.multiplierScore = listOf(json.multiplierScore).map((entry) => pick(entry, 'multiplier', 'score'));
      // Object.assign returns its first argument, so the result is the ContestParticipantVO itself
      // and not a plain copy.
      return Object.assign(participant, pick(json, 'emoji', 'goalPoints', 'totalPoints'));
    });
  }

  private parseGoals(list: Maybe<GoalJson[]>): ContestMatchGoalVO[] {
    return listOf(list).map((json) => pick(json, 'id', 'minute', 'striker', 'assist', 'distance', 'timestamp'));
  }
}
