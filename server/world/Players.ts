import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { profileEvent } from '../answers/team';
import { AVATARS, FACES, levelOf } from './rules';
import type { Player } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;

/** Profiles and presence of people and simulated players alike. */
export class Players {
  constructor(private readonly world: World) {}

  create(profile: Pick<Player, 'name' | 'country'> & Partial<Player>): Player {
    const { random, state, now } = this.world;
    const player: Player = {
      id: this.world.createId('u'),
      avatarId: random.pick(AVATARS),
      viewType: FACES[0],
      experience: 0,
      multiplier: 1,
      isBot: false,
      online: false,
      lastSeen: now,
      ...profile,
    };
    state.players.set(player.id, player);
    return player;
  }

  /** Those of the ids that still name somebody. */
  byIds(ids: string[]): Player[] {
    return ids.flatMap((id) => this.world.state.players.get(id) ?? []);
  }

  edit(player: Player, change: Partial<Pick<Player, 'name' | 'viewType' | 'avatarUrl'>>): void {
    Object.assign(player, change);
    this.world.teams.announce(player, TeamEvent.SERVER_TEAM_PLAYER_DATA_UPDATED, profileEvent(player));
  }

  setOnline(player: Player, online: boolean): void {
    if (player.online === online) return;
    player.online = online;
    player.lastSeen = this.world.now;
    const event = online ? TeamEvent.SERVER_TEAM_PLAYER_GOING_ONLINE : TeamEvent.SERVER_TEAM_PLAYER_GOING_OFFLINE;
    this.world.teams.announce(player, event);
  }

  gainExperience(player: Player, amount: number): void {
    const before = levelOf(player);
    player.experience += amount;
    const playerLevel = levelOf(player);
    if (playerLevel > before) this.world.teams.announce(player, TeamEvent.SERVER_TEAM_PLAYER_LEVEL_UP, { playerLevel });
  }
}
