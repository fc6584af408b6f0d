import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import type { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreJson } from '#game/model/network/wire/goods';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import type { Backend } from '#server/Backend';
import type { Person } from '#server/world/State';
import type { WireClient } from '#test/support/WireClient';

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
