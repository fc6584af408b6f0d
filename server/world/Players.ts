import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { profileEvent } from '../answers/team';
import { AVATARS, ENERGY_PER_REFILL, FACES, levelOf, MAX_ENERGY } from './rules';
import type { Account, Person, Player } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;

/** Profiles, balances and presence of people and simulated players alike. */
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

  balance(person: Person, type: GoodsType): number {
    if (type === GoodsType.EXPERIENCE) return person.experience;
    if (type === GoodsType.STAMINA) this.refill(person.account);
    return person.account.goods[type] ?? 0;
  }

  /** A negative value takes goods away. */
  credit(person: Person, { type, value }: GoodsJson): void {
    if (type === GoodsType.EXPERIENCE) this.gainExperience(person, value);
    else person.account.goods[type] = this.balance(person, type) + value;
  }

  /** 0 while the energy is full. */
  timeToRefill(person: Person): number {
    if (this.balance(person, GoodsType.STAMINA) >= MAX_ENERGY) return 0;
    return person.account.refillStart + this.world.timing.energyRefill - this.world.now;
  }

  /** Refills stop at the cap, but never take away what rewards have put above it. */
  private refill(account: Account): void {
    const { now, timing } = this.world;
    const held = account.goods[GoodsType.STAMINA] ?? 0;
    const refills = Math.max(0, Math.floor((now - account.refillStart) / timing.energyRefill));
    const refilled = Math.max(held, Math.min(MAX_ENERGY, held + refills * ENERGY_PER_REFILL));
    account.goods[GoodsType.STAMINA] = refilled;
    account.refillStart = refilled < MAX_ENERGY ? account.refillStart + refills * timing.energyRefill : now;
  }
}
