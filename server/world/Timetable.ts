import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { Refusal } from '../Refusal';
import { createSegment, endOf, isQuickMatch, participantIds, resultFor, sideOf, startOf } from './matches';
import type { Audience } from './Pushes';
import { participantIn } from './play/Pitch';
import { PENALTY_BAR, PENALTY_DISTANCE, POINTS_PER_GOAL } from './play/tables';
import { type Competition, isPerson, type Match, type Person, SIDES, type Side, type Team } from './State';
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

  /** What a member's list shows: the matches ahead, and those whose reward he has not fetched. */
  listFor(person: Person): Match[] {
    return this.all()
      .filter((match) => !isQuickMatch(match) && sideOf(match, person))
      .filter(({ finished, rewardsDue }) => !finished || rewardsDue.includes(person.id))
      .sort((a, b) => startOf(a) - startOf(b));
  }

  ownMatch(person: Person, matchId: string): { match: Match; side: Side } {
    const match = this.world.state.matches.get(matchId);
    const side = match && sideOf(match, person);
    if (!side) throw new Refusal('Not a match of your team', NetworkCodes.CONTEST_MATCH_IS_NOT_VALID);
    return { match, side };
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
      this.closeDue(match);
      const isStale = match.finished && now - endOf(match) > timing.matchMemory;
      if (isStale && this.world.players.byIds(match.rewardsDue).length === 0) state.matches.delete(match.id);
    }
  }

  /** Who follows the play of a match. */
  audience(match: Match): Audience {
    return isQuickMatch(match) ? 'quickMatchRoom' : this.world.teams.audience(Object.values(match.teamIds));
  }

  private fix(team: Team, competition: Competition, start: number): void {
    const { leagues, random, timing, state, pushes, simulatedPlay } = this.world;
    const rivals = leagues.rivals(team, competition);
    const idle = rivals.filter((rival) => this.fixturesOf(rival.id).length === 0);
    const [home, away] = random.sample([team, random.pick(idle.length > 0 ? idle : rivals)], 2);
    const match: Match = {
      id: this.world.createId('m'),
      type: competition,
      teamIds: { L: home.id, R: away.id },
      form: {
        L: simulatedPlay.drawForm(away.league - home.league),
        R: simulatedPlay.drawForm(home.league - away.league),
      },
      needsWinner: false,
      segments: [start, start + timing.half + timing.halfTime].map((time) =>
        createSegment(
          ContestSegmentType.NORMAL,
          time,
          timing.half,
          POINTS_PER_GOAL[Math.max(home.league, away.league)],
        ),
      ),
      finished: false,
      rewardsDue: [],
      startBonusPaid: [],
    };
    for (const side of SIDES) {
      for (const player of simulatedPlay.lineUp(match, side)) {
        for (const segment of match.segments) participantIn(segment[side], player);
      }
    }
    state.matches.set(match.id, match);
    pushes.push(this.audience(match), ContestEvent.SERVER_CONTEST_CREATED, { contestId: match.id });
  }

  private closeDue(match: Match): void {
    const { now, pushes } = this.world;
    const due = match.segments.filter(({ closed, timeRange: [, end] }) => !closed && end <= now);
    if (due.length === 0) return;
    for (const segment of due) segment.closed = true;
    const segments = due.map((segment) => ({ segmentId: match.segments.indexOf(segment) }));

    const isOver = match.segments.every(({ closed }) => closed);
    const mayGoOn = match.needsWinner && match.segments.every(({ type }) => type === ContestSegmentType.NORMAL);
    const needsExtraTime = isOver && mayGoOn && resultFor(match, 'L') === ContestResultType.DRAW;
    // The last segment ends with the match alone: the client would show a banner for each of the two events.
    if (isOver && !needsExtraTime) {
      this.finish(match, segments);
      return;
    }
    pushes.push(this.audience(match), ContestEvent.SERVER_CONTEST_SEGMENT_CLOSED, {
      contestId: match.id,
      segments,
      extraTime: needsExtraTime ? this.addExtraTime(match) : undefined,
    });
  }

  private addExtraTime(match: Match) {
    const { timing } = this.world;
    const bar = Math.round(PENALTY_BAR * match.segments[0].L.goalPoints.max);
    const segment = createSegment(ContestSegmentType.PENALTY, endOf(match) + timing.breather, timing.extraTime, bar);
    match.segments.push(segment);
    const { type, timeRange, L } = segment;
    return { type, timeRange, goalPoints: L.goalPoints, penaltyDistance: PENALTY_DISTANCE };
  }

  private finish(match: Match, segments: { segmentId: number }[]): void {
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
        segments,
      });
    }
  }
}
