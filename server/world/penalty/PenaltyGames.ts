import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { getOpposite, PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { PenaltyFinishJson, PenaltyGameJson } from '#game/model/network/wire/penalty';
import type { PenaltyStartJson } from '#game/model/network/wire/socket';
import { Refusal } from '../../Refusal';
import { isStakeOpenTo } from '../play/tables';
import { energy, experience, goods, times, valueIn } from '../rules';
import type { PenaltyEntry, Person, Player } from '../State';
import type { World } from '../World';

const { PenaltyEvent } = SocketCustomEvent;
const { STRIKER, GOALKEEPER } = PenaltyGameMode;

export const ENTRY_PRICE = 5;
/** A player's patience, so it does not shrink in a faster world. It must stay under the length of a game. */
export const QUEUE_DURATION = 10_000;
const ROUNDS = 6;
const REACTION_TIME = 500;

const penaltyPoints = (value: number) => goods(GoodsType.PENALTY_POINT, value);
const FOR_WIN = [penaltyPoints(10), experience(25), energy(3)];
const FOR_LOSS = [penaltyPoints(2), experience(10)];
const FOR_GOAL = [penaltyPoints(1)];

interface Seat {
  person: Person;
  entry: PenaltyEntry;
  /** Of the connection that he came with. */
  socketId: string;
  since: number;
}

/** The queue of the penalty room, the pairs that it makes, and the games from their entry to their report. */
export class PenaltyGames {
  /** At most one of them is within reach, since two are paired at once. */
  private waiting: Seat[] = [];
  private pairs: [Seat, Seat][] = [];

  constructor(private readonly world: World) {}

  join(person: Person, stake: number, socketId: string): void {
    const { penaltyRooms, pushes, wallets, now } = this.world;
    const room = penaltyRooms.current();
    if (now < room.startTs) throw new Refusal('The room is closed');
    if (!isStakeOpenTo(person, stake)) throw new Refusal('No such stake');
    // Nobody's is his own that has dropped, as on the way from one network to another.
    if ((pushes.ownerOf(socketId) ?? person.id) !== person.id) throw new Refusal('That is not your connection');
    wallets.pay(person, energy(stake * ENTRY_PRICE));

    this.withdraw(person);
    const entry = { roomId: room.id, stake };
    person.account.penaltyEntry = entry;
    person.account.penaltyStake = stake;
    this.waiting.push({ person, entry, socketId, since: now });
    this.pairWaiting();
  }

  /** Whoever has lost his connection since he came can be met as soon as he has a new one. */
  pairWaiting(): void {
    const { now } = this.world;
    this.waiting = this.waiting.filter(({ since }) => now - since <= QUEUE_DURATION);
    const [host, guest] = this.waiting.flatMap((seat) => {
      const socketId = this.connectionOf(seat);
      return socketId === undefined ? [] : { ...seat, socketId };
    });
    if (guest) this.pair(host, guest);
  }

  /** A pair that is made already stays: its start signal is on the way. */
  leaveQueue(socketId: string): void {
    this.waiting = this.waiting.filter((seat) => this.connectionOf(seat) !== socketId);
  }

  disconnect(socketId: string): void {
    this.dissolve((seat) => seat.socketId === socketId);
  }

  /** Only to the sender's opponent, whatever the message says of its source and target. */
  relay(socketId: string, signal: unknown): void {
    const pair = this.pairs.find((seats) => seats.some((seat) => seat.socketId === socketId));
    const other = pair?.find((seat) => seat.socketId !== socketId);
    if (other) this.world.pushes.push({ socket: other.socketId }, PenaltyEvent.SERVER_SIGNAL, { signal });
  }

  startAgainstBot(person: Person): PenaltyGameJson {
    const { penaltyRooms, players, random } = this.world;
    const entry = person.account.penaltyEntry;
    if (!entry) throw new Refusal('No entry has been paid');
    this.withdraw(person);
    const rivals = players.byIds(penaltyRooms.current().rivals.map(({ id }) => id));
    // The two are shown face to face.
    const bot = random.pick(rivals.filter(({ avatarId }) => avatarId !== person.avatarId));
    return { ...this.open(entry, bot, random.pick([STRIKER, GOALKEEPER])), isHost: false, singleplayer: true };
  }

  /** @param rounds "1" for each round that went the player's way, "0" for the others */
  finish(person: Person, rounds: string, onDispute: (dispute: object) => void): PenaltyFinishJson {
    const { penaltyRooms, wallets } = this.world;
    const entry = person.account.penaltyEntry;
    if (!entry?.game) throw new Refusal('No game is open');
    const { game, stake, roomId } = entry;
    if (rounds.length !== game.roundCount || /[^01]/.test(rounds)) throw new Refusal('No report of this game');

    if (game.expected && game.expected !== rounds) onDispute({ userId: person.id, rounds, ...game });
    this.tellOpponent(person, rounds);
    this.withdraw(person);
    person.account.penaltyEntry = undefined;

    const { scored, isWon } = judge(rounds, game.mode);
    const rewards = times([...(isWon ? FOR_WIN : FOR_LOSS), ...times(FOR_GOAL, scored)], stake);
    const levelUp = wallets.grant(person, ...rewards);
    const myRank = penaltyRooms.addPoints(person, roomId, valueIn(rewards, GoodsType.PENALTY_POINT));
    return { result: isWon, rewards, levelUp, myRank, ...wallets.stamina(person) };
  }

  private pair(host: Seat, guest: Seat): void {
    const mode = this.world.random.pick([STRIKER, GOALKEEPER]);
    this.waiting = this.waiting.filter(({ person }) => person !== host.person && person !== guest.person);
    this.pairs.push([host, guest]);
    const start = (seat: Seat, other: Seat, event: string, mode: PenaltyGameMode) =>
      this.world.pushes.push({ socket: seat.socketId }, event, {
        target: other.socketId,
        gameInfo: { ...this.open(seat.entry, other.person, mode), isHost: seat === host, singleplayer: false },
      } satisfies PenaltyStartJson);
    start(guest, host, PenaltyEvent.SERVER_PEER_START, getOpposite(mode));
    start(host, guest, PenaltyEvent.SERVER_HOST_START, mode);
  }

  private open(entry: PenaltyEntry, opponent: Player, mode: PenaltyGameMode) {
    const { teams, script, now } = this.world;
    const team = teams.of(opponent);
    const roundCount = script.penaltyRounds ?? ROUNDS;
    entry.game = { opponentId: opponent.id, startTs: now, mode, roundCount };
    return {
      mode,
      roundCount,
      goalkeeperReactionTime: REACTION_TIME,
      timestamp: now,
      opponentId: opponent.id,
      opponentName: opponent.name,
      opponentUrl: opponent.avatarUrl,
      opponentSkin: opponent.avatarId,
      opponentPremium: opponent.premiumUntil,
      opponentUniform: team?.uniform ?? 1,
      opponentColors: team?.emblem.colors ?? [13, 12, 12],
    };
  }

  /** Notes in the opponent's game, if it is still open, what his report has to say. */
  private tellOpponent({ id, account }: Person, rounds: string): void {
    const own = account.penaltyEntry?.game;
    const theirs = this.world.players.find(own?.opponentId)?.account?.penaltyEntry?.game;
    if (theirs?.opponentId !== id || theirs.startTs !== own?.startTs) return;
    theirs.expected = rounds.replace(/./g, (digit) => (digit === '1' ? '0' : '1'));
  }

  private connectionOf({ person, socketId }: Seat): string | undefined {
    const { pushes } = this.world;
    return pushes.ownerOf(socketId) ? socketId : pushes.connectionOf(person.id);
  }

  private withdraw(person: Person): void {
    this.waiting = this.waiting.filter((seat) => seat.person !== person);
    this.dissolve((seat) => seat.person === person);
  }

  /** A dissolved pair relays nothing more: a client would keep a late signal for its next link. */
  private dissolve(isMeant: (seat: Seat) => boolean): void {
    this.pairs = this.pairs.filter((seats) => !seats.some(isMeant));
  }
}

/** Goals scored against goals conceded. A level game goes to the winner of the first round. */
function judge(rounds: string, firstMode: PenaltyGameMode): { scored: number; isWon: boolean } {
  const count = (mode: PenaltyGameMode, digit: string) =>
    [...rounds].filter((each, round) => each === digit && (round % 2 === 0) === (mode === firstMode)).length;
  const [scored, conceded] = [count(STRIKER, '1'), count(GOALKEEPER, '0')];
  return { scored, isWon: scored === conceded ? rounds[0] === '1' : scored > conceded };
}
