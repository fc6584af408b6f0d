/*
 * Drives NetworkProxy and GameSocketProxy against a backend started anew before each test.
 * Requests go out through send, which hands back a way to wait for their outcome; the recorder
 * keeps the notifications raised meanwhile, and the backend keeps what reached it, so a test can
 * compare both sides. Misbehaviour is set on the backend (faults, sockets, stop) before the
 * traffic that is to meet it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { RequestType } from '#game/constants/network/RequestType';
import { SocketStatus } from '#game/constants/network/SocketStatus';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { GetRegionModelAction } from '#game/model/geolocation/GetRegionModelAction';
import type { NetworkError } from '#game/model/network/NetworkError';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { createRequest, type RequestArgument } from '#game/model/network/requests';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { MakeSocketConnectionModelAction } from '#game/model/network/socket/MakeSocketConnectionModelAction';
import type { Backend } from '#server/Backend';
import type { Faults } from '#server/http/Faults';
import { online, playFor, requestsTo, signIn, startGameBackend, until } from '#test/support/backend';
import { sleep } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { registerListener } from './Listener';

let backend: Backend;
let recorder: NotificationRecorder;

// The order matters: the game is assembled from online(backend), so the backend has to exist
// first, and signing in comes last because it needs both.
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  backend = await startGameBackend();
  ({ recorder } = assembleGame(online(backend)));
  await signIn(backend);
});

/** Sends a request whose outcome no command takes up. Gives the function that waits for that outcome. */
function send<Type extends RequestType>(type: Type, ...body: RequestArgument<Type>) {
  // Stays undefined until the callback runs, which is how until tells an unanswered request from
  // one answered with null data or a null error.
  let outcome: { data: unknown; error: NetworkError | null } | undefined;
  const request = createRequest(type, ...body).setCallback((data, error) => {
    outcome = { data, error };
  });
  // Both commands go before the request does, so that neither a success nor a failure can set off
  // further game logic.
  for (const name of [request.successNotification, request.failNotification]) facade.removeCommand(name);
  facade.retrieveProxy(NetworkProxy).sendRequest(request);
  // The request has already left when this function is returned, so a test can hold back answers
  // or move the clock before it waits.
  return async () => {
    await until(() => outcome);
    return outcome;
  };
}

/**
 * Counts arrivals at the backend, so the repeats of a single request each add one.
 */
const attempts = () => requestsTo(backend, '/score').length;
const badConnections = () => recorder.only('handleBadConnection').length;

describe('requests', () => {
  it('reads every answer of the road to the lobby, without the clock running ahead', async () => {
    // The array sends all eleven requests before the first is awaited, so they are under way
    // together.
    const outcomes = [
      send(RequestType.GET_PLAYER_INFO),
      send(RequestType.GET_SCORE),
      send(RequestType.GET_GAME_CONFIG),
      send(RequestType.GET_STORE_CONFIG),
      send(RequestType.GET_REFERRAL_KEY),
      send(RequestType.GET_LEAGUE_ROOM_INFO),
      send(RequestType.SEASON_INFO),
      send(RequestType.GET_GLOBAL_LEADERBOARD),
      send(RequestType.GOLDEN_BOOT_SEASON),
      send(RequestType.GET_NEWS_MESSAGES),
      send(RequestType.GET_CHAT_MESSAGES, { room: null }),
    ];
    for (const outcome of outcomes) expect(await outcome()).toEqual({ data: expect.any(Object), error: null });
    // Each time-out raises one handleBadConnection, so a count of zero shows that the clock didn't
    // overtake the answers.
    expect(badConnections()).toBe(0);
  });

  it('finds the region', async () => {
    const step = new GetRegionModelAction();
    step.run();
    await until(() => !step.isRunning());
    expect(facade.retrieveProxy(GeolocationProxy).region).toBe('Spain');
  });

  // Columns: title, fault, expected error code (undefined for success) and attempts at /score. Cut
  // connections are tried again up to five attempts in all: after four cuts the fifth attempt
  // succeeds, after five the request ends with 301. An answer that arrives, however unreadable or
  // negative, is final after one attempt.
  it.each<[string, (faults: Faults) => void, number | undefined, number]>([
    ['four cut connections', (faults) => faults.drop('/score', 4), undefined, 5],
    ['five cut connections', (faults) => faults.drop('/score', 5), 301, 5],
    ["a gateway's error page", (faults) => faults.answerHtml('/score'), 1001, 1],
    ['an empty body', (faults) => faults.answerRaw('/score', ''), 1001, 1],
    ['JSON without an envelope', (faults) => faults.answerRaw('/score', '{"data":[]}'), 1001, 1],
    [
      'data that the parser throws on',
      (faults) => faults.answerRaw('/score', '{"service":{"code":0},"data":[null]}'),
      1001,
      1,
    ],
    ['a refusal', (faults) => faults.fail('/score', -38), -38, 1],
    ['a session that has ended', () => facade.retrieveProxy(NetworkProxy).addUrlParam('sessionId', 'old'), -5, 1],
  ])('meets %s', async (_, misbehave, code, expectedAttempts) => {
    vi.spyOn(console, 'error').mockReturnValue();
    // Has to precede send, which dispatches the request at once.
    misbehave(backend.faults);
    const outcome = await send(RequestType.GET_SCORE)();
    expect([outcome?.error?.code, attempts()]).toEqual([code, expectedAttempts]);
    // toMatchObject compares array lengths, so a failure must be notified exactly once, and a
    // request saved by its repeats not at all.
    expect(recorder.bodiesOf('handleServerError')).toMatchObject(code ? [{ code, requestType: 'getScore' }] : []);
  });

  it('reads the envelope of an answer whatever its HTTP status', async () => {
    const outcome = await send(RequestType.GET_PLAYER_CONFIG)();
    expect(outcome?.error?.message).toBe('No such request');
  });

  // Columns: time-outs, total attempts, error code. Two time-outs leave a third attempt that
  // succeeds; five use up the limit and end in 300, where cut connections end in 301.
  it.each([
    [2, 3, undefined],
    [5, 5, 300],
  ])('after %i time-outs has made %i attempts, and ignores the late answers', async (timeouts, total, code) => {
    const release = backend.faults.answerLate('/score', timeouts);
    const outcome = send(RequestType.GET_SCORE);
    for (let attempt = 1; attempt <= timeouts; attempt++) {
      // The clock moves on by 30,000 only once the backend has seen this attempt, so each pass
      // times out one attempt.
      await until(() => attempts() === attempt);
      sleep(30_000);
    }
    // The held answers go out only now, after their attempts have timed out.
    release();
    expect([(await outcome())?.error?.code, attempts(), badConnections()]).toEqual([code, total, timeouts]);
    // Leaves time for the late answers to come in; a second notification would mean that one of
    // them was taken up.
    await playFor(2000);
    expect(recorder.only('handleGetScoreResponse', 'handleServerError')).toHaveLength(1);
  });

  it('plays on at the pace of real time while an answer is held back', async () => {
    const release = backend.faults.answerLate('/score');
    const outcome = send(RequestType.GET_SCORE);
    await playFor(100);
    release();
    expect([(await outcome())?.error, attempts()]).toEqual([null, 1]);
    // A clock that ran ahead during the wait would show here, or as a second attempt above.
    expect(engine.clock.now()).toBeLessThan(3000);
  });
});

describe('sockets', () => {
  let socket: GameSocketProxy;

  // Lists every event the backend received, clientLog included, in order of arrival.
  const joins = () => backend.socketEvents.map(({ event }) => event);
  // The step also ends when connecting fails, so callers must look at the returned status.
  const connectStep = async () => {
    const step = new MakeSocketConnectionModelAction(socket);
    step.run();
    await until(() => !step.isRunning());
    return socket.status;
  };

  // Runs after the outer beforeEach, so the game is already assembled when the listener takes its
  // place.
  beforeEach(() => {
    socket = facade.retrieveProxy(GameSocketProxy);
    registerListener();
  });

  it('joins its rooms again after a drop, and then hears each event once', async () => {
    expect(await connectStep()).toBe(SocketStatus.CONNECTED);
    socket.joinRoom('joinQuickMatchRoom', { teamId: 'left', otherTeams: ['right'] }, true);
    // Two events: the listener's own joinRoom on connecting, then the quick match room joined
    // above.
    await until(() => joins().length === 2);
    backend.sockets.dropAll();
    await until(() => joins().length === 4);
    expect(joins()).toEqual(['joinRoom', 'joinQuickMatchRoom', 'joinRoom', 'joinQuickMatchRoom']);

    backend.push('serverNewsAdded', 'in the room', { quickMatchRoom: [] });
    await until(() => recorder.bodiesOf('heard').includes('in the room'));
    // Handlers bound a second time on reconnecting would make this two.
    expect(recorder.bodiesOf('heard').filter((body) => body === 'in the room')).toHaveLength(1);
    expect(recorder.bodiesOf('socketConnected')).toEqual(['gameSocketProxy', 'gameSocketProxy']);
  });

  it('delivers what was emitted before the connection stood', async () => {
    // Not awaited, so the log call below is made while the connection is still being set up.
    socket.connect();
    socket.log('Early');
    await until(() => joins().includes('clientLog'));
  });

  it('goes into error when its reconnection is refused, so that the next step connects anew', async () => {
    await connectStep();
    // Set before the drop, or the reconnection could get through.
    backend.sockets.refusing = true;
    backend.sockets.dropAll();
    await until(() => socket.status === SocketStatus.ERROR);
    expect(await connectStep()).toBe(SocketStatus.ERROR);
    backend.sockets.refusing = false;
    expect(await connectStep()).toBe(SocketStatus.CONNECTED);
  });

  it('gives up on a server that is gone, and no later step hangs on it', async () => {
    await connectStep();
    await backend.stop();
    await until(() => socket.status === SocketStatus.ERROR);
    expect(await connectStep()).toBe(SocketStatus.ERROR);
    // Even after an explicit disconnect the next step has to end; if it hung, connectStep would
    // never return.
    socket.disconnect();
    expect(await connectStep()).toBe(SocketStatus.ERROR);
  });
});
