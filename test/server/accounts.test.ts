/*
 * Starts a backend for each test and talks to it through a wire client, checking accounts from
 * login to deletion. Logins decide between opening, attaching and creating an account, and
 * referral keys lead to rewards in the referrer's news. Further tests cover sessions, nickname and
 * portrait changes, leaving a team, and energy that refills with the backend's clock. Answers are
 * mostly judged by response data or numeric codes, but some tests reach into the backend's own
 * state to prepare or verify a case. Seating is an option read when an account is made, so it is
 * set just before the login it should affect.
 */
import { describe, expect, test } from 'vitest';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import type { GameConfigJson } from '#game/model/network/wire/config';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { ProfileEventJson } from '#game/model/network/wire/socket';
import type { FaceJson, ReferralKeyJson } from '#game/model/network/wire/user';
import { routes } from '#server/routes/index';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { balance, joined, leagueRoom, MINUTE, personOf, SECOND } from './support';

describe('logging in', () => {
  test('a guest token makes an account once, and opens it again with a new session', async () => {
    const client = new WireClient(await startBackend());
    const first = await client.logIn('guest', { authToken: 'a', guid: 'install-1' });
    // The auth token alone identifies the guest: another login route and another install id still
    // open the same account, which keeps the id of its first install. Only the session is new.
    const again = await client.logIn('stageGuest', { authToken: 'a', guid: 'install-2' });
    const other = await client.logIn('guest', { authToken: 'b' });

    expect([first.firstLogin, again.firstLogin, other.firstLogin]).toEqual([true, false, true]);
    expect(again).toMatchObject({ userInfo: first.userInfo, originGuid: 'install-1', accountAttached: false });
    expect(again.sessionInfo).not.toEqual(first.sessionInfo);
    expect(other.userInfo?.userId).not.toBe(first.userInfo?.userId);
  });

  test('refused guests get -11 while platforms still get in; a login without a token is refused', async () => {
    const client = new WireClient(await startBackend({ guestsAllowed: false }));
    expect(await client.code('/login/guest', { authToken: 'a' })).toBe(-11);
    // Turning guests away is separate from checking tokens: the same token passes on a platform
    // route, while an empty one fails there with a different code.
    expect(await client.code('/login/google', { authToken: 'a' })).toBe(0);
    expect(await client.code('/login/google', { authToken: '' })).toBe(-1);
  });

  test('a new platform is attached to the guest and pays once; a second one makes another account', async () => {
    const client = await WireClient.guest(await startBackend(), 'key');
    const guestId = client.userId;
    // The guest key names the account at hand, and the auth token identifies the platform user to
    // be attached to it.
    const request = { authToken: 'fb-1', guestKey: 'key' };

    expect(await client.logIn('fbStandalone', request)).toMatchObject({
      userInfo: {
        userId: guestId,
        userCredentials: [{ credentialType: 'GUEST' }, { credentialType: 'FB_STANDALONE' }],
      },
      accountAttached: true,
      firstLogin: false,
      socialConnectionRewardAvailable: false,
    });
    expect(await client.logIn('fbStandalone', request)).toMatchObject({ userInfo: { userId: guestId } });
    // A new guest starts with 50, so 100 means one reward of 50. Paying again on the second login
    // would give 150.
    expect(await balance(client, GoodsType.STAMINA)).toBe(100);

    // The same token text on another platform is somebody else.
    expect(await client.logIn('google', request)).toMatchObject({ accountAttached: false, firstLogin: true });
  });

  test('a known platform account wins over the guest at hand', async () => {
    const backend = await startBackend();
    // The space and the hyphen are dropped from the proposed name while the accented letter stays,
    // giving 'ZoëvanDijk'.
    const owner = await new WireClient(backend).logIn('apple', { authToken: 'code', name: 'Zoë van-Dijk' });
    const guest = await WireClient.guest(backend, 'key');
    // The token already belongs to an account, so that one is opened and the guest key is ignored.
    // Attaching here would leave one platform user with two accounts.
    expect(await guest.logIn('apple', { authToken: 'code', guestKey: 'key' })).toMatchObject({
      userInfo: { userId: owner.userInfo?.userId, nickname: 'ZoëvanDijk' },
      accountAttached: false,
    });
  });

  test('a custom token opens its account until that is deleted', async () => {
    const client = new WireClient(await startBackend());
    const { customToken, userInfo } = await client.logIn('google', { authToken: 'id-token' });
    // The token handed out by the first login takes the place of the platform's token, and the
    // flag tells the server which kind it is getting.
    const request = { authToken: customToken, isTokenCustom: true };
    expect(await client.logIn('google', request)).toMatchObject({ userInfo, customToken });
    await client.data('/delete');
    // After deletion the token must fail with its own code; creating a new account for it would
    // hide that the old one is gone.
    expect(await client.code('/login/google', request)).toBe(NetworkCodes.USER_NOT_FOUND);
  });

  test('a referral key rewards its owner for a new account only, as soon as that enters the game', async () => {
    const backend = await startBackend();
    const referrer = await WireClient.guest(backend, 'old');
    const { key } = await referrer.data<ReferralKeyJson>('/referral/getReferrerKey');
    const friend = new WireClient(backend);
    const request = { authToken: 'new', referrerKey: key };
    // The answer tells the client to drop the key, since it has been used with this login.
    expect((await friend.logIn('guest', request)).removeReferrerKey).toBe(true);
    // Both visits send the key again and enter the game. Only the first entry may pay, so a second
    // message would show that the reward is tied to visits and not to the new account.
    for (let visit = 1; visit <= 2; visit++) {
      await friend.logIn('guest', request);
      await (await friend.connect('game')).emit('joinRoom');
    }
    // An account made without a key, to show that the reward does not come from just any newcomer.
    await WireClient.guest(backend, 'stranger');

    const news = await referrer.data<NewsMessageJson[]>('/news/getAllMessages');
    const { referral } = await referrer.data<GameConfigJson>('/game/config');
    // An array pattern also fixes the length, so this demands exactly one reward message, sent by
    // the friend.
    expect(news.filter(({ type }) => type === NewsMessageType.REFERRAL_REWARD)).toMatchObject([
      { senderId: friend.userId, reward: referral?.reward },
    ]);
  });
});

test('a friend who keeps the proposed name brings the reward once, from his first lesson on', async () => {
  const backend = await startBackend();
  const referrer = await WireClient.guest(backend, 'old');
  const { key } = await referrer.data<ReferralKeyJson>('/referral/getReferrerKey');
  const { news } = personOf(backend, referrer).account;
  // Counts anew on each call from the server's own list, so messages added later are included.
  const rewards = () => news.filter(({ type }) => type === NewsMessageType.REFERRAL_REWARD).length;
  // Set after the referrer was made, so that only the friend starts in the tutorial.
  backend.options.seating = 'tutorial';
  const friend = new WireClient(backend);
  await friend.logIn('guest', { authToken: 'new', referrerKey: key });
  // Logging in is not enough: the reward waits for the first lesson, and the second lesson must
  // not repeat it.
  expect(rewards()).toBe(0);
  for (let lesson = 1; lesson <= 2; lesson++) {
    await friend.data('/tutorial/next');
    expect(rewards()).toBe(1);
  }
});

test("every request but logins and reports answers -5 to another player's session", async () => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend, 'a');
  // Keeps the first player's session but claims the second player's id, so the session is real and
  // only the pairing is wrong.
  client.userId = (await WireClient.guest(backend, 'b')).userId;
  // Built from the route table, so a route added later is checked as well unless it matches one of
  // the exceptions. The log path is matched exactly, the login and crash report paths by their
  // beginning.
  const guarded = routes.map(({ path }) => path).filter((path) => !/^\/(login\/|log$|reportCrash)/.test(path));
  for (const path of guarded) expect(await client.code(path), path).toBe(NetworkCodes.INVALID_SESSION);
});

test('nicknames are checked, and only a good one is kept', async () => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend);
  // Lengths from 3 to 20 pass, and values that are not text give -6. The three escaped entries are
  // three characters long but show no letters, so counting characters alone would accept them. -8
  // finds a word inside a longer name whatever its case, and -9 rejects spaces and markup.
  const cases: [nickname: unknown, code: number][] = [
    ['Abc', 0],
    ['x'.repeat(20), 0],
    ['Łukasz9', 0],
    [undefined, -6],
    [42, -6],
    ['Ab', -7],
    ['x'.repeat(21), -7],
    ['\u3164\u3164\u3164', -7],
    ['\u0301\u0301\u0301', -7],
    ['\u200b\u200e\u202e', -7],
    ['BigIDIOT', -8],
    ['two words', -9],
    ['<b>x</b>', -9],
  ];
  for (const [nickname, code] of cases)
    expect(await client.code('/updateData', { nickname }), `${nickname}`).toBe(code);
  // Only the last accepted name remains; a refused one that was stored before its check would have
  // replaced it.
  expect(personOf(backend, client).name).toBe('Łukasz9');
});

test('the team hears of a new name and face; a face that does not exist is refused', async () => {
  const backend = await startBackend();
  const [me, mate] = [await WireClient.guest(backend, 'a'), await WireClient.guest(backend, 'b')];
  // The teammate has to be in the room before the changes are made, or the events would pass
  // unheard.
  const socket = await joined(mate, 'game');
  // Takes the next portrait and wraps around at the end of the list, so the index is valid and
  // differs from the current one as long as there are at least two.
  const face = (personOf(backend, me).viewType + 1) % FACE_PORTRAITS.length;
  await me.data('/updateData', { nickname: 'Striker' });
  const { avatarUrl } = await me.data<FaceJson>('/player/updateViewType', { viewType: face });
  expect(await me.code('/player/updateViewType', { viewType: 99 })).toBe(-1);

  const portrait = FACE_PORTRAITS[face];
  expect(avatarUrl).toBe(`${backend.url}/images/Avatar_${portrait}.png`);
  const heard = (await socket.heard<ProfileEventJson>('teamPlayerDataUpdated')).filter(
    ({ playerId }) => playerId === me.userId,
  );
  // Two events in the order of the changes. The refused portrait must not be announced as a third.
  expect(heard).toMatchObject([{ nickname: 'Striker' }, { viewType: face, avatarId: portrait }]);
});

test('deleting a captain ends session, sockets and membership, and hands the team on', async () => {
  const backend = await startBackend();
  const mate = await WireClient.guest(backend, 'mate');
  // Switched on after the mate was seated, so only the next account becomes captain.
  backend.options.seating = 'captain';
  const captain = await WireClient.guest(backend, 'captain');
  const [mateSocket, captainSocket] = [await joined(mate, 'game'), await joined(captain, 'game')];

  await captain.data('/delete');

  expect(await captain.code('/player')).toBe(NetworkCodes.INVALID_SESSION);
  // The disconnect reaches the client some time after the reply to the deletion, so the state is
  // polled instead of read once.
  await expect.poll(() => captainSocket.socket.connected).toBe(false);
  expect(await mateSocket.heard('teamPlayerLeft')).toMatchObject([{ playerId: captain.userId }]);
  expect(await mateSocket.heard('teamPlayerNewCaptain')).toMatchObject([{ nextCaptainId: mate.userId }]);
  expect((await leagueRoom(mate)).myTeam.players?.map(({ id }) => id)).not.toContain(captain.userId);
  // The same token now counts as unknown and creates an account, which shows that nothing of the
  // old one is still linked to it.
  expect((await captain.logIn('guest', { authToken: 'captain' })).firstLogin).toBe(true);
});

test('energy refills by the clock up to the cap, and the wait starts when it drops below the cap', async () => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend);
  const read = async () => [
    await balance(client, GoodsType.STAMINA),
    (await client.data<PlayerJson>('/player')).timeToStaminaUpdate / SECOND,
  ];
  expect(await read()).toEqual([50, 0]);
  // Time spent at the cap must not be saved up. If it were, the payment below would be refilled at
  // once instead of starting a wait of 100 seconds.
  backend.advance(20 * MINUTE);
  backend.world.wallets.pay(personOf(backend, client), { type: GoodsType.STAMINA, value: 12 });
  expect(await read()).toEqual([38, 100]);
  // A refill of 5 comes every 100 seconds: 230 seconds bring two of them, 38 to 48, and leave 30
  // seconds spent on the third, so 70 remain. That third one would reach 53 and is cut to 50,
  // where the wait becomes 0.
  backend.advance(230 * SECOND);
  expect(await read()).toEqual([48, 70]);
  backend.advance(70 * SECOND);
  expect(await read()).toEqual([50, 0]);

  // Somebody sets the machine's clock back.
  backend.world.wallets.pay(personOf(backend, client), { type: GoodsType.STAMINA, value: 12 });
  // The last refill time now lies an hour ahead. Counting from it would keep the player waiting
  // for 60 minutes more, so the wait must still read as one full interval of 100 seconds.
  backend.advance(-60 * MINUTE);
  expect(await read()).toEqual([38, 100]);
});
