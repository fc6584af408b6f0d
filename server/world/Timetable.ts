import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { Refusal } from '../Refusal';
import { createSegment, endOf, isQuickMatch, participantIds, sideOf, startOf } from './matches';
import type { Audience } from './Pushes';
import { participantIn } from './play/Pitch';
import { POINTS_PER_GOAL } from './play/tables';
import { type Fixture, type Match, type Person, type Round, SIDES, type Side, type Team } from './State';
import type { Booking } from './season/Calendar';
import { CHAMPIONSHIPS, type Championship } from './season/competitions';
import type { World } from './World';

const { LEAGUE, NATIONAL_CHAMPIONSHIP } = MatchType;

/** A team's list shows so many of its next fixtures, and the first one of a later day. */
const LISTED = 3;

const byStart = (a: Match, b: Match) => startOf(a) - startOf(b);

/** Turns the fixtures that people follow into matches, and sees to it that those people always have one to play. */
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
      .sort(byStart);
  }

  fixturesOf(teamId: string): Match[] {
    return this.matchesOf(teamId).filter(({ finished }) => !finished);
  }

  /** What a member's list shows: the matches ahead, and those whose reward he has not fetched. */
  listFor(person: Person, team: Team): Match[] {
    return this.matchesOf(team.id).filter(({ finished, rewardsDue }) => !finished || rewardsDue.includes(person.id));
  }

  ownMatch(person: Person, matchId: string): { match: Match; side: Side } {
    const match = this.world.state.matches.get(matchId);
    const side = match && sideOf(match, person);
    if (!side) throw new Refusal('Not a match of your team', NetworkCodes.CONTEST_MATCH_IS_NOT_VALID);
    return { match, side };
  }

  /** Who follows the play of a match. */
  audience(match: Match): Audience {
    return isQuickMatch(match)
      ? { quickMatchRoom: participantIds(match) }
      : this.world.teams.audience(Object.values(match.teamIds));
  }

  /** Where the season's calendar leaves a gap now or after the current match, a championship plays a round more. */
  plan(team: Team): void {
    const { now, timing, draw, calendar } = this.world;
    if (this.isPlanned(team)) return;
    draw.admit(team);
    this.fillGap(team, 0, now + timing.kickOff, LEAGUE);
    const current = this.ahead(team).at(0);
    if (!current) return;
    const other = current.room.competition === LEAGUE ? NATIONAL_CHAMPIONSHIP : LEAGUE;
    this.fillGap(team, 1, this.latestEnd(current.round), other);

    const ahead = this.ahead(team);
    const later = ahead.filter(({ round }) => calendar.dayOf(round.start) > calendar.dayOf(now));
    this.stage([...ahead.slice(0, LISTED), ...later.slice(0, 1)]);
  }

  /** Makes a match of each fixture that is none yet. */
  stage(bookings: Booking[]): void {
    const { state, pushes, teams } = this.world;
    const created = [...new Set(bookings)]
      .filter(({ fixture }) => !state.matches.has(fixture.id))
      .map((each) => this.createMatch(each));
    // A client puts what it hears of last at the end of its list, so the later matches are announced again.
    for (const teamId of new Set(created.flatMap(({ teamIds }) => Object.values(teamIds)))) {
      const matches = this.fixturesOf(teamId);
      for (const { id } of matches.slice(matches.findIndex((match) => created.includes(match)))) {
        pushes.push(teams.audience([teamId]), SocketCustomEvent.ContestEvent.SERVER_CONTEST_CREATED, { contestId: id });
      }
    }
  }

  /** The result stays with the fixture. */
  forgetIfStale(match: Match): void {
    const { now, timing, state, players } = this.world;
    const isStale = match.finished && now - endOf(match) > timing.matchMemory;
    if (isStale && players.byIds(match.rewardsDue).length === 0) state.matches.delete(match.id);
  }

  /** Who has something to play then. Asked often on a busy day, so it goes through the calendar only once. */
  busyTeams(start: number, end: number): Set<string | undefined> {
    const isThen = (round: Round) => !round.played && round.start < end && this.latestEnd(round) > start;
    const busy = new Set<string | undefined>();
    for (const room of this.world.state.season.rooms) {
      this.world.attempt(room, () => {
        for (const round of room.rounds.filter(isThen)) {
          const open = round.fixtures.filter((fixture) => !fixture.goals && this.isFollowable(round, fixture));
          for (const { teamIds } of open) for (const side of SIDES) busy.add(teamIds[side]);
        }
      });
    }
    return busy;
  }

  /** Asked at every step, so it looks at the few matches and not through the whole calendar. */
  private isPlanned(team: Team): boolean {
    const { now, timing } = this.world;
    const starts = this.fixturesOf(team.id).map(startOf);
    const gaps = [starts[0] - now - timing.kickOff, starts[1] - this.latestEnd({ start: starts[0] })];
    return starts.length >= LISTED && gaps.every((gap) => gap <= timing.longestWait);
  }

  private ahead(team: Team): Booking[] {
    return this.world.calendar.ahead(team).filter(({ round, fixture }) => this.isFollowable(round, fixture));
  }

  /** A fixture that began while nobody looked stays unseen. */
  private isFollowable({ start }: Round, { id }: Fixture): boolean {
    return start >= this.world.now || this.world.state.matches.has(id);
  }

  /** The match is shorter where the team has to play again soon, or with many people about, all its opponents. */
  private fillGap(team: Team, index: number, earliest: number, competition: Championship): void {
    const { timing, state, draw, now } = this.world;
    const start = Math.max(earliest, now);
    const next = this.ahead(team).at(index)?.round.start ?? state.season.end;
    let end = Math.min(this.latestEnd({ start }), next);
    const choice = [competition, ...CHAMPIONSHIPS.filter((each) => each !== competition)];
    while (end > start + timing.longestWait) {
      if (choice.some((each) => draw.addRound(team, each, start, end))) return;
      end = Math.floor((start + end) / 2);
    }
  }

  /** With extra time. */
  private latestEnd({ start, end }: Pick<Round, 'start' | 'end'>): number {
    const { half, halfTime, extraTime, breather } = this.world.timing;
    return end ?? start + 2 * half + halfTime + extraTime + 2 * breather;
  }

  private createMatch({ room, round, fixture }: Booking): Match {
    const { state, timing, teams, simulatedPlay, calendar } = this.world;
    const [home, away] = SIDES.map((side) => teams.get(fixture.teamIds[side] ?? ''));
    const bar = POINTS_PER_GOAL[Math.max(home.league, away.league)];
    const lead = simulatedPlay.leadOf(home, away);
    const half = Math.floor((calendar.endOf(round) - round.start - timing.halfTime) / 2);
    const match: Match = {
      id: fixture.id,
      type: room.competition,
      teamIds: { L: home.id, R: away.id },
      needsWinner: room.stage === 'bracket',
      segments: [round.start, round.start + half + timing.halfTime].map((start) =>
        createSegment(ContestSegmentType.NORMAL, start, half, bar, simulatedPlay.drawForm(lead)),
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
    return match;
  }
}
