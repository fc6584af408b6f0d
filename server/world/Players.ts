/*
 * Keeps the players in the world's state by id and changes their profile, presence, experience and
 * skills. Changes that teammates should see are written to the player first and then announced
 * through the teams, so an event built from the player carries the new values. Training and goal
 * counts concern people alone, as they live in the account, and settle their goods through the
 * wallets.
 */
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { SkillsJson } from '#game/model/network/wire/player';
import { profileEvent } from '../answers/team';
import { playerDefaults } from './defaults';
import { FACES, portraitsFor } from './faces';
import { goods, levelOf, skillPoints } from './rules';
import { isPerson, type Person, type Player } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;

function presenceEvent(online: boolean): string {
  return online ? TeamEvent.SERVER_TEAM_PLAYER_GOING_ONLINE : TeamEvent.SERVER_TEAM_PLAYER_GOING_OFFLINE;
}

/** Profiles and presence of people and simulated players alike. */
export class Players {
  constructor(private readonly world: World) {}

  create(profile: Pick<Player, 'name' | 'country'> & Partial<Player>): Player {
    const { random, state, now } = this.world;
    // The order of the spreads matters: the given profile comes last and overrides the defaults,
    // the portrait and even the new id. The player is therefore stored under the id that results.
    const player: Player = {
      id: this.world.createId('u'),
      avatarId: random.pick(portraitsFor(profile.name)),
      viewType: FACES[0],
      ...playerDefaults(),
      lastSeen: now,
      ...profile,
    };
    state.players.set(player.id, player);
    return player;
  }

  find(id: string | undefined): Player | undefined {
    return id === undefined ? undefined : this.world.state.players.get(id);
  }

  /** Those of the ids that still name somebody. */
  byIds(ids: string[]): Player[] {
    // Keeps the order of the ids and drops those that are no longer known.
    return ids.map((id) => this.world.state.players.get(id)).filter((player) => player !== undefined);
  }

  /** A simulated player whom a captain has kicked out looks for no other team, so nobody meets him again. */
  forgetOutcasts(): void {
    const { state, applications } = this.world;
    for (const player of state.players.values()) {
      // All three conditions must hold: a person stays even without a team, and so does a
      // simulated player whose application is still open. Deleting the current entry does not
      // upset the iteration of a Map.
      const isOutcast = !isPerson(player) && player.teamId === undefined && !applications.teamAppliedTo(player);
      if (isOutcast) state.players.delete(player.id);
    }
  }

  edit(
    player: Player,
    change: Partial<Pick<Player, 'name' | 'viewType' | 'avatarId' | 'avatarUrl' | 'premiumUntil'>>,
  ): void {
    Object.assign(player, change);
    this.world.teams.announce(player, TeamEvent.SERVER_TEAM_PLAYER_DATA_UPDATED, profileEvent(player));
  }

  setOnline(player: Player, online: boolean): void {
    // A repeated report changes nothing, so it neither moves lastSeen nor sends a second event.
    if (player.online === online) return;
    player.online = online;
    player.lastSeen = this.world.now;
    this.world.teams.announce(player, presenceEvent(online));
  }

  /** Tells a connection who is there: some have come and gone unheard since its player fetched his teams. */
  tellPresence(player: Player, socket: string): void {
    const { teams, pushes } = this.world;
    // Offline members are reported too, since the client may still show them as present. Each
    // event names the member's own team.
    for (const { id, teamId, online } of teams.circleOf(player).flatMap((team) => teams.members(team))) {
      pushes.push({ socket }, presenceEvent(online), { playerId: id, teamId });
    }
  }

  gainExperience(player: Player, amount: number): void {
    // The level is derived from experience, so it is compared before and after. A gain that
    // crosses several levels sends one event with the final level, and rankedAt moves only when
    // the level does.
    const before = levelOf(player);
    player.experience += amount;
    const playerLevel = levelOf(player);
    if (playerLevel === before) return;
    player.rankedAt = this.world.now;
    this.world.teams.announce(player, TeamEvent.SERVER_TEAM_PLAYER_LEVEL_UP, { playerLevel });
  }

  train(person: Person, { attack, defend, speed }: SkillsJson): void {
    const { skills } = person.account;
    // Payment comes before the skills are raised, so if it throws, they stay as they were.
    this.world.wallets.pay(person, ...[attack, defend, speed].map(skillPoints));
    skills.attack += attack;
    skills.defend += defend;
    skills.speed += speed;
  }

  countGoals(person: Person, goals: number): void {
    const { seasonGoals } = person.account;
    const season = this.world.state.season.number;
    // Goals are kept apart by season number. With 3 tallied this season, 2 more make 5; the first
    // goals after a new season begins open an entry of their own, and the old one remains.
    const tally = seasonGoals.find((each) => each.season === season);
    if (tally) tally.goals += goals;
    else seasonGoals.push({ season, goals });
    // The same goals are also granted as goods, apart from the tally.
    this.world.wallets.grant(person, goods(GoodsType.GOALS, goals));
  }
}
