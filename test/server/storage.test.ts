/*
 * Checks what the back-end keeps in its data folder, and what it does when that folder or the
 * files in it fail. The tests start a back-end on a temporary folder, let a guest act, and stop it
 * or spoil a file; then they look at the folder, the log lines and often a second back-end on the
 * same folder. The world goes into world.json by way of world.json.new, while world.json.lock
 * marks who holds it. Stopping writes the world, so a test that reads the file or starts a
 * successor stops the first back-end before that.
 */
import { spawnSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmdirSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { describe, expect, test } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Backend } from '#server/Backend';
import type { Account, State } from '#server/world/State';
import { eventually } from '#test/support/eventually';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { balance, DAY, joined, leagueRoom, MINUTE, personOf, temporaryFolder } from './support';

test('a player who comes back tomorrow finds team and balances, and no token was written down', async () => {
  const dataFolder = temporaryFolder();
  const today = await Backend.start({ dataFolder });
  const before = await WireClient.guest(today, 'guest-secret');
  const { customToken } = await before.logIn('google', { authToken: 'google-secret', guestKey: 'guest-secret' });
  const { myTeam, matches } = await leagueRoom(before);
  today.world.wallets.grant(personOf(today, before), { type: GoodsType.GOLD, value: 23 });
  // The line break tests the log format: written raw, it would split the entry and JSON.parse
  // below would throw.
  await before.data('/log', { text: 'line\nforged' });
  await today.stop();

  // Reads whatever the folder holds, so a secret that slipped into the reports is found as well as
  // one in the world.
  const files = readdirSync(dataFolder).map((name) => readFileSync(join(dataFolder, name), 'utf8'));
  for (const secret of ['guest-secret', 'google-secret', customToken, before.sessionId]) {
    expect(files.join()).not.toContain(secret);
  }
  const report = JSON.parse(readFileSync(join(dataFolder, 'reports.log'), 'utf8'));
  expect(report).toMatchObject({ kind: 'debug', report: { text: 'line\nforged' } });

  // Starts a day later with the same guest key, which alone has to lead back to the account.
  const after = await WireClient.guest(
    await startBackend({ dataFolder, clock: () => Date.now() + DAY }),
    'guest-secret',
  );
  const room = await leagueRoom(after);
  expect([after.userId, room.myTeam.id]).toEqual([before.userId, myTeam.id]);
  // The 100 gold a guest starts with and the 23 granted above.
  expect(await balance(after, GoodsType.GOLD)).toBe(123);
  // Even the first match offered now starts later than the second one of the day before.
  expect(room.matches[0].matchStart).toBeGreaterThan(matches[1].matchStart);
});

test('a purchase that is sent again after a restart is paid once, and no answer to a login is saved', async () => {
  const dataFolder = temporaryFolder();
  const first = await Backend.start({ dataFolder });
  const { userId, sessionId } = await WireClient.guest(first);
  const post = async ({ url }: Backend, path: string, body: object) => {
    // Both requests carry the id 1, and the login must still get an answer of its own instead of
    // that of the purchase.
    const address = `${url}${path}?userId=${userId}&sessionId=${sessionId}&requestId=1`;
    return (await fetch(address, { method: 'POST', body: JSON.stringify(body) })).json();
  };
  const buy = (backend: Backend) => post(backend, '/payment-service/api/validate', { productId: 'energy_25' });
  const answer = await buy(first);
  const login = await post(first, '/user-service/api/login/guest', { authToken: 'guest-token' });
  await first.stop();
  expect(readFileSync(join(dataFolder, 'world.json'), 'utf8')).not.toContain(login.data.sessionInfo.sessionId);

  const second = await startBackend({ dataFolder });
  // The session id from before the restart is used again, so sessions have to outlive the restart
  // although the id itself is not in the file.
  expect(await buy(second)).toEqual(answer);
  // energy_25 costs 50 of the 100 gold. Paid twice, it would leave 0.
  expect(second.switches.balance(GoodsType.GOLD)).toBe(50);
});

test('a repeated purchase is paid once, whatever is asked in between, and only what changes the world is remembered', async () => {
  const backend = await startBackend();
  const { userId, sessionId } = await WireClient.guest(backend);
  const post = async (path: string, body: object, id: number, session = sessionId) => {
    const address = `${backend.url}${path}?userId=${userId}&sessionId=${session}&requestId=${id}`;
    return (await fetch(address, { method: 'POST', body: JSON.stringify(body) })).json();
  };
  const buy = () => post('/payment-service/api/validate', { productId: 'energy_25' }, 0);
  const answer = await buy();
  // Requests without a valid session must not push the remembered purchase out, however many they
  // are.
  for (let id = 1; id <= 500; id++) await post('/payment-service/api/validate', {}, id, 'none');
  // A search has a valid session but changes nothing, so it leaves no remembered answer either.
  // That is why one reply, the purchase, is expected below.
  await post('/game-server/api/team/find', { text: 'a' }, 501);
  expect(await buy()).toEqual(answer);
  expect(backend.switches.balance(GoodsType.GOLD)).toBe(50);
  expect(backend.world.state.replies.size).toBe(1);

  // These requests do change the world and are remembered, but 200 of them may leave at most 100
  // answers, which keeps the table from growing without end.
  for (let id = 1; id <= 200; id++) await post('/game-server/api/news/markSeen', {}, id);
  expect(backend.world.state.replies.size).toBeLessThanOrEqual(100);
});

test('on a full disk no order is confirmed and nothing changes, which the log says once', async () => {
  const dataFolder = temporaryFolder();
  const draft = join(dataFolder, 'world.json.new');
  const lines: string[] = [];
  const backend = await startBackend({ dataFolder, log: (line) => lines.push(line) });
  const client = await WireClient.guest(backend);
  const order = { productId: 'gold_100', purchaseToken: 'sandbox:gold_100:1' };
  // No file can be written where a folder stands.
  mkdirSync(draft);
  // The order is refused here and once more in the loop, and the same purchase token is accepted
  // after the repair. A failed save must therefore not use the token up.
  expect(await client.code('/validate', order)).toBe(-1);
  for (const path of ['/validate', '/news/markSeen']) expect(await client.code(path, order), path).toBe(-1);
  // Fetching the room still works, unlike the requests before it that would have to be saved.
  expect(await client.code('/league/room')).toBe(0);
  // Three requests were refused by now, yet the log holds one line.
  expect(lines).toEqual([expect.stringContaining('cannot be saved')]);

  rmdirSync(draft);
  expect(await client.code('/validate', order)).toBe(0);
  // Read straight after the confirmation, without stopping the back-end: the order has to be on
  // disk by the time the client is told.
  expect(readFileSync(join(dataFolder, 'world.json'), 'utf8')).toMatch(/"orders":\{"\$map":\[\["/);
  // 100 gold at the start and 100 from the order, credited once despite three attempts.
  expect(backend.switches.balance(GoodsType.GOLD)).toBe(200);
});

test('a disk that fails while nobody plays is told once, and holds changes back until it is sound again', async () => {
  const dataFolder = temporaryFolder();
  const lock = join(dataFolder, 'world.json.lock');
  const lines: string[] = [];
  const backend = await startBackend({ dataFolder, log: (line) => lines.push(line) });
  // Kept to be put back unchanged, since a lock with other contents means that another back-end
  // has taken over.
  const mark = readFileSync(lock, 'utf8');
  rmSync(lock);
  mkdirSync(lock);
  // Real time has to pass, because the back-end must find the fault by itself, with no request to
  // set it off.
  await setTimeout(2500);
  const client = await WireClient.guest(backend);
  expect(await client.code('/news/markSeen')).toBe(-1);
  // The dot matches no line break, so the pattern also demands that the message is a single line.
  expect(lines).toEqual([expect.stringMatching(/^The world cannot be saved.*$/)]);

  rmdirSync(lock);
  writeFileSync(lock, mark);
  expect(await client.code('/news/markSeen')).toBe(0);
});

test('a disk that takes no world keeps the game from starting, with one line that says so', async () => {
  // A folder cannot be made below a regular file, which gives the ENOTDIR expected at the end.
  const file = join(temporaryFolder(), 'file');
  writeFileSync(file, '');
  // Runs the real entry point in a process of its own, as the exit code and the error output are
  // what counts. The script path is relative, so the tests have to run from the project's root.
  const { status, stderr } = spawnSync(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, KICKVALE_DATA: join(file, 'data') },
    encoding: 'utf8',
    timeout: MINUTE,
  });
  // The pattern spans the whole error output from first to last character, so a stack trace after
  // the message would fail it.
  expect([status, stderr]).toEqual([1, expect.stringMatching(/^Kickvale cannot start: ENOTDIR.*\n$/)]);
});

// The lock is replaced by that of a living process, by one with the very id of this process, or by
// none. In the second case the process id alone cannot tell the two back-ends apart, and it still
// has to notice.
test.each([
  ['holds the file', `${process.ppid}`],
  ['of the same process id holds the file', `${process.pid}`],
  ['has held it in the meantime', undefined],
])('a back-end that was suspended while another %s writes nothing more, and ends', async (_, lock) => {
  const dataFolder = temporaryFolder();
  const lines: string[] = [];
  const backend = await startBackend({ dataFolder, log: (line) => lines.push(line) });
  await WireClient.guest(backend);
  const file = join(dataFolder, 'world.json');
  rmSync(`${file}.lock`);
  if (lock) writeFileSync(`${file}.lock`, lock);
  // Stands for a world saved by the other back-end, which must be left as it is.
  writeFileSync(file, 'newer');

  // fetch rejects when nothing answers at the address, so this waits until the back-end has closed
  // by itself.
  await eventually(() =>
    fetch(backend.url).then(
      () => false,
      () => true,
    ),
  );
  // Stopping normally saves. After the takeover it must neither write the world nor touch the
  // foreign lock, nor leave one where none was.
  await backend.stop();
  expect(readdirSync(dataFolder)).toEqual(lock ? ['world.json', 'world.json.lock'] : ['world.json']);
  expect(readFileSync(file, 'utf8')).toBe('newer');
  expect(lines).toEqual([expect.stringContaining('taken over')]);
});

test('a page that stood open through a restart hears what has become of its matches', async () => {
  const dataFolder = temporaryFolder();
  const first = await Backend.start({ dataFolder });
  const { userId, sessionId } = await WireClient.guest(first);
  await first.stop();

  const second = await startBackend({ dataFolder, lively: false });
  second.switches.finishMatch();
  // Takes over id and session without signing in or fetching the room, as a page does that was
  // never reloaded.
  const page = Object.assign(new WireClient(second), { userId, sessionId });
  const game = await joined(page, 'game');
  expect(await game.heard('contestFinished')).toHaveLength(1);
});

test('files that cannot be read are set aside with a message, none overwriting another', async () => {
  const dataFolder = temporaryFolder();
  // The first is JSON cut off in the middle, the second is whole but of a format the back-end does
  // not take.
  const contents = ['{"format":1,"players":{"$ma', '{"format":99}'];
  const lines: string[] = [];
  for (const content of contents) {
    writeFileSync(join(dataFolder, 'world.json'), content);
    // Start and stop are both needed in each round: the start sets the file aside, and the stop
    // frees the folder for the next round.
    await (await Backend.start({ dataFolder, log: (line) => lines.push(line) })).stop();
  }
  for (const [index, content] of contents.entries()) {
    const aside = join(dataFolder, `world.json.unreadable-${index + 1}`);
    expect(readFileSync(aside, 'utf8')).toBe(content);
    expect(lines[index]).toContain(aside);
  }
});

describe('a file that is JSON of the right format', () => {
  // The row inserted last, as a Map keeps the order of insertion. The table must not be empty,
  // since the cast hides an undefined result.
  const last = <Row>(table: Map<string, Row>) => [...table.values()].at(-1) as Row;
  const lastAccount = ({ players }: State) => last(players).account as Account;

  /** Saves a world that has been lived in and then meddled with, and tells whether the next start sets it aside. */
  async function isSetAside(meddle: (state: State) => unknown): Promise<boolean> {
    // Builds a world with a deleted account, a seated captain and 15 minutes of play before it is
    // meddled with. Meddling comes last, so that nothing mends the damage before stop() writes it
    // down.
    const dataFolder = temporaryFolder();
    const first = await Backend.start({ dataFolder, seating: 'captain' });
    await (await WireClient.guest(first, 'leaver')).data('/delete');
    await leagueRoom(await WireClient.guest(first));
    first.advance(15 * MINUTE);
    meddle(first.world.state);
    await first.stop();

    const second = await startBackend({ dataFolder, log: () => {} });
    // A file that was taken up must also be fit to play on, so a guest signs in and fetches his
    // room before the folder is looked at.
    await leagueRoom(await WireClient.guest(second));
    return readdirSync(dataFolder).includes('world.json.unreadable-1');
  }

  test('is taken up when it is whole', async () => {
    expect(await isSetAside(() => {})).toBe(false);
  });

  test('is taken up when it lacks the fields of a newer back-end', async () => {
    // Reflect.deleteProperty removes fields that the types call required. Players without an
    // account get a throwaway object, on which the deletion does nothing.
    const forget = ({ players, teams }: State) => {
      for (const { account = {} } of players.values()) Reflect.deleteProperty(account, 'trophies');
      for (const team of teams.values()) Reflect.deleteProperty(team, 'applications');
    };
    expect(await isSetAside(forget)).toBe(false);
  });

  // Every case spoils one spot and leaves the rest whole. The casts to never let values through
  // that the types forbid.
  test.each<[string, (state: State) => unknown]>([
    ['a player is null', ({ players }) => players.set('u2', null as never)],
    ['an account is empty', ({ players }) => Object.assign(last(players), { account: {} })],
    ["a player's team is gone", ({ players, teams }) => teams.delete(`${last(players).teamId}`)],
    ['a team has no members list', ({ teams }) => Object.assign(last(teams), { memberIds: null })],
    ['no players are left', ({ players }) => players.clear()],
    ["a team's applications are null", ({ teams }) => Object.assign(last(teams), { applications: null })],
    ['a team has locked out null', ({ teams }) => last(teams).lockedOut.push(null as never)],
    ["a player's minigames are null", (state) => Object.assign(lastAccount(state), { minigamesMet: null })],
    ["a player's transfers are null", (state) => Object.assign(lastAccount(state), { freeTransfersUsed: null })],
    ['a trophy is null', ({ players }) => last(players).account?.trophies.push(null as never)],
    ['a penalty room has no entrants', ({ penaltyRooms }) => Object.assign(penaltyRooms[0], { entrants: null })],
    ['the answers sent are no table', (state) => Object.assign(state, { replies: [] })],
    ['a match has no segments', ({ matches }) => Object.assign(last(matches), { segments: [] })],
  ])('is set aside when %s', async (_, meddle) => {
    expect(await isSetAside(meddle)).toBe(true);
  });
});

// The columns are the process id in the lock, the age of the lock in milliseconds, and whether the
// world gets saved. The parent process is sure to be alive, so the first and last case differ in
// age alone: a living id with a lock a minute old does not count.
test.each([
  ['a running back-end keeps a second one off the file', process.ppid, 0, false],
  ['a process that has died does not', 2 ** 30, 0, true],
  ['a dead back-end whose process id is in use again does not', process.ppid, MINUTE, true],
])('the lock of %s', async (_, pid, age, isSaved) => {
  const dataFolder = temporaryFolder();
  const lock = join(dataFolder, 'world.json.lock');
  writeFileSync(lock, `${pid}`);
  utimesSync(lock, new Date(), new Date(Date.now() - age));
  await (await Backend.start({ dataFolder, log: () => {} })).stop();
  // A back-end that got the file removes its lock on stopping and leaves the world. One that was
  // kept off leaves the other's lock and writes nothing.
  expect(readdirSync(dataFolder)).toEqual([isSaved ? 'world.json' : 'world.json.lock']);
});

test('a back-end that was kept off the file takes no money', async () => {
  const dataFolder = temporaryFolder();
  writeFileSync(join(dataFolder, 'world.json.lock'), `${process.ppid}`);
  const client = await WireClient.guest(await startBackend({ dataFolder, log: () => {} }));
  const order = { productId: 'gold_100', purchaseToken: 'sandbox:gold_100:1' };
  // An order with a purchase token is refused because it could not be kept, whereas energy paid
  // from the gold balance goes through.
  expect(await client.code('/validate', order)).toBe(-1);
  expect(await client.code('/validate', { productId: 'energy_25' })).toBe(0);
});

test('the world is saved soon after a player has done something, and not while nobody plays', async () => {
  const dataFolder = temporaryFolder();
  const file = join(dataFolder, 'world.json');
  const client = await WireClient.guest(await startBackend({ dataFolder, clock: Date.now }));
  await eventually(() => existsSync(file));
  expect(readFileSync(file, 'utf8')).toContain(`"${client.userId}"`);
  // With the file gone, a later save would show itself by bringing it back.
  rmSync(file);
  // A crash report does not count as playing, so it must not set off a save.
  await client.data('/reportCrash');
  await setTimeout(1500);
  expect(existsSync(file)).toBe(false);
});

test('strangers can fill neither the disk with reports nor the world with countries', async () => {
  const dataFolder = temporaryFolder();
  const backend = await startBackend({ dataFolder });
  const stranger = new WireClient(backend);
  // Sends 18 million characters in all, of which less than 1.1 million bytes may stay on disk,
  // summed over the report files.
  for (let count = 0; count < 300; count++) await stranger.data('/reportCrash', { stack: 'x'.repeat(60_000) });
  const logs = readdirSync(dataFolder).filter((name) => name.startsWith('reports'));
  expect(logs.reduce((sum, name) => sum + statSync(join(dataFolder, name)).size, 0)).toBeLessThan(1_100_000);
  for (let count = 0; count < 20; count++) await WireClient.guest(backend, `${count}`, { region: `Land ${count}` });
  // Twenty guests name regions of their own, and the teams must still be spread over 30 regions.
  expect(new Set(backend.world.teams.all().map(({ region }) => region)).size).toBe(30);
});
