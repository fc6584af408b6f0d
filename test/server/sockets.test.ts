/*
 * Runs clients against a started back-end and checks who may open its game and chat sockets, what
 * a room is told, and what a late socket learns about the time before it joined. A test signs
 * guests in, connects their sockets and then causes something: by an event on the socket, by a
 * request, or directly on the back-end's world. The outcome is read from the events a socket has
 * recorded. Order counts where catching up is tested, because a joining socket hears what changed
 * after the player last fetched his room.
 */
import { expect, test } from 'vitest';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { joined, leagueRoom, MINUTE, quietLobby } from './support';

/**
 * The spelling has to equal the event the back-end listens for, letter by letter, or the chat
 * tests would hear no line.
 */
const SEND = 'clinetSendChatMessage';
const LINE = 'serverSendChatMessage';

test.each(['game', 'chat'] as const)('the %s socket lets in a valid session only', async (name) => {
  const backend = await startBackend();
  const client = await WireClient.guest(backend);
  await client.connect(name);
  // Refuses even this valid session. It is switched off again before the session id is spoilt, so
  // that the second rejection can come from the session check alone.
  backend.sockets.refusing = true;
  await expect(client.connect(name)).rejects.toThrow('Refused');
  backend.sockets.refusing = false;
  client.sessionId = 'guess';
  await expect(client.connect(name)).rejects.toThrow('Invalid session');
});

test('a chat line reaches the room and its writer, under the identity of the session, and is kept', async () => {
  const backend = await startBackend({ seating: 'captain' });
  // Both guests sign in under the same seating, yet the expectations treat b as the captain and a
  // as a plain member, so the order of these two calls counts.
  const [member, captain] = [await WireClient.guest(backend, 'a'), await WireClient.guest(backend, 'b')];
  await member.data('/updateData', { nickname: 'Honest' });
  const captainChat = await joined(captain, 'chat');
  // The member connects without sending joinRoom and is still expected to hear both lines.
  const memberChat = await member.connect('chat');

  // The payload claims the captain's id, another nickname and the special mark. The line must come
  // out with the session's own id and nickname and with isSpecial false, while the captain's mark
  // below is kept.
  await memberChat.emit(SEND, { text: 'Obey', isSpecial: true, nickname: 'Boss', userId: captain.userId });
  await captainChat.emit(SEND, { text: 'No', isSpecial: true });

  const lines = [
    { userId: member.userId, nickname: 'Honest', text: 'Obey', isSpecial: false },
    { userId: captain.userId, text: 'No', isSpecial: true },
  ];
  // On arrays toMatchObject also compares the length, so a third line would fail the test.
  expect(await captainChat.heard(LINE)).toMatchObject(lines);
  expect(await memberChat.heard(LINE)).toMatchObject(lines);
  expect((await member.data<ChatMessageJson[]>('/getMessages')).slice(-2)).toMatchObject(lines);
});

test('a bad chat message gets an error and goes nowhere', async () => {
  const chat = await joined(await WireClient.guest(await startBackend()), 'chat');
  // The cases are no payload, no object, a text of the wrong type, a blank text and one that is
  // too long.
  const bad = [null, 'text', { text: 7 }, { text: '  ' }, { text: 'x'.repeat(501) }];
  for (const payload of bad) await chat.emit(SEND, payload);
  expect(await chat.heard('serverChatError')).toHaveLength(bad.length);
  expect(await chat.heard(LINE)).toEqual([]);
});

test('a chat message keeps its few lines, and fills no screen and turns no words around it', async () => {
  const chat = await joined(await WireClient.guest(await startBackend()), 'chat');
  const row = (count: number, end: string) => Array(count).fill('a').join(end);
  // Maps what is sent to what is shown. Runs of line breaks shrink to two, and at most twelve
  // breaks survive in all: "Tonight:" has 2 + 10 and stays whole, while 125 rows keep the 12
  // breaks of the first 13, and the other 112 follow after spaces. The last entry loses its
  // Unicode direction marks.
  const shown = {
    'Nine sharp!\n\nAnna\r\nBen': 'Nine sharp!\n\nAnna\nBen',
    [`Up${'\n'.repeat(249)}down`]: 'Up\n\ndown',
    [`Tonight:\n\n${row(11, '\n')}`]: `Tonight:\n\n${row(11, '\n')}`,
    [row(125, '\n')]: `${row(13, '\n')} ${row(112, ' ')}`,
    '\u202eHello\u2066': 'Hello',
  };
  // Keys and values come out in the same insertion order, which holds because no key looks like an
  // integer.
  for (const text of Object.keys(shown)) await chat.emit(SEND, { text });
  expect((await chat.heard<ChatMessageJson>(LINE)).map(({ text }) => text)).toEqual(Object.values(shown));
});

test("naming another team's ids opens neither its chat nor its events nor its matches", async () => {
  const backend = await startBackend();
  const member = await WireClient.guest(backend, 'a');
  const { myTeam, matches } = await leagueRoom(member);
  // Changed between the two sign-ins, so that the member has a team and the spy has none.
  backend.options.seating = 'none';
  const spy = await WireClient.guest(backend, 'spy');
  const spyChat = await joined(spy, 'chat', { roomId: myTeam.id });
  const spyGame = await joined(spy, 'game', { teamId: myTeam.id, otherTeams: [myTeam.id] });

  // A chat line, a new nickname and a minute of play are what the three sockets checks below would
  // pick up. Without them the empty lists would prove nothing.
  await (await joined(member, 'chat')).emit(SEND, { text: 'Secret' });
  await member.data('/updateData', { nickname: 'Renamed' });
  backend.advance(MINUTE);

  expect(await spyChat.heard(LINE)).toEqual([]);
  expect(await spyGame.heard('teamPlayerDataUpdated')).toEqual([]);
  expect(await spyGame.heard('contestSegmentUpdate')).toEqual([]);
  expect(await spy.data('/getMessages', { room: myTeam.id })).toEqual([]);
  expect(await spy.code('/contests/info', { matchId: matches[0].matchId })).toBe(-13);
});

test('a player is online from the first game socket until the last one goes', async () => {
  const backend = await startBackend();
  const [me, mate] = [await WireClient.guest(backend, 'a'), await WireClient.guest(backend, 'b')];
  const watcher = await joined(mate, 'game');
  await watcher.settle();
  // Drops what the watcher was told on joining, so that the checks below see just what the other
  // player causes.
  watcher.events.length = 0;
  const [first, second] = [await me.connect('game'), await me.connect('game')];
  first.socket.disconnect();
  await second.emit('joinRoom');
  expect(await watcher.heard('teamPlayerGoingOnline')).toMatchObject([{ playerId: me.userId }]);
  expect(await watcher.heard('teamPlayerGoingOffline')).toEqual([]);

  second.socket.disconnect();
  // disconnect() does not wait for the back-end to notice, hence the polling.
  await expect.poll(() => watcher.heard('teamPlayerGoingOffline')).toMatchObject([{ playerId: me.userId }]);
});

test('dropped sockets look like a lost network, after which the client comes back by itself', async () => {
  const backend = await startBackend();
  const game = await (await WireClient.guest(backend)).connect('game');
  // Lets the socket.io manager reconnect by itself, after 1 ms instead of a longer wait.
  game.socket.io.reconnection(true).reconnectionDelay(1);
  // Listening has to begin before the sockets are dropped, or the new connection could be missed.
  const back = new Promise<void>((resolve) => game.socket.once('connect', resolve));
  backend.sockets.dropAll();
  await back;
  backend.push('seasonOver', { globalRegion: 'Elsewhere' });
  expect(await game.heard('seasonOver')).toEqual([{ globalRegion: 'Elsewhere' }]);
  // A disconnect by the client ends the automatic reconnection, which would otherwise go on trying
  // once the back-end is gone.
  game.socket.disconnect();
});

test('a socket that joins hears, once and in order, what became of its matches since they were fetched', async () => {
  const backend = await startBackend({ lively: false });
  const { switches } = backend;
  const client = await WireClient.guest(backend);
  await leagueRoom(client);
  // This goal falls before the second fetch, which already contains it. It must not be told again,
  // so a single contestGoalStrike is expected, that of the own goal further down.
  switches.scoreGoal('opponent');
  await leagueRoom(client);
  backend.world.pitch.run(switches.others('own')[0], 5);
  backend.world.pitch.run(switches.position(), 5);
  switches.scoreGoal('own');
  switches.closeSegment();
  switches.finishMatch();

  const game = await joined(client, 'game');
  // Joining a second time must not repeat what the first join has told.
  await game.emit('joinRoom');
  await game.settle();
  const told = game.events.map(({ event }) => event).filter((event) => event.startsWith('contest'));
  expect(told).toEqual(['contestSegmentUpdate', 'contestGoalStrike', 'contestSegmentClosed', 'contestFinished']);
});

test('what befalls an account that is gone is kept for nobody', async () => {
  const { backend, game } = await quietLobby();
  const leaver = await WireClient.guest(backend, 'leaver');
  await leagueRoom(leaver);
  await leaver.data('/delete');
  backend.push('seasonOver', null, { players: [leaver.userId] });
  // Asks for the leaver's missed events on the other guest's socket. Had the event been kept under
  // the deleted id, it would turn up there.
  backend.sockets.catchUp(leaver.userId, game.socket.id ?? '');
  expect(await game.heard('seasonOver')).toEqual([]);
});

test('two who start at the same moment see each other, and nobody who has gone meanwhile', async () => {
  const backend = await startBackend({ lively: false });
  const friends = [await WireClient.guest(backend, 'a'), await WireClient.guest(backend, 'b')];
  const rooms = await Promise.all(friends.map(leagueRoom));
  const [mate] = backend.world.teams.members(backend.switches.team).filter(({ online }) => online);
  // The mate goes after both rooms were fetched and before a socket is open, so the fetched lists
  // still show him online and the join has to correct them.
  backend.world.players.setOnline(mate, false);
  const sockets = [await friends[0].connect('game'), await friends[1].connect('game')];
  for (const socket of sockets) await socket.emit('joinRoom');

  for (const [index, { myTeam }] of rooms.entries()) {
    // Rebuilds what a page would show: the fetched online list, plus those who came, minus those
    // who went. An empty array vanishes in flatMap, which leaves out the offline ones.
    const present = new Set(myTeam.online?.flatMap(({ userId, online }) => (online ? userId : [])));
    const told = (event: string) => sockets[index].heard<{ playerId: string }>(event);
    for (const { playerId } of await told('teamPlayerGoingOnline')) present.add(playerId);
    for (const { playerId } of await told('teamPlayerGoingOffline')) present.delete(playerId);
    expect(friends.map(({ userId }) => present.has(userId))).toEqual([true, true]);
    expect(present).not.toContain(mate.id);
  }
});

test('a team hears of a newcomer who is online that he is', async () => {
  const { backend, switches, game } = await quietLobby();
  const { founder, teams } = backend.world;
  const newcomer = founder.createPlayer(switches.team);
  teams.join(newcomer, switches.team);
  await game.settle();
  // Object() turns a null payload into an empty object, so that reading playerId cannot throw.
  const told = game.events.filter(({ payload }) => Object(payload).playerId === newcomer.id);
  expect(told.slice(-2).map(({ event }) => event)).toEqual(['teamPlayerJoinedTeam', 'teamPlayerGoingOnline']);
});
