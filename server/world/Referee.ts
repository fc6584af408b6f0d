import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { ExtraTimeJson } from '#game/model/network/wire/socket';
import { createSegment, endOf, isQuickMatch, participantIds, resultFor, sideOf } from './matches';
import { PENALTY_BAR, PENALTY_DISTANCE } from './play/tables';
import { isPerson, type Match, SIDES } from './State';
import type { World } from './World';

const { ContestEvent } = SocketCustomEvent;

/** Closes segments, gives extra time and blows the final whistle. */
export class Referee {
  constructor(private readonly world: World) {}

  closeDue(match: Match): void {
    const { now, news, pushes, timetable } = this.world;
    const due = match.segments.filter(({ closed, timeRange: [, end] }) => !closed && end <= now);
    if (due.length === 0) return;
    const segments = due.map((segment) => ({ segmentId: match.segments.indexOf(segment) }));
    const last = match.segments[match.segments.length - 1];
    const isUndecided = due.includes(last) && match.needsWinner && resultFor(match, 'L') === ContestResultType.DRAW;
    const goesToPenalties = isUndecided && last.type === ContestSegmentType.NORMAL;
    if (isUndecided && !goesToPenalties) this.awardLastKick(match);
    for (const segment of due) segment.closed = true;
    news.returnUnplayedGifts(match);

    // The last segment ends with the match alone: the client would show a banner for each of the two events.
    if (last.closed && !goesToPenalties) {
      this.finish(match, segments);
      return;
    }
    pushes.push(timetable.audience(match), ContestEvent.SERVER_CONTEST_SEGMENT_CLOSED, {
      contestId: match.id,
      segments,
      extraTime: goesToPenalties ? this.addExtraTime(match) : undefined,
    });
  }

  /** Ends every segment up to that one now. Those after it move up. */
  cutShort(match: Match, segmentId: number): void {
    const { now } = this.world;
    const saved = match.segments[segmentId].timeRange[1] - now;
    for (const [index, segment] of match.segments.entries()) {
      const [start, end] = segment.timeRange;
      segment.timeRange =
        index > segmentId ? [start - saved, end - saved] : [Math.min(start, now - 1), Math.min(end, now)];
    }
    this.closeDue(match);
  }

  /** Ends the match now, as it stands. */
  abandon(match: Match): void {
    while (!match.finished) this.cutShort(match, match.segments.length - 1);
  }

  private addExtraTime(match: Match): ExtraTimeJson {
    const { timing, simulatedPlay } = this.world;
    const bar = Math.round(PENALTY_BAR * match.segments[0].L.goalPoints.max);
    const segment = createSegment(
      ContestSegmentType.PENALTY,
      endOf(match) + timing.breather,
      timing.extraTime,
      bar,
      simulatedPlay.drawForm(),
    );
    match.segments.push(segment);
    const { type, timeRange, L } = segment;
    return { type, timeRange, goalPoints: L.goalPoints, penaltyDistance: PENALTY_DISTANCE };
  }

  /** Penalties that end level go to the side with the fuller bar, by one more goal. */
  private awardLastKick(match: Match): void {
    const { random, pitch } = this.world;
    const segmentId = match.segments.length - 1;
    const segment = match.segments[segmentId];
    const [side] = random.shuffle(SIDES).sort((a, b) => segment[b].goalPoints.current - segment[a].goalPoints.current);
    const roster = pitch.roster(match, side);
    // Rather a simulated player: a person's client shows his own goal only at the end of a minigame.
    const player = roster.find((each) => !isPerson(each)) ?? roster.at(0);
    const { current, max } = segment[side].goalPoints;
    if (player) pitch.shoot({ match, segmentId, side, player, stake: player.multiplier }, max - current);
  }

  private finish(match: Match, segments: { segmentId: number }[]): void {
    const { players, calendar, accounts, pushes, matchRewards } = this.world;
    match.finished = true;
    match.rewardsDue = players
      .byIds(participantIds(match))
      .filter(isPerson)
      .map(({ id }) => id);
    matchRewards.sendAfterLeavers(match);
    if (!isQuickMatch(match)) calendar.record(match);
    // A quick match stands on everybody's list, so everybody must hear that it is over.
    for (const person of accounts.all()) {
      if (!isQuickMatch(match) && !sideOf(match, person)) continue;
      pushes.push({ players: [person.id] }, ContestEvent.SERVER_CONTEST_FINISHED, {
        contestId: match.id,
        hasReward: match.rewardsDue.includes(person.id),
        segments,
      });
    }
  }
}
