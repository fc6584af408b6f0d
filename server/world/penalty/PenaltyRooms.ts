import { FeatureType } from '#game/constants/feature/FeatureType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { PlaceRewardJson } from '#game/model/network/wire/goods';
import type { PenaltyCollectJson, PenaltyRoomJson } from '#game/model/network/wire/penalty';
import { Refusal } from '../../Refusal';
import { Random } from '../Random';
import { boots, energy, gold, rewardOfPlace, times } from '../rules';
import type { PenaltyRoom, Person, Player } from '../State';
import { isPerson } from '../State';
import type { World } from '../World';

const RIVALS = 72;
/** What the best of the simulated players has at a room's end. */
const BEST_SCORE = 360;
/** The share of his points that a simulated player has from the start, so that no ranking is all zeros. */
const HEAD_START = 0.15;

export const QUALIFICATION_BORDER = 10;

const prizes = (scale: number): PlaceRewardJson[] => [
  { place: 1, reward: times([energy(40), gold(30), boots(15)], scale) },
  { placeRange: [2, 3], reward: times([energy(30), gold(20), boots(10)], scale) },
  { placeRange: [4, 10], reward: times([energy(20), gold(10), boots(6)], scale) },
  { placeRange: [11, 30], reward: times([energy(14), boots(4)], scale) },
  { isDefault: true, reward: times([energy(8), boots(2)], scale) },
];

/** By the points of the whole room. The client shows every line's reward from these, so a claim follows them. */
export const REWARD_SETS: PenaltyRoomJson['rewardSets'] = [
  { range: [0, 9999], rewards: prizes(1) },
  { isDefault: true, rewards: prizes(1.5) },
];

export interface Standing {
  player: Player;
  points: number;
}

export const totalPoints = (ranking: Standing[]) => ranking.reduce((sum, { points }) => sum + points, 0);

/** None before a player's first game. */
export const rankIn = (ranking: Standing[], { id }: Player) =>
  ranking.findIndex(({ player }) => player.id === id) + 1 || undefined;

/** The cycle of penalty rooms (announced, open, ended), their rankings, and the reward that each pays at its end. */
export class PenaltyRooms {
  private readonly present = new Set<string>();

  constructor(private readonly world: World) {}

  /** The one that is open, or else the next. After a long absence it opens at once. */
  current(): PenaltyRoom {
    const { state, now, timing } = this.world;
    const newest = state.penaltyRooms.at(-1);
    // Only a clock that was set back leaves a room further ahead. Nobody waits until it has caught up again.
    const last = newest && newest.startTs <= now + timing.penaltyRoomPause ? newest : undefined;
    if (last && now < last.finishTs) return last;
    const room = this.create(last ? Math.max(now, last.finishTs + timing.penaltyRoomPause) : now);
    state.penaltyRooms = [...state.penaltyRooms.filter((each) => each === last || this.isInUse(each)), room];
    return room;
  }

  /** A room that owes the player its reward goes before the one that is open or announced. */
  shownTo(person: Person): PenaltyRoom | undefined {
    if (this.world.script.disabledFeatures.has(FeatureType.PENALTY_GAME)) return undefined;
    return this.owing(person) ?? this.current();
  }

  /** The room whose ranking the player means: a page may stand open past the end of its room. */
  visitedBy(person: Person): PenaltyRoom {
    const current = this.current();
    const begun = this.world.state.penaltyRooms.findLast(({ startTs }) => startTs <= this.world.now);
    return this.owing(person) ?? begun ?? current;
  }

  /** Of equal scores, the one who came first stands higher. */
  ranking({ startTs, finishTs, rivals, entrants }: PenaltyRoom): Standing[] {
    const { now, players } = this.world;
    if (now < startTs) return [];
    const share = Math.min(1, HEAD_START + ((1 - HEAD_START) * (now - startTs)) / (finishTs - startTs));
    return [...entrants, ...rivals.map(({ id, points }) => ({ id, points: Math.ceil(points * share) }))]
      .flatMap(({ id, points }) => players.byIds([id]).map((player) => ({ player, points })))
      .sort((a, b) => b.points - a.points);
  }

  /** A game that was entered in time counts, also if it ends a little after the room. */
  addPoints(person: Person, roomId: string, points: number): number | undefined {
    const room = this.world.state.penaltyRooms.find(({ id }) => id === roomId);
    if (!room) return undefined;
    const entrant = room.entrants.find(({ id }) => id === person.id);
    if (entrant) entrant.points += points;
    else room.entrants.push({ id: person.id, points, isPaid: false });
    return rankIn(this.ranking(room), person);
  }

  collect(person: Person): PenaltyCollectJson {
    const { wallets } = this.world;
    const room = this.owing(person);
    const entrant = room?.entrants.find(({ id }) => id === person.id);
    if (!room || !entrant) throw new Refusal('No reward is due');
    entrant.isPaid = true;

    const ranking = this.ranking(room);
    const myPlace = entrant.points >= QUALIFICATION_BORDER ? rankIn(ranking, person) : undefined;
    const set = REWARD_SETS.find(({ range }) => !range || totalPoints(ranking) <= range[1]);
    const reward = set && myPlace ? rewardOfPlace(set.rewards, myPlace) : [];
    const levelUp = wallets.grant(person, ...reward);
    return { reward, myPlace, levelUp, timeToStaminaUpdate: wallets.stamina(person).timeToStaminaUpdate };
  }

  /** The viewer counts himself, connected or not. */
  onlineIn({ rivals }: PenaltyRoom, viewer: Person): number {
    const simulated = this.world.players.byIds(rivals.map(({ id }) => id)).filter(({ online }) => online);
    return simulated.length + new Set([...this.present, viewer.id]).size;
  }

  /** A second page of the same player counts for nothing. He hears nothing of himself: he would miss his own going. */
  updatePresence({ id }: Person): void {
    const { pushes } = this.world;
    const isOnline = pushes.isConnected(id);
    if (isOnline === this.present.has(id)) return;
    if (isOnline) this.present.add(id);
    else this.present.delete(id);
    const { SERVER_PLAYER_GOES_ONLINE, SERVER_PLAYER_GOES_OFFLINE } = SocketCustomEvent.PenaltyEvent;
    pushes.push({ others: id }, isOnline ? SERVER_PLAYER_GOES_ONLINE : SERVER_PLAYER_GOES_OFFLINE, null);
  }

  private owing({ id }: Person): PenaltyRoom | undefined {
    const { state, now } = this.world;
    return state.penaltyRooms.find(
      ({ finishTs, entrants }) => finishTs <= now && entrants.some((each) => each.id === id && !each.isPaid),
    );
  }

  private isInUse({ entrants }: PenaltyRoom): boolean {
    return entrants.some(({ id, isPaid }) => !isPaid && this.world.players.find(id));
  }

  private create(startTs: number): PenaltyRoom {
    const { state, timing } = this.world;
    // Chance of its own: when somebody first asks for the room must not change what happens elsewhere.
    const random = new Random(state.lastId);
    const simulated = [...state.players.values()].filter((player) => !isPerson(player));
    return {
      id: `p${startTs}`,
      startTs,
      finishTs: startTs + timing.penaltyRoomOpen,
      rivals: random.sample(simulated, RIVALS).map(({ id }) => ({ id, points: 4 + BEST_SCORE * random.next() ** 3 })),
      entrants: [],
    };
  }
}
