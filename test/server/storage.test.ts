import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Backend } from '#server/Backend';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { balance, DAY, leagueRoom, personOf, temporaryFolder } from './support';

test('a player who comes back tomorrow finds team and balances, and no token was written down', async () => {
  const dataFolder = temporaryFolder();
  const today = await Backend.start({ dataFolder });
  const before = await WireClient.guest(today, 'guest-secret');
  const { customToken } = await before.logIn('google', { authToken: 'google-secret', guestKey: 'guest-secret' });
  const { myTeam, matches } = await leagueRoom(before);
  today.world.players.credit(personOf(today, before), { type: GoodsType.GOLD, value: 23 });
  await before.data('/log', { text: 'line\nforged' });
  await today.stop();

  const files = readdirSync(dataFolder).map((name) => readFileSync(join(dataFolder, name), 'utf8'));
  for (const secret of ['guest-secret', 'google-secret', customToken, before.sessionId]) {
    expect(files.join()).not.toContain(secret);
  }
  const report = JSON.parse(readFileSync(join(dataFolder, 'reports.log'), 'utf8'));
  expect(report).toMatchObject({ kind: 'debug', report: { text: 'line\nforged' } });

  const after = await WireClient.guest(
    await startBackend({ dataFolder, clock: () => Date.now() + DAY }),
    'guest-secret',
  );
  const room = await leagueRoom(after);
  expect([after.userId, room.myTeam.id]).toEqual([before.userId, myTeam.id]);
  expect(await balance(after, GoodsType.GOLD)).toBe(123);
  expect(room.matches[0].matchStart).toBeGreaterThan(matches[1].matchStart);
});

test('files that cannot be read are set aside with a message, none overwriting another', async () => {
  const dataFolder = temporaryFolder();
  const contents = ['{"format":1,"players":{"$ma', '{"format":99}'];
  const lines: string[] = [];
  for (const content of contents) {
    writeFileSync(join(dataFolder, 'world.json'), content);
    await (await Backend.start({ dataFolder, log: (line) => lines.push(line) })).stop();
  }
  for (const [index, content] of contents.entries()) {
    const aside = join(dataFolder, `world.json.unreadable-${index + 1}`);
    expect(readFileSync(aside, 'utf8')).toBe(content);
    expect(lines[index]).toContain(aside);
  }
});

test.each([
  ['a running process keeps a second back-end off the file', process.ppid, false],
  ['a process that has died does not', 2 ** 30, true],
])('the lock of %s', async (_, pid, isSaved) => {
  const dataFolder = temporaryFolder();
  writeFileSync(join(dataFolder, 'world.json.lock'), `${pid}`);
  await (await Backend.start({ dataFolder, log: () => {} })).stop();
  expect(readdirSync(dataFolder)).toEqual([isSaved ? 'world.json' : 'world.json.lock']);
});
