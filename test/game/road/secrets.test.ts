/*
 * Makes a debug build log as much as possible and then searches everything it wrote for secrets.
 * It goes through a guest login, a social login, a peer signal, a lost connection and a broken
 * answer, since these are moments when a token or session id could slip into a message. Console
 * output, socket events and reports to the server are gathered into one text, which must contain
 * none of the values.
 */
import { inspect } from 'node:util';
import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { RequestType } from '#game/constants/network/RequestType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { sendRequest } from '#game/model/network/requests';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { enterLobby, shown } from '#test/support/road';

const PEER_PASSWORD = 'a=ice-pwd:peer-secret';

it('a debug build writes no token, session id or peer signal to the console or to the server', async () => {
  // The spies are in place before the launch, so output from the very first login is caught too.
  const outputs = (['log', 'warn', 'error'] as const).map((name) => vi.spyOn(console, name).mockReturnValue());
  const backend = await startGameBackend();
  const { recorder, platform } = await enterLobby(backend, { settings: { debug: true } });

  facade.sendNotification('socialLoginTo', SocialPlatformType.GOOGLE_STANDALONE);
  await until(() => platform.storage.getItem('customLoginToken'));
  backend.push('penaltyServerSignal', { signal: { type: 'offer', sdp: PEER_PASSWORD } });
  await until(() => backend.socketEvents.some(({ event }) => event === 'clientLog'));
  // Losing the sockets forces a reconnect, and with it whatever is logged about joining again.
  backend.sockets.dropAll();
  await until(() => recorder.names.includes('socketConnected'));
  backend.faults.drop('/player');
  backend.faults.answerRaw('/player', '{"service":{"code":0}}');
  sendRequest(RequestType.GET_PLAYER_INFO);
  await until(() => shown('MessagePopup'));
  await playFor(100);

  const secrets = new Set([
    PEER_PASSWORD,
    platform.storage.getItem('customLoginToken'),
    ...backend.requests.flatMap(
      ({ query, body }) => (body as { authToken?: string })?.authToken ?? query.sessionId ?? [],
    ),
  ]);
  const reports = backend.requests.filter(({ path }) => path === '/reportCrash' || path === '/log');
  // By default inspect shortens deep objects, long arrays and long strings, which could hide a
  // secret. The three nulls lift those limits.
  const written = inspect(
    [outputs.map(({ mock }) => mock.calls), backend.socketEvents, reports.map(({ body }) => body)],
    { depth: null, maxArrayLength: null, maxStringLength: null },
  );
  // Beside those two: the tokens and the sessions of both logins.
  expect(secrets.size).toBe(6);
  // This proves that the text holds real log output, so the absence of the secrets means
  // something.
  expect(written).toContain('Malformed answer');
  for (const secret of secrets) expect(written).not.toContain(secret);
});
