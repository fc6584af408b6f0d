/*
 * Checks the HTTP side of the backend: the built game's files, the settings, plain routes,
 * injected faults, the choice of port and the check of host and origin. Requests go through rawGet
 * where the exact path, the headers or the packed bytes matter, and through fetch or WireClient
 * elsewhere. The tests start backends of their own, so faults, logs and ports do not carry over
 * from one to the next.
 */
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { describe, expect, test } from 'vitest';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { Environment } from '#game/constants/network/Environment';
import type { Backend } from '#server/Backend';
import { readEnvironment } from '#server/environment';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { personOf, temporaryFolder } from './support';

/** Unlike `fetch`, sends the path untouched and leaves the body packed. */
async function rawGet(backend: Backend, path: string, headers: Record<string, string> = {}) {
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    // The promise settles as soon as the headers are in, whatever the status; the body is read
    // afterwards.
    request(backend.url, { path, headers }, resolve).on('error', reject).end();
  });
  return { status: response.statusCode, headers: response.headers, body: await buffer(response) };
}

describe('the built game', () => {
  // Both names end in a hash before the extension, which is what allows them to be cached for
  // good.
  const SCRIPT = '/assets/main-Ab3_x-9Z.js';
  const ATLAS = '/art/ui-AutoAtlas-c0f565f503.webp';

  function serveGame() {
    const folder = temporaryFolder();
    mkdirSync(join(folder, 'dist/assets'), { recursive: true });
    mkdirSync(join(folder, 'dist/art'));
    writeFileSync(join(folder, 'dist', ATLAS), 'atlas');
    writeFileSync(join(folder, 'dist/index.html'), 'page');
    writeFileSync(join(folder, 'dist', SCRIPT), 'script');
    // The name begins with that of the served folder, so comparing paths by a bare "dist" prefix
    // would wrongly take this file for a part of it.
    writeFileSync(join(folder, 'dist-secret'), 'secret');
    // The link itself lies within the folder and only its target is outside, so looking at the
    // requested path alone would not be enough.
    symlinkSync(join(folder, 'dist-secret'), join(folder, 'dist/link'));
    return startBackend({ dist: join(folder, 'dist') });
  }

  test('hashed files are packed and cached for good, the page is checked each time', async () => {
    const backend = await serveGame();
    // With both packings on offer, brotli must win; the next request shows that gzip is still used
    // when it is the only one.
    const brotli = await rawGet(backend, SCRIPT, { 'accept-encoding': 'gzip, br' });
    const gzip = await rawGet(backend, SCRIPT, { 'accept-encoding': 'gzip' });
    expect(`${brotliDecompressSync(brotli.body)} ${gunzipSync(gzip.body)}`).toBe('script script');
    expect(brotli.headers).toMatchObject({
      'content-encoding': 'br',
      'cache-control': expect.stringContaining('immutable'),
    });
    const atlas = await rawGet(backend, ATLAS, { 'accept-encoding': 'br' });
    // The atlas arrives as its plain text although brotli was accepted: an image format is already
    // packed. Its caching is the same as the script's.
    expect([`${atlas.body}`, atlas.headers['cache-control']]).toEqual(['atlas', brotli.headers['cache-control']]);

    // The query must not keep the root path from finding the page.
    const page = await rawGet(backend, '/?referrer=x');
    expect([`${page.body}`, page.headers['cache-control']]).toEqual(['page', 'no-cache']);
    // "no-cache" lets a browser keep the page but makes it ask again. Sending the etag back then
    // costs only an empty 304.
    expect((await rawGet(backend, '/', { 'if-none-match': `${page.headers.etag}` })).status).toBe(304);
  });

  test('nothing outside its folder can be reached', async () => {
    const backend = await serveGame();
    // Covers climbing out in plain and percent-coded form, the link, a NUL character, an
    // incomplete escape and a folder. All must end as 404, not as an internal error.
    const paths = ['/../dist-secret', '/..%2fdist-secret', '/%2e%2e%2fdist-secret', '/link', '/%00', '/%', '/assets'];
    for (const path of paths) expect((await rawGet(backend, path)).status, path).toBe(404);
  });
});

test('the settings point at the host that the page was opened under, and take overrides', async () => {
  const options = readEnvironment({ KICKVALE_PLATFORM: 'iOS', KICKVALE_SETTINGS: '{"keys":{"geolocation":"k"}}' });
  // The Host header differs from the address really used, so the expected addresses can only have
  // come from the header.
  const { body } = await rawGet(await startBackend(options), '/settings.json', { host: 'localhost:1234' });
  // Overriding one key must leave the others in place: penaltyPassphrase is still there with its
  // 16 characters.
  expect(JSON.parse(`${body}`)).toEqual({
    environment: Environment.STAGE1,
    baseAddresses: { [Environment.STAGE1]: 'http://localhost:1234' },
    geolocationAddress: 'http://localhost:1234',
    platform: BuildTypePlatform.IOS,
    debug: false,
    keys: { geolocation: 'k', penaltyPassphrase: expect.stringMatching(/^.{16}$/) },
  });
  expect(() => readEnvironment({ KICKVALE_SPEED: 'fast' })).toThrow('KICKVALE_SPEED');
  // Every plain object inherits a "constructor" member, so looking the name up in a table without
  // checking for own members would accept it.
  expect(() => readEnvironment({ KICKVALE_SEATING: 'constructor' })).toThrow('KICKVALE_SEATING');
});

test('geolocation has no envelope, images are missing, and what is no route is refused', async () => {
  const backend = await startBackend({ country: 'Peru' });
  expect(await (await fetch(`${backend.url}/json?fields=country&key=`)).json()).toEqual({ country: 'Peru' });
  expect((await fetch(`${backend.url}/images/12_banner.png`)).status).toBe(404);
  // fetch sends GET, whereas this route takes POST. The path alone is not enough to match, and the
  // refusal still has an envelope.
  const wrongMethod = await fetch(`${backend.url}/user-service/api/delete`);
  expect([wrongMethod.status, (await wrongMethod.json()).service.code]).toEqual([404, -1]);
  expect((await new WireClient(backend).send('/log', { text: 'x'.repeat(100_000) })).status).toBe(413);
});

test('an internal error is a refusal, and is logged without the session', async () => {
  const lines: string[] = [];
  const backend = await startBackend({ log: (line) => lines.push(line) });
  const client = await WireClient.guest(backend);
  // Breaks the player's state on purpose, so that the handler for the news throws a TypeError.
  Object.assign(personOf(backend, client).account, { news: null });
  expect(await client.code('/news/getAllMessages')).toBe(-1);
  expect(lines).toEqual([expect.stringContaining('/news/getAllMessages failed: TypeError')]);
  expect(lines[0]).not.toContain(client.sessionId);
});

describe('faults', () => {
  test('they strike in the order given, so many times, and without serving the request', async () => {
    const backend = await startBackend();
    const client = await WireClient.guest(backend);
    // Faults for one path form a queue, and each request to it uses up one strike. Here the first
    // two requests are dropped, the third gets -38, the fourth HTML, the fifth the raw text, and
    // the sixth reaches the real handler.
    backend.faults.drop('/delete', 2);
    backend.faults.fail('/delete', -38);
    backend.faults.answerHtml('/delete');
    backend.faults.answerRaw('/delete', 'null');

    await expect(client.send('/delete')).rejects.toThrow();
    await expect(client.send('/delete')).rejects.toThrow();
    expect(await client.code('/delete')).toBe(-38);
    expect(await (await client.send('/delete')).text()).toMatch(/^<html>/);
    expect(await (await client.send('/delete')).text()).toBe('null');
    // A request to another path is not touched by the faults.
    expect(await client.code('/player')).toBe(0);
    // Success here shows that the account still existed, so none of the five faulty requests had
    // deleted it.
    expect(await client.code('/delete')).toBe(0);
    // Dropped requests are recorded too: five faults and one real answer.
    expect(backend.requests.filter(({ path }) => path === '/delete')).toHaveLength(6);
  });

  test('a late answer is served at once and sent on release', async () => {
    const backend = await startBackend();
    const client = await WireClient.guest(backend);
    const release = backend.faults.answerLate('/updateData');
    let answered = false;
    const answer = client.code('/updateData', { nickname: 'Early' }).finally(() => {
      answered = true;
    });
    // The change shows in the world while the answer is still held back, so a client can lose or
    // await an answer to work that is already done.
    await expect.poll(() => personOf(backend, client).name).toBe('Early');
    // A full round trip gives the held answer time to slip out, should it not really be held.
    await client.data('/player');
    expect(answered).toBe(false);
    release();
    expect(await answer).toBe(0);
  });
});

test('a port that is taken is an error, unless any port will do', async () => {
  // The first backend stays open and so keeps the port occupied for both attempts below.
  const port = Number(new URL((await startBackend()).url).port);
  await expect(startBackend({ port })).rejects.toThrow('EADDRINUSE');
  const second = await startBackend({ port, anyPortIfTaken: true });
  expect((await fetch(`${second.url}/settings.json`)).ok).toBe(true);
});

// The accepted row names a local host and an origin that matches it. A foreign name is refused
// even if it starts with "localhost", and a loopback origin is refused when its port is not the
// one addressed.
test.each([
  [{ host: 'localhost:1', origin: 'http://localhost:1' }, true],
  [{ host: 'rebound.example' }, false],
  [{ host: 'localhost.rebound.example' }, false],
  [{ origin: 'https://other.example' }, false],
  [{ origin: 'http://127.0.0.1:1' }, false],
])('a request or socket with %o is let in: %s', async (headers, isLetIn) => {
  const backend = await startBackend();
  expect((await rawGet(backend, '/json', headers)).status).toBe(isLetIn ? 200 : 403);
  // The upgrade is written by hand, because the host and origin headers must be set freely.
  const handshake = {
    connection: 'Upgrade',
    upgrade: 'websocket',
    'sec-websocket-version': '13',
    'sec-websocket-key': 'dGhlIHNhbXBsZSBub25jZQ==',
  };
  // A completed upgrade resolves to true, since destroy() returns the socket and its destroyed
  // flag is then set. A refused handshake shows up as a connection error and resolves to false.
  const isUpgraded = new Promise((resolve) => {
    request(backend.url, { path: '/chat-service/?EIO=4&transport=websocket', headers: { ...handshake, ...headers } })
      .on('upgrade', (_, socket) => resolve(socket.destroy().destroyed))
      .on('error', () => resolve(false))
      .end();
  });
  expect(await isUpgraded).toBe(isLetIn);
});
