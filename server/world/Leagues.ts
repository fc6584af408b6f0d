/*
 * Counts wins, draws and losses for each team and derives every standing from them on demand, so
 * no ranking is stored. Results enter through record, which raises the counters that the tables
 * and the global ranking later sort by. A regular call to step closes the season once the world's
 * clock has reached its end. Closing runs in a fixed order: trophies and league moves both read
 * the tables, so the results are cleared after them.
 */
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { GoodsType } from '#game/constants/score/GoodsType';
import { COMPETITIONS, GLOBAL_REGION, LOWEST_LEAGUE, PROMOTED_TEAMS, TABLE_POINTS } from './rules';
import type { Competition, Person, Team } from './State';
import type { World } from './World';

/**
 * Each call builds new counter objects, because record raises them in place and two teams must not
 * share a set.
 */
export function createResults(): Team['results'] {
  return {
    [MatchType.LEAGUE]: { win: 0, draw: 0, loss: 0 },
    [MatchType.NATIONAL_CHAMPIONSHIP]: { win: 0, draw: 0, loss: 0 },
  };
}

/** The tables, the global ranking, and the turn of the season. */
export class Leagues {
  constructor(private readonly world: World) {}

  /** Whom a team meets in a competition: its league, or its country. */
  rivals(team: Team, competition: Competition): Team[] {
    return this.room(team, competition).filter((each) => each !== team);
  }

  /** The team's room in that competition, leader first. */
  table(team: Team, competition: Competition): Team[] {
    const points = ({ results }: Team) => {
      const { win, draw, loss } = results[competition];
      return win * TABLE_POINTS.win + draw * TABLE_POINTS.draw + loss * TABLE_POINTS.loss;
    };
    // The filter in room has made a new array, so sorting it in place disturbs nobody. Equal
    // points are decided by wins, the team's overall counter.
    return this.room(team, competition).sort((a, b) => points(b) - points(a) || b.wins - a.wins);
  }

  globalRanking(): Team[] {
    // League 0 is the highest, so a lower number comes first, and wins rank the teams within a
    // league.
    return this.world.teams.all().sort((a, b) => a.league - b.league || b.wins - a.wins);
  }

  /**
   * The result is seen from the home side: a LOSS makes the away team the winner.
   */
  record(competition: Competition, home: Team, away: Team, homeResult: ContestResultType): void {
    if (homeResult === ContestResultType.DRAW) {
      for (const team of [home, away]) team.results[competition].draw++;
      return;
    }
    const [winner, loser] = homeResult === ContestResultType.WIN ? [home, away] : [away, home];
    // This counter spans both competitions and outlives the season, since endSeason replaces only
    // the results.
    winner.wins++;
    winner.results[competition].win++;
    loser.results[competition].loss++;
  }

  step(): void {
    if (this.world.now >= this.world.state.season.end) this.endSeason();
  }

  private room(team: Team, competition: Competition): Team[] {
    const key = competition === MatchType.LEAGUE ? 'league' : 'region';
    return this.world.teams.all().filter((each) => each[key] === team[key]);
  }

  private endSeason(): void {
    const { state, timing, now, accounts, teams, pushes } = this.world;
    for (const person of accounts.all()) {
      for (const competition of COMPETITIONS) this.awardTrophy(person, competition);
      person.account.goods[GoodsType.GOLDEN_BOOT] = 0;
    }
    this.promoteAndDemote();
    for (const team of teams.all()) team.results = createResults();

    // Seasons that went by while the world stood still are counted, but not played.
    const missed = Math.floor((now - state.season.end) / timing.season);
    // If the season ended at 1000, lasts 100 and it is now 1250, two were missed: the new one runs
    // from 1200 to 1300 and its number rises by 3. The new end thus lies after now, and the next
    // step does not close it at once.
    const start = state.season.end + missed * timing.season;
    state.season = { number: state.season.number + 1 + missed, start, end: start + timing.season };
    pushes.push('everyone', SocketCustomEvent.ContestEvent.SEASON_OVER, { globalRegion: GLOBAL_REGION });
  }

  private awardTrophy(person: Person, competition: Competition): void {
    const team = this.world.teams.of(person);
    // A team that has played nothing in this competition would still have a place in the table,
    // but earns no trophy for it.
    if (!team || Object.values(team.results[competition]).every((count) => count === 0)) return;
    const place = this.table(team, competition).indexOf(team) + 1;
    this.world.trophies.award(person, team, competition, place);
  }

  private promoteAndDemote(): void {
    // One team for each league is enough, as table finds the rest of its room. All tables are
    // complete before the first team moves, so nobody is ranked again in the league he has just
    // entered.
    const oneOfEachLeague = new Map(this.world.teams.all().map((team) => [team.league, team]));
    const tables = [...oneOfEachLeague.values()].map((team) => this.table(team, MatchType.LEAGUE));
    for (const table of tables) {
      const { league } = table[0];
      // The limits keep the leaders of league 0 and the last teams of LOWEST_LEAGUE where they
      // are.
      for (const team of table.slice(0, PROMOTED_TEAMS)) team.league = Math.max(0, league - 1);
      for (const team of table.slice(-PROMOTED_TEAMS)) team.league = Math.min(LOWEST_LEAGUE, league + 1);
    }
  }
}
