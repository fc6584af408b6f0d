import type { TeamAvatarJson } from '#game/model/network/wire/team';
import { FOUNDING_COUNTRIES } from './clubs';
import { teamDefaults } from './defaults';
import { FACES, varyPortraits } from './faces';
import { drawClubName, drawMotto, drawSquad } from './naming';
import { clamp, DESIGN_VARIANTS, LOWEST_LEAGUE, levelStart, TOP_LEVEL } from './rules';
import type { Person, Player, Team } from './State';
import type { TeamDesign } from './teamDesign';
import type { World } from './World';
import { FIRST_NAMES, NAME_ENDINGS } from './words';

const PALETTE = Array.from({ length: DESIGN_VARIANTS.colors }, (_, index) => index);

/** So many members of a simulated team are always there to play. */
export const REGULARS = 5;
/** With fewer members a team would have no bench. */
export const SMALLEST_SQUAD = 9;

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
    // The first of them get the finest names, and newcomers begin at the bottom.
    for (let league = LOWEST_LEAGUE; league >= 0; league--) {
      this.foundTeam(region, league, false);
      this.foundTeam(region, league, true);
    }
  }

  foundTeam(region: string, league: number, needsApproval: boolean): Team {
    const { random, state } = this.world;
    const id = this.world.createId('t');
    const strength = LOWEST_LEAGUE - league;
    const members = this.createMembers(id, region, strength);
    const others = this.world.teams.all();
    const neighbours = others.filter((team) => team.region === region || team.league === league);
    const team: Team = {
      id,
      name: drawClubName(random, region, others, neighbours),
      description: drawMotto(random, region, neighbours),
      region,
      league,
      uniform: random.between(1, DESIGN_VARIANTS.uniforms),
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

  /** Simulated players join at once, so that the founder has somebody to play with from the first match on. */
  foundOwnTeam(captain: Person, design: TeamDesign): Team {
    const { random, state, teams } = this.world;
    const id = this.world.createId('t');
    const region = captain.country;
    this.foundRegion(region);
    const mates = drawSquad(random, SMALLEST_SQUAD - 1).map((name, index) => {
      return this.createMember(name, region, 1, { teamId: id, online: index < REGULARS });
    });
    varyPortraits([captain, ...mates]);
    const team: Team = {
      id,
      ...design,
      region,
      league: LOWEST_LEAGUE,
      captainId: captain.id,
      memberIds: mates.map((mate) => mate.id),
      ...teamDefaults(),
    };
    state.teams.set(id, team);
    teams.join(captain, team);
    return team;
  }

  /** Somebody without a team who is good enough for this one. */
  createPlayer({ region, levelLimit }: Team): Player {
    const level = clamp(levelLimit, 1, TOP_LEVEL);
    return this.createMember(this.world.random.pick(FIRST_NAMES), region, level, { online: true });
  }

  createEmblem(): TeamAvatarJson {
    const { random } = this.world;
    const part = () => random.between(1, DESIGN_VARIANTS.emblemParts);
    return { colors: random.sample(PALETTE, 3), frame: part(), pattern: part(), symbol: part() };
  }

  /** The captain comes first. */
  private createMembers(teamId: string, country: string, strength: number): Player[] {
    const { random } = this.world;
    const names = drawSquad(random, SMALLEST_SQUAD + random.between(0, 2));
    const members = names.map((name, index) =>
      this.createMember(name, country, 1 + 6 * strength, {
        teamId,
        online: index < REGULARS,
      }),
    );
    varyPortraits(members);
    return members;
  }

  private createMember(firstName: string, country: string, lowestLevel: number, profile: Partial<Player>): Player {
    const { random, players, now, timing } = this.world;
    return players.create({
      name: firstName + random.pick(NAME_ENDINGS),
      country,
      viewType: random.pick(FACES),
      experience: levelStart(lowestLevel + random.between(0, 8)),
      multiplier: random.pick([1, 1, 2, 3]),
      lastSeen: now - random.between(0, timing.season / 7),
      ...profile,
    });
  }
}
