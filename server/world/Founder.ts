import type { TeamAvatarJson } from '#game/model/network/wire/team';
import { teamDefaults } from './defaults';
import { FACES, LOWEST_LEAGUE, levelStart } from './rules';
import type { Player, Team } from './State';
import type { World } from './World';
import { CLUB_KINDS, FIRST_NAMES, FOUNDING_COUNTRIES, MOTTOS, NAME_ENDINGS, TOWNS } from './words';

const PALETTE = Array.from({ length: 16 }, (_, index) => index);

/** So many members of a simulated team are always there to play. */
export const REGULARS = 5;

/** Makes up the simulated teams and their players. */
export class Founder {
  constructor(private readonly world: World) {}

  foundWorld(): void {
    for (const country of FOUNDING_COUNTRIES) this.foundRegion(country);
    this.world.seasons.openFirst();
  }

  /** Gives a country that has no teams yet two in every league: one open to all, one that asks its captain. */
  foundRegion(region: string): void {
    if (this.world.teams.all().some((team) => team.region === region)) return;
    for (let league = 0; league <= LOWEST_LEAGUE; league++) {
      this.foundTeam(region, league, false);
      this.foundTeam(region, league, true);
    }
  }

  foundTeam(region: string, league: number, needsApproval: boolean): Team {
    const { random, state } = this.world;
    const id = this.world.createId('t');
    const strength = LOWEST_LEAGUE - league;
    const members = this.createMembers(id, region, strength);
    const team: Team = {
      id,
      name: this.createTeamName(region),
      description: random.pick(MOTTOS),
      region,
      league,
      uniform: random.between(1, 9),
      emblem: this.createEmblem(),
      levelLimit: 1 + 3 * strength,
      needsApproval,
      captainId: members[0].id,
      memberIds: members.map((member) => member.id),
      ...teamDefaults(),
    };
    state.teams.set(id, team);
    return team;
  }

  createEmblem(): TeamAvatarJson {
    const { random } = this.world;
    const part = () => random.between(1, 10);
    return { colors: random.sample(PALETTE, 3), frame: part(), pattern: part(), symbol: part() };
  }

  /** Unique within its country. */
  private createTeamName(region: string): string {
    const { random, teams } = this.world;
    const name = `${random.pick(TOWNS)} ${random.pick(CLUB_KINDS)}`;
    const namesakes = teams.all().filter((team) => team.region === region && team.name.startsWith(name)).length;
    return namesakes === 0 ? name : `${name} ${namesakes + 1}`;
  }

  /** The captain comes first, a filler last. */
  private createMembers(teamId: string, country: string, strength: number): Player[] {
    const { random, players, now, timing } = this.world;
    const names = random.sample(FIRST_NAMES, random.between(9, 11));
    return names.map((name, index) =>
      players.create({
        name: name + random.pick(NAME_ENDINGS),
        country,
        teamId,
        viewType: random.pick(FACES),
        experience: levelStart(1 + 6 * strength + random.between(0, 8)),
        multiplier: random.pick([1, 1, 2, 3]),
        isBot: index === names.length - 1,
        online: index < REGULARS,
        lastSeen: now - random.between(0, timing.season / 7),
      }),
    );
  }
}
