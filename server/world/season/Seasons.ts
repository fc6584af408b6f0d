import { MatchType } from '#game/constants/contest/MatchType';
import { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { isQuickMatch } from '../matches';
import { GLOBAL_REGION, LOWEST_LEAGUE } from '../rules';
import { isPerson, type Room, type Team } from '../State';
import type { World } from '../World';
import { isChampionship, PROMOTED_TEAMS, TOP_PLACES } from './competitions';
import { placesOf } from './rooms';

const { NONE, GOING_UP, GOING_DOWN } = LeagueLeaderboardTeamState;

/** In days. A new world opens some rounds into its first season, so that no table is blank. */
const HEAD_START = 1 / 4;
/** Of a machine whose clock is wrong until the network has told it the time. */
const CLOCK_CORRECTION_TIME = 5 * 60_000;

/** Where a place in a league room leads. A small room moves fewer teams, and no team both ways. */
export function movementAt({ name, teamIds }: Room, place: number): LeagueLeaderboardTeamState {
  const league = Number(name);
  const moved = Math.min(PROMOTED_TEAMS, Math.floor(teamIds.length / 2));
  if (place <= moved && league > 0) return GOING_UP;
  return place > teamIds.length - moved && league < LOWEST_LEAGUE ? GOING_DOWN : NONE;
}

/** The turn of the season: trophies, promotion and the next draw. */
export class Seasons {
  /** When the season was first seen to lie ahead, if it does. */
  private aheadSince = Number.POSITIVE_INFINITY;

  constructor(private readonly world: World) {}

  globalRanking(): Team[] {
    return this.world.teams.all().sort((a, b) => a.league - b.league || b.wins - a.wins);
  }

  /** The wins of the global ranking and the field of the first winners cup come from a season played beforehand. */
  openFirst(): void {
    const { now, timing, calendar } = this.world;
    const start = now - Math.round(HEAD_START * timing.day);
    this.open(0, start - timing.season, []);
    this.playOut();
    this.open(1, start, this.prizeWinners());
    calendar.step();
  }

  /**
   * Seasons that went by while the world stood still are counted, but not played.
   * @param isRecent whether the clock shows about the time of this step, and not a much later one
   */
  step(isRecent: boolean): void {
    const { now, state, timing } = this.world;
    const { number, start, end } = state.season;
    // Only a clock that was set back leaves a season so far ahead. Nobody waits until it has caught up again, but one that
    // is soon set right costs nobody his season.
    const isAhead = isRecent && start > now + timing.day;
    this.aheadSince = isAhead ? Math.min(this.aheadSince, now) : Number.POSITIVE_INFINITY;
    if (now - this.aheadSince >= CLOCK_CORRECTION_TIME) this.turn(number + 1, now);
    else if (now >= end) {
      const missed = Math.floor((now - end) / timing.season);
      this.turn(number + 1 + missed, end + missed * timing.season);
    }
  }

  turn(number: number, start: number): void {
    const { state, pushes, accounts, players } = this.world;
    this.playOut();
    for (const room of state.season.rooms) this.world.attempt(room, () => this.honour(room));
    // Until now they have stood in the season's rankings.
    players.forgetOutcasts();
    this.open(number, start, this.prizeWinners());
    pushes.push(accounts.audience(), SocketCustomEvent.ContestEvent.SEASON_OVER, { globalRegion: GLOBAL_REGION });
  }

  private open(number: number, start: number, prizeWinnerIds: string[]): void {
    const { state, timing, draw, goldenBoot } = this.world;
    state.season = { number, start, end: start + timing.season, rooms: [] };
    goldenBoot.startSeason();
    draw.drawSeason(prizeWinnerIds);
  }

  private playOut(): void {
    const { state, timetable, referee, calendar } = this.world;
    for (const match of timetable.running()) {
      if (!isQuickMatch(match)) this.world.attempt(match, () => referee.abandon(match));
    }
    for (const room of state.season.rooms) this.world.attempt(room, () => calendar.playUntil(room, Infinity));
  }

  /** A championship has a trophy for every place, a cup for its first three. */
  private honour(room: Room): void {
    const { teams, trophies } = this.world;
    if (!decidesPlaces(room)) return;
    for (const [index, teamId] of placesOf(room).entries()) {
      const team = teams.find(teamId);
      if (!team) continue;
      for (const person of teams.members(team).filter(isPerson))
        trophies.award(person, team, room.competition, index + 1);
      const movement = room.competition === MatchType.LEAGUE ? movementAt(room, index + 1) : NONE;
      if (movement !== NONE) team.league += movement === GOING_UP ? -1 : 1;
    }
  }

  private prizeWinners(): string[] {
    const { state, teams } = this.world;
    const winners = new Set<string | undefined>();
    for (const room of state.season.rooms.filter(decidesPlaces)) {
      this.world.attempt(room, () => {
        for (const teamId of placesOf(room).slice(0, TOP_PLACES)) winners.add(teamId);
      });
    }
    return teams.all().flatMap(({ id }) => (winners.has(id) ? id : []));
  }
}

/** A group only leads to a play-off. */
function decidesPlaces({ competition, stage }: Room): boolean {
  return stage === 'bracket' || isChampionship(competition);
}
