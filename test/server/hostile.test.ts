/*
 * Sends malformed and ill-typed input through the HTTP routes, the sockets and the login, and
 * checks that the backend still works afterwards. Odd values are kept as JSON text and are either
 * sent as they stand or put under every known member name at once. The request and socket tests
 * end with the same check that the league room still has matches.
 */
import { expect, test } from 'vitest';
import type { Backend } from '#server/Backend';
import { routes } from '#server/routes/index';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { joined, leagueRoom, MINUTE, personOf, temporaryFolder } from './support';

const ODD_VALUES = ['null', '{}', '[]', '-1', '1e999', '"__proto__"', '"\\ud800"', '[1e308,-1e308]', '{"toString":1}'];
/**
 * The empty text and the lone brace do not parse; the others parse, but mostly not to a plain
 * object.
 */
const ODD_BODIES = ['', 'null', '5', '"x"', '[]', '{', '{"__proto__":{"polluted":true}}'];
const MEMBERS =
  'authToken guestKey guid name avatar region referrerKey nickname viewType matchId teamId range messageId text ' +
  'segmentId multiplier playersNearby targetId activeTargets targetType optionId id selectedId selectedDay ' +
  'attack defend speed season type milestone isPremium';

function bodyOf(value: string): string {
  // The array turns into text with commas between its items, which gives
  // {"authToken":null,"guestKey":null,...} for the value null.
  return `{${MEMBERS.split(' ').map((name) => `"${name}":${value}`)}}`;
}

/** The back-end fails the test if it has had an internal error, so all that is left to ask is whether it goes on. */
async function expectAlive(backend: Backend, client: WireClient): Promise<void> {
  backend.advance(MINUTE);
  expect((await leagueRoom(client)).matches).not.toEqual([]);
  // A fresh object would inherit this member if a body had been merged into Object.prototype.
  expect({}).not.toHaveProperty('polluted');
}

test('every request answers an odd body with an envelope', async () => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend);
  // Deleting the account or leaving the team would take away what the later requests and the final
  // check rely on.
  for (const { service, path } of routes.filter(
    ({ method, path }) => method === 'POST' && !['/delete', '/team/leave'].includes(path),
  )) {
    const address = `${backend.url}${service}${path}?userId=${client.userId}&sessionId=${client.sessionId}`;
    for (const body of [...ODD_BODIES, ...ODD_VALUES.map(bodyOf)]) {
      const answer = await (await fetch(address, { method: 'POST', body })).json();
      // Only the presence of a numeric code counts, since an odd body may be refused or accepted.
      // The second argument names the route and body on failure.
      expect(answer.service.code, `${path} ${body}`).toBeTypeOf('number');
    }
  }
  await expectAlive(backend, client);
});

test('a report that is nested too deeply for the log is no error', async () => {
  const backend = await startBackend({ dataFolder: temporaryFolder() });
  const body = `{"stack":${'['.repeat(32_000)}${']'.repeat(32_000)}}`;
  for (const path of ['/funnel-service/api/reportCrash', '/game-server/debug/log']) {
    const answer = await (await fetch(`${backend.url}${path}`, { method: 'POST', body })).json();
    expect(answer.service.code).toBe(0);
  }
});

test.each(['game', 'chat'] as const)('the %s socket outlives odd events', async (name) => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend);
  const socket = await joined(client, name);
  for (const event of ['joinRoom', 'joinQuickMatchRoom', 'clientLog', 'clinetSendChatMessage', 'error', '__proto__']) {
    for (const value of ODD_VALUES) {
      await socket.emit(event, JSON.parse(value));
      // Handlers see the value both as the whole payload and inside an object with the expected
      // names.
      await socket.emit(event, JSON.parse(bodyOf(value)));
    }
  }
  await expectAlive(backend, client);
});

test('a login cannot park long texts in the world', async () => {
  const backend = await startBackend();
  const long = 'x'.repeat(5000);
  const client = await WireClient.guest(backend, long, { guid: long, region: long, name: long, avatar: long });
  // The whole person, written out, is shorter than a single one of the texts, so none of them can
  // have been kept in full.
  expect(JSON.stringify(personOf(backend, client)).length).toBeLessThan(long.length);
});
