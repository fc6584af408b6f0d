/*
 * Tests how the game and chat sockets open, rejoin rooms and report their status, with fake
 * sockets in place of real connections. The game is assembled anew before each test, and `sockets`
 * and `game` are refilled from it. A test connects, directly or through a connection step, then
 * plays the server's part with accept() and fail() on the fake socket. What was emitted, the
 * proxy's status and whether a step still runs are the evidence.
 */
import { setImmediate } from 'node:timers/promises';
import { beforeEach, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { SocketStatus } from '#game/constants/network/SocketStatus';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ChatSocketProxy } from '#game/model/network/socket/ChatSocketProxy';
import { describeSignal } from '#game/model/network/socket/describeSignal';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { MakeSocketConnectionModelAction } from '#game/model/network/socket/MakeSocketConnectionModelAction';
import { UserProxy } from '#game/model/user/UserProxy';
import type { FakeSockets } from '#test/support/FakeSockets';
import { assembleGame } from '#test/support/game';
import { standIn } from '#test/support/standIn';
import { registerListener } from './Listener';

const { CONNECTED, ERROR, CLOSED } = SocketStatus;
/**
 * Heads the emitted list after every accept in the tests that check room joins, ahead of the rooms
 * given to joinRoom().
 */
const TEAM_JOIN = ['joinRoom', { teamId: 'mine' }];

let sockets: FakeSockets;
let game: GameSocketProxy;

function runStep() {
  const step = new MakeSocketConnectionModelAction(game);
  step.run();
  return step;
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  ({ sockets } = assembleGame().platform);
  game = facade.retrieveProxy(GameSocketProxy);
  registerListener();
});

it('opens with the session of the moment, and drops what is emitted before', () => {
  game.log('Unheard');
  facade.retrieveProxy(UserProxy).setData({ id: 'u1', sessionId: 's1' });
  game.connect();
  game.log('Heard');
  expect(sockets.game.options).toEqual({
    path: '/contest-service',
    auth: { userId: 'u1', sessionId: 's1' },
    timeout: 5000,
    reconnectionAttempts: 3,
  });
  expect(sockets.game.emitted).toEqual([['clientLog', { text: 'Heard' }]]);
});

it('tells each socket its own containers, in order', () => {
  const told: string[] = [];
  const { CONTEST, TEAM, PENALTY_GAME, CHAT } = ProxyNames;
  // Registered in the reverse of the expected order, so the order of the calls cannot come from
  // the order of registration.
  for (const name of [CHAT, PENALTY_GAME, TEAM, CONTEST]) standIn(name, { initSocket: () => told.push(name) });
  game.connect();
  facade.retrieveProxy(ChatSocketProxy).connect();
  sockets.game.accept();
  sockets.chat.accept();
  expect(told).toEqual([CONTEST, TEAM, PENALTY_GAME, CHAT]);
});

it('keeps the latest payload of a remembered room for a new connection, until it disconnects', () => {
  const connect = () => {
    game.connect();
    sockets.game.accept();
    return sockets.game;
  };
  const first = connect();
  // Both joins name the same room, so the second payload replaces the first and the next
  // connection sends one join, with 'new'.
  for (const teamId of ['old', 'new']) game.joinRoom('joinQuickMatchRoom', { teamId }, true);
  expect(connect().emitted).toEqual([TEAM_JOIN, ['joinQuickMatchRoom', { teamId: 'new' }]]);
  expect(first.isClosed).toBe(true);
  facade.sendNotification('socketDisconnectAll');
  expect([game.status, game.socket, sockets.game.isClosed]).toEqual([CLOSED, undefined, true]);
  // The disconnect has also emptied the remembered rooms, so only the team's join is left.
  expect(connect().emitted).toEqual([TEAM_JOIN]);
});

it('joins the other rooms when one join throws', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // JSON cannot hold a bigint, which is what makes this join throw while the one after it must
  // still go out.
  game.joinRoom('broken', { unwritable: 1n }, true);
  game.joinRoom('sound', {}, true);
  game.connect();
  sockets.game.accept();
  expect(sockets.game.emitted).toEqual([TEAM_JOIN, ['sound', {}]]);
});

it('lets a step pass at once over a connected socket, also while that one reconnects', async () => {
  const step = runStep();
  sockets.game.accept();
  // Gives pending promise callbacks a turn, so that the step has seen the acceptance before the
  // socket fails.
  await setImmediate();
  sockets.game.fail();
  expect([step.isRunning(), runStep().isRunning()]).toEqual([false, false]);
  expect([game.status, sockets.opened.length]).toEqual([CONNECTED, 1]);
});

it('ends every connection attempt at its own first failure, whatever the status before', async () => {
  // The rounds start from a fresh game, from the ERROR that the first round left, and from a
  // disconnect. A step that took the old status for its own result would end too early or not at
  // all.
  for (const before of [() => {}, () => {}, () => game.disconnect()]) {
    before();
    const step = runStep();
    sockets.game.fail();
    await setImmediate();
    expect([step.isRunning(), game.status]).toEqual([false, ERROR]);
  }
  // A failed attempt ends the step but not the socket: the last one can still be accepted.
  sockets.game.accept();
  expect(game.status).toBe(CONNECTED);
});

it('lets a waiting step follow a newer attempt, but not go on after a disconnect', async () => {
  const steps = [runStep(), runStep()];
  sockets.game.fail();
  steps.push(runStep());
  game.disconnect();
  steps.push(runStep());
  sockets.game.accept();
  await setImmediate();
  // The third step was waiting when disconnect() came, so it stays running although the fourth
  // step's attempt is accepted.
  expect(steps.map((step) => step.isRunning())).toEqual([false, false, true, false]);
});

// The third signal carries its private text in the type itself, so a type outside the known ones
// must not be echoed.
it.each([
  [{ type: 'offer', sdp: 'a=ice-pwd:secret' }, 'offer'],
  [{ type: 'candidate', candidate: { candidate: '192.0.2.1' } }, 'candidate'],
  [{ type: '192.0.2.1 secret' }, 'unknown'],
  [null, 'unknown'],
])('says of the peer signal %j no more than "%s"', (signal, text) => {
  expect(describeSignal(signal)).toBe(text);
});
