/**
 * Playing against the real back-end in the same process, over real HTTP and Socket.IO.
 *
 *     const backend = await startGameBackend();
 *     const { recorder } = assembleGame(online(backend));
 *     await signIn(backend);
 *     sendRequest(RequestType.GET_SCORE);
 *     await until(() => recorder.names.includes('handleGetScoreResponse'));
 */

import { setImmediate, setTimeout } from 'node:timers/promises';
import { onTestFinished } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ManualClock } from '#engine/headless/ManualClock';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { LoginResponseParser } from '#game/model/network/parsers/user/LoginResponseParser';
import { UserProxy } from '#game/model/user/UserProxy';
import type { Backend, BackendOptions } from '#server/Backend';
import { advance, FRAME } from './engine';
import { REAL_TIME_LIMIT } from './eventually';
import type { GameOptions } from './game';
import { RealNetwork } from './RealNetwork';
import { startBackend } from './startBackend';
import { WireClient } from './WireClient';

/** In real milliseconds: for how long the game's clock stands still for an answer. */
const PATIENCE = 500;

const network = new RealNetwork();
let clock = new ManualClock();
let current: Backend | undefined;

/** A back-end whose world follows the game's clock, from that date on. It stops with the running test. */
export async function startGameBackend(options: BackendOptions = {}, date?: number): Promise<Backend> {
  clock = new ManualClock(date);
  const backend = await startBackend({ clock: () => clock.date(), ...options });
  current = backend;
  onTestFinished(() => {
    network.close();
    current = undefined;
  });
  return backend;
}

/** A world in which nobody else moves. `prepare` sets the newcomer up, as soon as he exists. */
export async function startQuietBackend(prepare?: (backend: Backend) => unknown): Promise<Backend> {
  const backend = await startGameBackend({ lively: false });
  if (prepare) backend.switches.forNewcomer(() => prepare(backend));
  return backend;
}

export const failChatSocket = ({ willRetry }: { willRetry: boolean }) =>
  network.reportFailure('/chat-service', willRetry);

export const requestsTo = ({ requests }: Backend, path: string) => requests.filter((request) => request.path === path);

export const bodiesTo = (backend: Backend, path: string) => requestsTo(backend, path).map(({ body }) => body);

/** The options of a launch that talks to the back-end. They cut an earlier launch off, and go on from its date. */
export function online(backend: Backend, { settings, host, platform }: GameOptions = {}): GameOptions {
  network.close();
  clock = new ManualClock(clock.date());
  return {
    settings: { ...backend.settings, ...settings },
    host: { clock, ...host },
    platform: { http: network, sockets: network, ...platform },
  };
}

/** Gives the game a guest's session without going through the login. */
export async function signIn(backend: Backend, authToken = 'guest-token'): Promise<void> {
  const login = await new WireClient(backend).logIn('guest', { authToken, guestKey: authToken });
  const user = facade.retrieveProxy(UserProxy);
  const network = facade.retrieveProxy(NetworkProxy);
  user.setData(new LoginResponseParser().parseResponse(login));
  network.addUrlParam('userId', user.getUserId());
  network.addUrlParam('sessionId', user.getSessionId());
}

/**
 * Plays frames, asset loads and network traffic until the condition holds, and fails if it does not within `gameTime`.
 * The clock never outruns the network: it waits for an answer, and keeps to real time for one that is held back.
 * To have a request time out, move the clock with `sleep`. It works with the fake ports too.
 */
export async function until(condition: () => unknown, gameTime = 60_000): Promise<void> {
  const end = engine.clock.now() + gameTime;
  // Only these frames count against real time: the others take as long as the machine makes them.
  let heldBack = 0;
  for (await engine.assets.idle(); !condition(); await engine.assets.idle()) {
    if (engine.clock.now() >= end || heldBack > REAL_TIME_LIMIT) throw new Error(`It never came to: ${condition}`);
    const waited = network.waitingFor;
    if (waited === undefined) await playFrame();
    else if (waited < PATIENCE) await setTimeout(1);
    else {
      await Promise.all([playFrame(), setTimeout(FRAME)]);
      heldBack += FRAME;
    }
  }
}

/** As `until`, for a span of game time. */
export function playFor(milliseconds: number): Promise<void> {
  const end = engine.clock.now() + milliseconds;
  return until(() => engine.clock.now() >= end, Number.POSITIVE_INFINITY);
}

async function playFrame(): Promise<void> {
  advance();
  current?.world.update();
  await setImmediate();
}
