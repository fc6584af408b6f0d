/*
 * Brings a player into the lobby of a simulated backend, pairs him with a second client, and
 * checks how the shoot-out ended. The room made by enterRoom is handed to the other helpers, which
 * read its backend, platform, recorder and request log. The opponent talks over two channels: the
 * game socket carries queueing, the start message and link signals, while the peer link carries
 * the moves. Its link does not exist until openLink is called, so signals are stored until then
 * and moves said earlier are dropped.
 */
import { expect, onTestFinished } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import type { PenaltyGameJson } from '#game/model/network/wire/penalty';
import type { PenaltyStartJson } from '#game/model/network/wire/socket';
import type { ISimplePeerData } from '#game/model/penalty/link/peerMessages';
import { SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { PenaltyGameMediator } from '#game/view/mediators/penalty/PenaltyGameMediator';
import { playFor, startQuietBackend, until } from '#test/support/backend';
import { eventually } from '#test/support/eventually';
import type { FakePeerLink } from '#test/support/FakePeers';
import { enterLobby, isInLobby, press, requireShown, shown } from '#test/support/road';
import { WireClient } from '#test/support/WireClient';

export const CARD = 'PenaltyMatchContainer/PenaltyMatch';

/** The lobby of a quiet world whose shoot-outs have two rounds. */
export async function enterRoom() {
  const backend = await startQuietBackend();
  // Has to come before the lobby and the queue, so that the games started later already have two
  // rounds.
  backend.switches.shortenShootOuts(2);
  const game = await enterLobby(backend);
  onTestFinished(() => facade.retrieveMediator(PenaltyGameMediator)?.viewLogic.free());
  const me = backend.switches.me;
  return {
    ...game,
    backend,
    me,
    // Counts requests by the end of their path and by this player's id, which keeps the opponent's
    // own queue request out of the figures.
    sent: (path: string) => backend.requests.filter((each) => each.path.endsWith(path) && each.query.userId === me.id),
  };
}

export type Room = Awaited<ReturnType<typeof enterRoom>>;

/** A whole shoot-out may lie before it. */
export const untilShown = (path: string): Promise<void> => until(() => shown(path), 90_000);

/** The other phone, worked by the test: it joins the queue, carries its link's signals, and says what it is told to. */
export async function createOpponent({ backend, platform }: Room, name = 'opponent') {
  const client = await WireClient.guest(backend, name);
  const { socket } = await client.connect('game');
  const heard: ISimplePeerData[] = [];
  // Signals that came before the link was opened, in order of arrival; openLink replays them.
  const signals: unknown[] = [];
  let link: FakePeerLink | undefined;
  let game: PenaltyGameJson | undefined;
  const onStart = ({ gameInfo }: PenaltyStartJson) => {
    game = gameInfo;
  };
  // Host and guest get differently named start messages with the same payload, and the opponent
  // may be either.
  socket.on('penaltyServerHostStart', onStart).on('penaltyServerPeerStart', onStart);
  socket.on('penaltyServerSignal', ({ signal }) => (link ? link.signal(signal) : signals.push(signal)));
  const sayRaw = (text: string) => link?.send(text);
  return {
    heard,
    sayRaw,
    say: (event: string, data: unknown = null) => sayRaw(JSON.stringify({ event, data })),
    leave: () => link?.destroy(),
    queue: () => client.data('/penalty/joinQueue', { multiplier: 1, socketId: socket.id }),
    async openLink(): Promise<PenaltyGameJson> {
      // The start message arrives some time after queueing, so this waits for it. Without a queue
      // entry and a partner it would never come.
      const own = await eventually(() => game);
      link = platform.peers.open(
        { initiator: own.isHost, iceServers: [] },
        {
          onSignal: (signal) => socket.emit('penaltyClientSignal', { signal }),
          onData: (text) => heard.push(JSON.parse(text)),
          onConnect: () => {},
          onError: () => {},
        },
      );
      // The other side may have signalled before this link existed. Without the replay its offer
      // would be lost and the two would not connect.
      for (const signal of signals) link.signal(signal);
      return own;
    },
  };
}

export type Opponent = Awaited<ReturnType<typeof createOpponent>>;

/** Whoever stands in the queue first is the host. */
export async function pair(room: Room, role: 'host' | 'guest'): Promise<Opponent> {
  const opponent = await createOpponent(room);
  // The order decides the role: for 'guest' the opponent is queued before the player presses the
  // button, for 'host' only once the player's queue screen shows.
  if (role === 'guest') await opponent.queue();
  await press(`${CARD}/Button`);
  await until(() => shown('QueueContent'));
  if (role === 'host') await opponent.queue();
  // A first link in the list means that the player's side has begun to connect; the opponent opens
  // his own later through openLink.
  await eventually(() => room.platform.peers.links.length > 0);
  return opponent;
}

/** The result page tells of every round, after one entry, one field and one report, and the lobby takes taps again. */
export async function expectOneGame({ recorder, sent }: Room): Promise<void> {
  await untilShown('RewardContent');
  // Leaves time for a second entry, report or start to turn up, which the counts below would then
  // catch.
  await playFor(3000);
  expect([sent('/joinQueue').length, sent('/finishGame').length]).toEqual([1, 1]);
  expect(recorder.bodiesOf(PenaltyGameNotifications.START_GAME)).toHaveLength(1);
  const rounds = requireShown('RewardContent/PvpContent/MyPlayer/Rounds').children.filter(({ active }) => active);
  const signs = rounds.map((round) => round.children.filter(({ active }) => active).map(({ name }) => name));
  const reported = recorder.bodiesOf<boolean[]>(PenaltyGameNotifications.GAME_COMPLETED).at(-1);
  // Each round must show exactly one active sign. A report of [true, false] expects [['Won'],
  // ['Lost']]; a missing report gives undefined and fails.
  expect(signs).toEqual(reported?.map((won) => [won ? 'Won' : 'Lost']));
  expect([isInLobby(), shown('TopContent'), SimplePeerController.connected]).toEqual([true, undefined, false]);
}
