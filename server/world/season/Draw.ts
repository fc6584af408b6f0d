/*
 * Builds the rooms of a season, with their dated rounds and fixtures, and later fits in teams that
 * came too late for the draw. Tables are paired at once, whereas a bracket starts empty and is
 * filled through the calendar, from a ranking or from its groups. Rooms are appended to the shared
 * season state, whose start must be set beforehand because round times are reckoned from it. Later
 * changes to tables and groups touch only fixtures with neither a result nor a running match,
 * since matches are found by fixture id.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import { LOWEST_LEAGUE } from '../rules';
import { type Fixture, isPerson, type Player, type Room, type Round, SIDES, type Side, type Team } from '../State';
import type { World } from '../World';
import {
  type Championship,
  type Competition,
  DATES,
  GROUP_CUPS,
  GROUP_SIZE,
  type GroupCup,
  isChampionship,
  LEAGUE_ROOM_SIZE,
  SEASON_DAYS,
  WORLD_CUP_TEAMS,
} from './competitions';
import { bracketSize, foldRanking, isPlayedOut, pairings, playOffSize, sideIn } from './rooms';

const { LEAGUE, NATIONAL_CHAMPIONSHIP, NATIONAL_CUP, CUP, WINNERS_CUP, WORLD_CUP } = MatchType;

/** Two semi-finals are the least. */
const SMALLEST_BRACKET = 4;

const idsOf = (teams: Team[]) => teams.map(({ id }) => id);

/** Who plays in which room, and when. */
export class Draw {
  constructor(private readonly world: World) {}

  drawSeason(prizeWinnerIds: string[]): void {
    const { teams, seasons } = this.world;
    const all = teams.all();
    for (let league = 0; league <= LOWEST_LEAGUE; league++) {
      const division = idsOf(all.filter((team) => team.league === league));
      // Rooms of one league share its number as their name, by which a late team finds them again.
      for (const teamIds of this.deal(division, LEAGUE_ROOM_SIZE)) this.openTable(LEAGUE, `${league}`, teamIds);
    }
    for (const region of new Set(all.map((team) => team.region))) this.drawRegion(region);
    this.drawCup(CUP, idsOf(all));
    this.drawCup(WINNERS_CUP, prizeWinnerIds);
    this.drawCup(WORLD_CUP, idsOf(seasons.globalRanking().slice(0, WORLD_CUP_TEAMS)));
  }

  /** Finds a team the places that it lacks because it was founded after the draw, or has only now got people. */
  admit(team: Team): void {
    // Each step asks anew what the team lacks, so a place it already has is left alone. The region
    // comes before its championship check, because drawing it may already have placed the team.
    const { calendar, teams } = this.world;
    const lacks = (competition: Competition) => !calendar.roomOf(team, competition);
    if (lacks(LEAGUE)) this.join(team, LEAGUE, `${team.league}`);
    if (!calendar.rooms(NATIONAL_CHAMPIONSHIP).some(({ name }) => name === team.region)) this.drawRegion(team.region);
    if (lacks(NATIONAL_CHAMPIONSHIP)) this.join(team, NATIONAL_CHAMPIONSHIP, team.region);
    if (lacks(NATIONAL_CUP)) this.takeBye(team);

    // The winners cup must be earned, except in somebody's first season.
    const hasNewcomer = teams.members(team).some(({ account }) => account?.trophies.length === 0);
    for (const cup of GROUP_CUPS.filter(lacks)) {
      if (cup !== WINNERS_CUP || hasNewcomer) this.giveWildCard(team, cup);
    }
  }

  /** The room of the player's team, which is admitted first. */
  placeOf(player: Player, competition: Competition): Room | undefined {
    const team = this.world.teams.of(player);
    if (team) this.admit(team);
    return team && this.world.calendar.roomOf(team, competition);
  }

  /** One more round for the team. All of its room who are free play along, so that the table stays fair. */
  addRound(team: Team, competition: Championship, start: number, end: number): boolean {
    const { calendar, timetable } = this.world;
    const room = calendar.roomOf(team, competition);
    if (!room) return false;
    const busy = timetable.busyTeams(start, end);
    const canPlay = (teamIds: Record<Side, string>) => SIDES.every((side) => !busy.has(teamIds[side]));
    for (const turn of room.teamIds.keys()) {
      const games = pairings(room.teamIds, room.rounds.length + turn).filter(canPlay);
      if (!games.some(({ L, R }) => L === team.id || R === team.id)) continue;
      room.rounds.push({ start, end, fixtures: games.map((teamIds) => this.createFixture(teamIds)), played: false });
      calendar.review();
      return true;
    }
    return false;
  }

  private drawRegion(region: string): void {
    const { seasons, calendar } = this.world;
    const teamIds = idsOf(seasons.globalRanking().filter((team) => team.region === region));
    this.openTable(NATIONAL_CHAMPIONSHIP, region, foldRanking(teamIds));
    if (teamIds.length < SMALLEST_BRACKET) return;
    // Seeding relies on the ids being in ranking order, best first. This cup has no groups, so its
    // bracket is filled at once.
    calendar.seed(this.openBracket(NATIONAL_CUP, region, bracketSize(teamIds.length)), teamIds);
  }

  private drawCup(cup: GroupCup, teamIds: string[]): void {
    // Fewer teams than two full groups need means no cup at all.
    if (teamIds.length < 2 * GROUP_SIZE) return;
    const groups = this.deal(teamIds, GROUP_SIZE);
    for (const [index, group] of groups.entries()) {
      this.openTable(cup, groups.length <= 26 ? String.fromCharCode(65 + index) : `${index + 1}`, group);
    }
    // This stays empty until the last group is played out, when the calendar seeds it with the
    // qualifiers.
    this.openBracket(cup, '', playOffSize(groups.length));
  }

  /** Into rooms of at most that size, as equal as can be. */
  private deal(teamIds: string[], size: number): string[][] {
    const shuffled = this.world.random.shuffle(teamIds);
    const length = Math.ceil(shuffled.length / size);
    // Ten teams at size 4 make three rooms, of 4, 3 and 3. No teams make no rooms.
    return Array.from({ length }, (_, room) => shuffled.filter((_, index) => index % length === room));
  }

  /** A championship has a round on every day, however few its teams. */
  private openTable(competition: Competition, name: string, teamIds: string[]): void {
    const room: Room = { competition, stage: 'table', name, teamIds, rounds: [] };
    // Four teams need 3 rounds to all meet; five need 5, as one sits out each time.
    const allPlayAll = teamIds.length - 1 + (teamIds.length % 2);
    const count = isChampionship(competition) ? Math.max(SEASON_DAYS, allPlayAll) : GROUP_SIZE - 1;
    this.open(room, count, (turn) => this.pair(room, turn));
  }

  /** Its last round holds the final and the match for third place. */
  private openBracket(competition: Competition, name: string, size: number): Room {
    const room: Room = { competition, stage: 'bracket', name, teamIds: [], rounds: [] };
    // Size 8 gives rounds of 4, 2 and 2 fixtures: the last would be 1, but is raised to 2 for the
    // third place.
    this.open(room, Math.log2(size), (round) =>
      Array.from({ length: Math.max(2, size / 2 ** (round + 1)) }, () => this.createFixture({})),
    );
    return room;
  }

  private open(room: Room, count: number, fixturesOf: (round: number) => Fixture[]): void {
    const { state, timing, calendar } = this.world;
    const { minute, [room.stage]: [first, last] = [0, 0] } = DATES[room.competition];
    room.rounds = Array.from({ length: count }, (_, index): Round => {
      // Rounds are spread evenly from the first day to the last, cut to whole hours: three rounds
      // over days 1 to 4 start at hours 24, 60 and 96, plus the minutes. Dividing by the count
      // less one needs at least two rounds.
      const hour = Math.floor(24 * (first + ((last - first) * index) / (count - 1)));
      const start = state.season.start + Math.round(((hour + minute / 60) * timing.day) / 24);
      return { start, fixtures: fixturesOf(index), played: false };
    });
    state.season.rooms.push(room);
    // The new rounds may end before the time up to which the calendar would otherwise sleep.
    calendar.review();
  }

  private pair({ teamIds }: Room, turn: number): Fixture[] {
    return pairings(teamIds, turn).map((sides) => this.createFixture(sides));
  }

  private createFixture(teamIds: Fixture['teamIds']): Fixture {
    return { id: this.world.createId('m'), teamIds };
  }

  /** The smallest room of that name takes the team, and pairs again the rounds that nobody has seen yet. */
  private join(team: Team, competition: Championship, name: string): void {
    const rooms = this.world.calendar.rooms(competition).filter((each) => each.name === name);
    const [room] = rooms.sort((a, b) => a.teamIds.length - b.teamIds.length);
    if (!room) {
      this.openTable(competition, name, [team.id]);
      return;
    }
    room.teamIds.push(team.id);
    for (const [turn, round] of room.rounds.entries()) {
      // The number of rounds stays as it was. A round with any result or match keeps all its
      // fixtures, since pairing again replaces them and their ids.
      if (!round.played && round.fixtures.every((each) => this.isUnseen(each))) round.fixtures = this.pair(room, turn);
    }
  }

  private takeBye(team: Team): void {
    const bracket = this.world.calendar.rooms(NATIONAL_CUP).find(({ name }) => name === team.region);
    const [round] = bracket?.rounds ?? [];
    const bye =
      round && round.start > this.world.now && !round.played && round.fixtures.find(({ teamIds }) => !teamIds.R);
    if (!bracket || !bye) return;
    bye.teamIds.R = team.id;
    // The opponent was given a win when the bracket was seeded. Unless that is cleared, the
    // calendar takes the fixture as decided and never plays it.
    bye.goals = undefined;
    bracket.teamIds.push(team.id);
  }

  /** The team takes over the games that are left to a simulated one. */
  private giveWildCard(team: Team, cup: GroupCup): void {
    const { calendar, teams } = this.world;
    const isSimulated = (teamId: string) => !teams.members(teams.get(teamId)).some(isPerson);
    for (const group of calendar.rooms(cup, 'table').filter((each) => !isPlayedOut(each))) {
      const fixtures = group.rounds.flatMap((round) => round.fixtures).filter(({ goals }) => !goals);
      const place = group.teamIds.findLastIndex(isSimulated);
      // A group is passed over if it has no simulated team left or if one of its open fixtures is
      // already a match.
      if (place < 0 || !fixtures.every((each) => this.isUnseen(each))) continue;
      // The newcomer takes the same index, so the order of the group holds. Fixtures with a result
      // keep the old team's id.
      const [replaced] = group.teamIds.splice(place, 1, team.id);
      for (const fixture of fixtures) {
        const side = sideIn(fixture, replaced);
        if (side) fixture.teamIds[side] = team.id;
      }
      return;
    }
  }

  private isUnseen({ id, goals }: Fixture): boolean {
    return !goals && !this.world.state.matches.has(id);
  }
}
