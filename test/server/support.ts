import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished } from 'vitest';
import type { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreJson } from '#game/model/network/wire/goods';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import type { Backend, BackendOptions } from '#server/Backend';
import type { Person } from '#server/world/State';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const DAY = 24 * 60 * MINUTE;

export function temporaryFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'kickvale-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

export async function balance(client: WireClient, type: GoodsType): Promise<number | undefined> {
  return (await client.data<ScoreJson>('/score')).find((each) => each.type === type)?.value;
}

/** The league room of a player who has a team. */
export function leagueRoom(client: WireClient) {
  return client.data<{ [Key in keyof LeagueRoomJson]-?: NonNullable<LeagueRoomJson[Key]> }>('/league/room');
}

/** A socket that has joined its team's room. */
export async function joined(client: WireClient, name: 'game' | 'chat', payload: object = {}) {
  const socket = await client.connect(name);
  await socket.emit('joinRoom', payload);
  return socket;
}

export function personOf(backend: Backend, client: WireClient): Person {
  return backend.world.accounts.authenticate(client.userId, client.sessionId);
}

/** A new guest who has fetched his matches and joined the game socket. */
export async function enterLobby(options: BackendOptions = {}) {
  const backend = await startBackend(options);
  const client = await WireClient.guest(backend);
  const room = await leagueRoom(client);
  return { backend, switches: backend.switches, client, room, game: await joined(client, 'game') };
}

/** A new guest in the lobby of a world whose simulated players stand still. */
export const quietLobby = (options: BackendOptions = {}) => enterLobby({ lively: false, ...options });

/** The request is refused with that code, and leaves the world as it was. */
export async function expectRefusal(backend: Backend, client: WireClient, path: string, body: object, code = -1) {
  const picture = () => JSON.stringify([personOf(backend, client), backend.world.timetable.all()]);
  const before = picture();
  expect(await client.code(path, body), `${path} ${JSON.stringify(body)}`).toBe(code);
  expect(picture()).toBe(before);
}
