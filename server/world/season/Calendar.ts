import { goalsOf, otherSide, resultOf } from '../matches';
import { type Fixture, type Match, type Room, type Round, SIDES, type Side, type Team } from '../State';
import type { World } from '../World';
import type { Competition } from './competitions';
import { isPlayedOut, outcomeOf, qualifiers, seedOrder, sideIn } from './rooms';

/** A fixture with its place in the season. */
export interface Booking {
  room: Room;
  round: Round;
  fixture: Fixture;
}

/**
 * Gives every fixture its result when its time has come, and moves the cups on. A fixture that somebody follows is
 * played as a match (see `Timetable`); the others are played unseen, at the same odds.
 */
export class Calendar {
  /** Before this time no round ends, so most steps have nothing to look at. */
  private nextEnd = 0;

  constructor(private readonly world: World) {}

  rooms(competition: Competition, stage?: Room['stage']): Room[] {
    const { rooms } = this.world.state.season;
    return rooms.filter((room) => room.competition === competition && room.stage === (stage ?? room.stage));
  }

  /** In a cup with groups, the team's group. */
  roomOf(team: Team, competition: Competition): Room | undefined {
    return this.rooms(competition).find(({ teamIds }) => teamIds.includes(team.id));
  }

  /** The team's fixtures without a result whose opponent is known, earliest first. */
  ahead(team: Team): Booking[] {
    const isOpen = (fixture: Fixture) =>
      !fixture.goals && sideIn(fixture, team.id) && fixture.teamIds.L && fixture.teamIds.R;
    return this.world.state.season.rooms
      .filter(({ teamIds }) => teamIds.includes(team.id))
      .flatMap((room) => room.rounds.filter(({ played }) => !played).map((round) => ({ room, round })))
      .flatMap(({ room, round }) => round.fixtures.filter(isOpen).map((fixture) => ({ room, round, fixture })))
      .sort((a, b) => a.round.start - b.round.start);
  }

  /** The day of the season, from 0. */
  dayOf(time: number): number {
    return Math.floor((time - this.world.state.season.start) / this.world.timing.day);
  }

  /** Its final whistle, but for extra time. */
  endOf({ start, end = Number.POSITIVE_INFINITY }: Round): number {
    const { half, halfTime, breather } = this.world.timing;
    return Math.min(start + 2 * half + halfTime, end - breather);
  }

  /** To be called when a round may be due sooner than was known. */
  review(): void {
    this.nextEnd = 0;
  }

  step(): void {
    const { now, state } = this.world;
    if (now < this.nextEnd) return;
    let nextEnd = Number.POSITIVE_INFINITY;
    for (const room of state.season.rooms) {
      this.world.attempt(room, () => {
        this.playUntil(room, now);
        // A round that is overdue waits for a match, whose final whistle calls for a review.
        for (const end of room.rounds.map((round) => this.endOf(round)))
          if (end > now) nextEnd = Math.min(nextEnd, end);
      });
    }
    this.nextEnd = nextEnd;
  }

  /** Plays the rounds that end by then, but for those that wait for a match or for the round before them. */
  playUntil(room: Room, time: number): void {
    for (const [index, round] of room.rounds.entries()) {
      if (round.played || this.endOf(round) > time) continue;
      if (room.stage === 'bracket' && !this.isDrawn(room, index)) return;
      for (const fixture of round.fixtures) {
        if (!fixture.goals && !this.world.state.matches.has(fixture.id)) this.playUnseen(room, fixture);
      }
      round.played = round.fixtures.every(({ goals }) => goals);
      if (round.played) this.moveOn(room, index);
    }
  }

  record(match: Match): void {
    const fixture = this.world.state.season.rooms
      .filter(({ teamIds }) => teamIds.includes(match.teamIds.L))
      .flatMap(({ rounds }) => rounds.flatMap(({ fixtures }) => fixtures))
      .find(({ id }) => id === match.id);
    if (fixture) this.enter(fixture, { L: goalsOf(match, 'L').length, R: goalsOf(match, 'R').length });
    this.review();
  }

  /** Fills a bracket's first round, best team first. Where teams are lacking, the best go through without a game. */
  seed(bracket: Room, teamIds: string[]): void {
    const { fixtures } = bracket.rounds[0];
    const order = seedOrder(2 * fixtures.length);
    bracket.teamIds = [...teamIds];
    for (const [index, fixture] of fixtures.entries()) {
      fixture.teamIds = { L: teamIds[order[2 * index]], R: teamIds[order[2 * index + 1]] };
      if (!fixture.teamIds.R) this.playUnseen(bracket, fixture);
    }
  }

  private isDrawn({ teamIds, rounds }: Room, round: number): boolean {
    return round === 0 ? teamIds.length > 0 : rounds[round - 1].played;
  }

  private playUnseen({ stage }: Room, fixture: Fixture): void {
    const { teams, simulatedPlay } = this.world;
    const [home, away] = SIDES.map((side) => teams.find(fixture.teamIds[side]));
    if (home && away) this.enter(fixture, simulatedPlay.drawScore(home, away, stage === 'bracket'));
    else fixture.goals = { L: home ? 1 : 0, R: away ? 1 : 0 };
  }

  private enter(fixture: Fixture, goals: Record<Side, number>): void {
    const { teams, goldenBoot } = this.world;
    fixture.goals = goals;
    for (const side of SIDES) {
      const team = teams.find(fixture.teamIds[side]);
      if (!team) continue;
      if (goals[side] > goals[otherSide(side)]) team.wins++;
      goldenBoot.rewardSimulated(team, resultOf(goals, side));
    }
  }

  /** After a round: the groups fill their play-off, and a knock-out round fills the next. */
  private moveOn(room: Room, index: number): void {
    if (room.stage === 'table') {
      const [playOff] = this.rooms(room.competition, 'bracket');
      const groups = this.rooms(room.competition, 'table');
      if (playOff && groups.every(isPlayedOut)) this.seed(playOff, qualifiers(groups));
      return;
    }
    const outcomes = room.rounds[index].fixtures.map(outcomeOf);
    const losers = outcomes.map(({ loser }) => loser);
    // The losers stand after the winners, where only the match for third place reaches them.
    const next = [...outcomes.map(({ winner }) => winner), ...losers];
    for (const [place, fixture] of room.rounds[index + 1]?.fixtures.entries() ?? []) {
      fixture.teamIds = { L: next[2 * place], R: next[2 * place + 1] };
    }
  }
}
