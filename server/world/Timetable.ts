import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { createSegment, endOf, isQuickMatch, participantIds, resultFor, startOf } from './matches';
import type { Audience } from './Pushes';
import { PENALTY_DISTANCE } from './rules';
import { type Competition, isPerson, type Match, type Team } from './State';
import type { World } from './World';

const { ContestEvent } = SocketCustomEvent;

/** Fixes matches, closes their segments and blows the final whistle. */
export class Timetable {
  constructor(private readonly world: World) {}

  all(): Match[] {
    return [...this.world.state.matches.values()];
  }

  running(): Match[] {
    return this.all().filter(({ finished }) => !finished);
  }

  /** Earliest first. */
  matchesOf(teamId: string): Match[] {
    return this.all()
      .filter(({ teamIds }) => teamIds.L === teamId || teamIds.R === teamId)
      .sort((a, b) => startOf(a) - startOf(b));
  }

  fixturesOf(teamId: string): Match[] {
    return this.matchesOf(teamId).filter(({ finished }) => !finished);
  }

  /** Sees to it that a team has a match to play now or in a moment, and knows the one after it. */
  plan(team: Team): void {
    const { now, timing } = this.world;
    const next = this.fixturesOf(team.id).at(0);
    if (!next || startOf(next) > now + timing.longestWait) this.fix(team, MatchType.LEAGUE, now + timing.kickOff);

    const [current, following] = this.fixturesOf(team.id);
    if (following) return;
    const slot = 2 * timing.half + timing.halfTime + timing.extraTime + 2 * timing.breather;
    const competition = current.type === MatchType.LEAGUE ? MatchType.NATIONAL_CHAMPIONSHIP : MatchType.LEAGUE;
    this.fix(team, competition, startOf(current) + slot);
  }

  step(): void {
    const { now, timing, state } = this.world;
    for (const match of this.all()) {
      const due = match.segments.findIndex(({ closed, timeRange }) => !closed && timeRange[1] <= now);
      if (due >= 0) this.close(match, due);
      const isStale = match.finished && now - endOf(match) > timing.matchMemory;
      if (isStale && this.world.players.byIds(match.rewardsDue).length === 0) state.matches.delete(match.id);
    }
  }

  /** Who follows the play of a match. */
  audience(match: Match): Audience {
    return isQuickMatch(match) ? 'quickMatchRoom' : this.world.teams.audience(Object.values(match.teamIds));
  }

  private fix(team: Team, competition: Competition, start: number): void {
    const { leagues, random, timing, state, pushes } = this.world;
    const rivals = leagues.rivals(team, competition);
    const idle = rivals.filter((rival) => this.fixturesOf(rival.id).length === 0);
    const [home, away] = random.sample([team, random.pick(idle.length > 0 ? idle : rivals)], 2);
    const match: Match = {
      id: this.world.createId('m'),
      type: competition,
      teamIds: { L: home.id, R: away.id },
      segments: [start, start + timing.half + timing.halfTime].map((time) =>
        createSegment(ContestSegmentType.NORMAL, time, timing.half),
      ),
      finished: false,
      rewardsDue: [],
    };
    state.matches.set(match.id, match);
    pushes.push(this.audience(match), ContestEvent.SERVER_CONTEST_CREATED, { contestId: match.id });
  }

  private close(match: Match, segmentId: number): void {
    const segment = match.segments[segmentId];
    segment.closed = true;
    const isLast = segmentId === match.segments.length - 1;
    const mayGoOn = segment.type === ContestSegmentType.NORMAL && !isQuickMatch(match);
    const needsExtraTime = isLast && mayGoOn && resultFor(match, 'L') === ContestResultType.DRAW;
    // The last segment ends with the match alone: the client would show a banner for each of the two events.
    if (isLast && !needsExtraTime) {
      this.finish(match, segmentId);
      return;
    }
    this.world.pushes.push(this.audience(match), ContestEvent.SERVER_CONTEST_SEGMENT_CLOSED, {
      contestId: match.id,
      segments: [{ segmentId }],
      extraTime: needsExtraTime ? this.addExtraTime(match) : undefined,
    });
  }

  private addExtraTime(match: Match) {
    const { timing } = this.world;
    const segment = createSegment(ContestSegmentType.PENALTY, endOf(match) + timing.breather, timing.extraTime);
    match.segments.push(segment);
    const { type, timeRange, L } = segment;
    return { type, timeRange, goalPoints: L.goalPoints, penaltyDistance: PENALTY_DISTANCE };
  }

  private finish(match: Match, segmentId: number): void {
    const { players, teams, leagues, accounts, pushes } = this.world;
    match.finished = true;
    match.rewardsDue = players
      .byIds(participantIds(match))
      .filter(isPerson)
      .map(({ id }) => id);
    if (match.type !== MatchType.QUICK_MATCH) {
      leagues.record(match.type, teams.get(match.teamIds.L), teams.get(match.teamIds.R), resultFor(match, 'L'));
    }
    // A quick match stands on everybody's list, so everybody must hear that it is over.
    for (const { id, teamId } of accounts.all()) {
      if (!isQuickMatch(match) && teamId !== match.teamIds.L && teamId !== match.teamIds.R) continue;
      pushes.push({ players: [id] }, ContestEvent.SERVER_CONTEST_FINISHED, {
        contestId: match.id,
        hasReward: match.rewardsDue.includes(id),
        segments: [{ segmentId }],
      });
    }
  }
}
