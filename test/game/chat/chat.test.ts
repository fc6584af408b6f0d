/*
 * Plays the team chat against the test server: messages, presence, unread badge, scrolling,
 * trimming and recovery from failures. Most tests enter a team, open the chat, let team-mates
 * speak through the server's world, and read the result from the rows on the screen. Messages
 * reach the game by a push over the socket or with the history fetched after a pause, and several
 * tests swallow or delay one of the two to see that both merge. A few send notifications straight
 * to the facade to set an order of events that the server would not give by itself.
 */
import { expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { EditBox } from '#engine/text/EditBox';
import { ScrollView } from '#engine/ui/ScrollView';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ChatNotifications } from '#game/constants/chat/ChatNotifications';
import { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { joined } from '#test/server/support';
import { failChatSocket, playFor, until } from '#test/support/backend';
import { drag } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { mishaps } from '#test/support/minigame';
import { isInLobby, launchOnline, press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { badgeOn, enterTeam, isInView, lookOf, rowsOf } from '#test/support/teamLife';
import { WireClient } from '#test/support/WireClient';

const rows = () => rowsOf('ChatContent');
const textOf = (row: Node) => textIn(row, 'Body/Label');
const lastRow = () => rows()[rows().length - 1];
/**
 * Waits for the text in the last row, then 50 ms more before the caller looks. It works only for
 * the newest message, since it looks at no other row.
 */
const arrivalOf = (text: string) => until(() => textOf(lastRow()) === text).then(() => playFor(50));
const draft = () => requireShown('Composer/EditBox').requireComponent(EditBox).string;
/**
 * Takes the numbers out of the label, whatever words stand around them: 3 and 12 give [3, 12].
 * Without a label the list is empty.
 */
const online = () => textAt('ChatContent/Online/Label')?.match(/\d+/g)?.map(Number) ?? [];

async function write({ host }: TestGame, text: string): Promise<void> {
  // The press comes first because the host's text input writes into the box that is being edited.
  await press('Composer/EditBox');
  host.textInput.replaceAll(text);
  await press('SendButton');
}

it('lets two players see each other come, talk and go', async () => {
  const game = await enterTeam('member');
  await press('ChatButton');
  const [present, total] = online();
  const friend = await WireClient.guest(game.backend, 'friend');
  // Two connections of one player: the first carries his presence, the second his messages.
  // Closing only the first later takes him offline.
  const [presence, chat] = [await joined(friend, 'game'), await joined(friend, 'chat')];
  await until(() => online().join() === `${present + 1},${total + 1}`);

  const longWord = `<b>${'W'.repeat(120)}</b>`;
  // The newcomer flags both lines as special, yet the rows below expect look 0, not the 4 of a
  // captain's special message. The event name has to keep its spelling to match the server.
  for (const text of ['Hi 😀⚽', longWord]) await chat.emit('clinetSendChatMessage', { text, isSpecial: true });
  await arrivalOf(longWord);
  // Only spaces, so nothing may be sent: the rows below have no blank line between the long word
  // and the welcome.
  await write(game, '   ');
  await write(game, '  Welcome 👋 ');
  await arrivalOf('Welcome 👋');

  // A row's header is left out when the same writer spoke just before, as with the long word after
  // 'Hi'. The notice of joining does not count as his line, so 'Hi' has its header. Others' bodies
  // stand at a positive x, the player's own at a negative one.
  expect(
    rows()
      .slice(-4)
      .map((row) => [textOf(row), lookOf(row, 'Body'), row.require('Header').active, Math.sign(row.require('Body').x)]),
  ).toEqual([
    ['Has joined the team', 3, true, 1],
    ['Hi 😀⚽', 0, true, 1],
    [longWord, 0, false, 1],
    ['Welcome 👋', 1, true, -1],
  ]);
  // The long word has to break into several lines, and the row must grow with it.
  expect(rows().at(-2)?.height).toBeGreaterThan(150);
  expect([draft(), badgeOn('ChatButton')]).toEqual(['', undefined]);
  expect((await chat.heard<{ text: string }>('serverSendChatMessage')).at(-1)?.text).toBe('Welcome 👋');

  // As a quick match sends it.
  facade.sendNotification(TeamSocketNotifications.PLAYER_ONLINE_UPDATED, {
    id: friend.userId,
    online: true,
    teamId: 'other',
    isMyTeam: true,
  });
  // The number present falls back while the total stays one higher, since the friend is offline
  // but still in the team.
  presence.socket.close();
  // Third from the end is 'Hi', a row of the friend's that has a header.
  await until(() => !rows().at(-3)?.require('Sender/OnlineMarker').active);
  expect(online()).toEqual([present, total + 1]);
});

it('gives a newcomer his face when his first line has come before him', async () => {
  const { world, switches } = await enterTeam('member');
  await press('ChatButton');
  const player = world.founder.createPlayer(switches.team);
  // The notice goes out before the join below, so the game hears of a player whom its team does
  // not hold yet.
  world.chat.note(switches.team, player, ChatSystemMessage.USER_JOINED_CHAT);
  await arrivalOf('Has joined the team');
  const face = lastRow().requireComponent(Sprite, 'Sender/Avatar/Mask/Sprite');
  expect(face.spriteFrame?.path).toBe(AvatarLoader.DEFAULT_AVATAR);
  world.teams.join(player, switches.team);
  // The sprite was taken before the join, so the row already on the screen has to change its face;
  // a new row in its place would not satisfy this.
  await until(() => face.spriteFrame?.path === AssetsNames.getCharacterAvatarById(player.avatarId));
});

it('says that it is empty until the first message comes', async () => {
  // Empties the array in place, so the team keeps the same one and later messages go into it.
  const { switches, world } = await enterTeam('member', ({ switches }) => switches.team.chat.splice(0));
  await press('ChatButton');
  expect(textAt('ChatContent/Empty/Label')).toBe('NO MESSAGES YET');
  world.chat.say(switches.teams.mates()[0], 'Hello');
  await until(() => rows().length === 1);
  expect(shown('ChatContent/Empty')).toBeUndefined();
});

it('counts unread messages across a restart', async () => {
  const { switches, world, backend, platform } = await enterTeam('member');
  const [mate] = switches.teams.mates();
  await press('ChatButton');
  // Having been opened and closed, the chat counts as read up to this point.
  await press('ChatContent/CloseButton');
  await playFor(100);
  // Three lines, but the player's own does not count, so the badge says 2.
  for (const writer of [mate, switches.me, mate]) world.chat.say(writer, 'Anybody there?');
  await until(() => badgeOn('ChatButton') === '2');

  world.chat.say(mate, 'Hello?');
  // The same storage goes into the new start, as on one device. The two unread lines and 'Hello?'
  // make 3; a lost reading mark would give another number.
  await launchOnline(backend, { platform: { storage: platform.storage } });
  await until(isInLobby);
  expect(badgeOn('ChatButton')).toBe('3');
  await press('ChatButton');
  expect([badgeOn('ChatButton'), textOf(lastRow()), isInView(lastRow())]).toEqual([undefined, 'Hello?', true]);
});

it('counts what was written while the player was in the background, unless the chat is open', async () => {
  const { backend, switches, world } = await enterTeam('member');
  const [mate] = switches.teams.mates();
  const missWhileAway = async (text: string) => {
    // Swallows just the next push, then the real one works again. The message is in the server's
    // history, but the game can learn of it only by fetching after the pause.
    vi.spyOn(backend.sockets, 'push').mockImplementationOnce(() => {});
    world.chat.say(mate, text);
    await mishaps.pause();
  };
  await press('ChatButton');
  await press('ChatContent/CloseButton');
  await missWhileAway('Missed');
  expect(badgeOn('ChatButton')).toBe('1');

  await press('ChatButton');
  await missWhileAway('Read at once');
  // A message that does arrive gives a point to wait for; only then does the missing badge tell
  // something about the missed line.
  world.chat.say(mate, 'Hello');
  await arrivalOf('Hello');
  expect(badgeOn('ChatButton')).toBeUndefined();
});

it('puts what it has missed in its place', async () => {
  const { backend, switches, world } = await enterTeam('member');
  const [mate, other] = switches.teams.mates();
  await press('ChatButton');
  const say = async (writer: typeof mate, text: string) => {
    world.chat.say(writer, text);
    await playFor(50);
  };
  await say(mate, 'Ready?');
  // Only the push of 'Missed' is lost; 'Go!' arrives and at first stands right behind 'Ready?'.
  vi.spyOn(backend.sockets, 'push').mockImplementationOnce(() => {});
  await say(other, 'Missed');
  await say(mate, 'Go!');
  await mishaps.pause();
  // 'Ready?' and 'Go!' have the same writer. Once 'Missed' is put between them, 'Go!' no longer
  // follows its own writer and must have a header, so the neighbours of an inserted message have
  // to be worked out again too.
  expect(
    rows()
      .slice(-3)
      .map((row) => [textOf(row), row.require('Header').active]),
  ).toEqual([
    ['Ready?', true],
    ['Missed', true],
    ['Go!', true],
  ]);
});

it('leaves a reader where he has scrolled to, until he writes himself', async () => {
  const game = await enterTeam('member', ({ switches, world }) => {
    // Two mates take turns, which gives a list long enough to scroll.
    for (let line = 0; line < 30; line++) world.chat.say(switches.teams.mates()[line % 2], `Line ${line}`);
  });
  const [mate] = game.switches.teams.mates();
  await press('ChatButton');
  game.world.chat.say(mate, 'Followed');
  await arrivalOf('Followed');
  expect(isInView(lastRow())).toBe(true);

  const list = requireShown('ChatContent/ScrollView');
  // Pulls the list down, which brings older lines into view and takes the reader away from the
  // end.
  drag(list, { x: 0, y: -500 }, 600);
  // The list glides on after the drag; a place measured before it rests would shift by itself.
  await until(() => !list.requireComponent(ScrollView).isAutoScrolling);
  const place = rows()[20].worldBox.y;
  game.world.chat.say(mate, 'Not followed');
  await arrivalOf('Not followed');
  // The new line is added below without moving what is being read: row 20 stays at the same height
  // on the screen.
  expect(rows()[20].worldBox.y).toBeCloseTo(place);
  expect(shown('ChatContent/ToBeginningButton')).toBeDefined();

  // Writing takes the reader back to the end, and with that the button goes away.
  await write(game, 'Mine');
  await arrivalOf('Mine');
  expect([isInView(lastRow()), lastRow().opacity, shown('ChatContent/ToBeginningButton')]).toEqual([
    true,
    255,
    undefined,
  ]);
});

it('forgets the oldest messages of a lobby that stays open, but not under a reader', async () => {
  const game = await enterTeam('member');
  const [mate] = game.switches.teams.mates();
  const hear = (count: number) => {
    for (let line = 1; line <= count; line++) game.world.chat.say(mate, `Line ${line}`);
    // Returned so that the caller waits for the messages to arrive.
    return playFor(500);
  };
  await hear(130);
  await press('ChatButton');
  // Of 130 lines the last 100 stay, so the first is 130 - 100 + 1 = 31. It needs a header,
  // although its writer also wrote the line that was dropped before it.
  expect([rows().length, textOf(rows()[0]), rows()[0].require('Header').active]).toEqual([100, 'Line 31', true]);

  const list = requireShown('ChatContent/ScrollView');
  drag(list, { x: 0, y: -500 }, 600);
  await until(() => !list.requireComponent(ScrollView).isAutoScrolling);
  await hear(20);
  // 100 and 20 new ones: nothing is dropped while he reads further up, since that would move the
  // text under his eyes.
  expect(rows()).toHaveLength(120);
  await press('NewsButton');
  // With the news open nobody reads the chat, so the next message may cut the list back to 100.
  await hear(1);
  await press('ChatButton');
  expect(rows()).toHaveLength(100);
});

it('keeps a long history whole, with what is unread of it, and grows no longer', async () => {
  const { switches, world } = await enterTeam('member');
  const [mate] = switches.teams.mates();
  const { chat } = switches.team;
  world.chat.say(mate, 'Read');
  await press('ChatButton');
  await press('ChatContent/CloseButton');
  const line = chat[chat.length - 1];
  // Written straight into the server's array, so nothing is pushed and the game meets these lines
  // only in the fetched history. The 50 old ones lie before the line already read, the 150 new
  // ones after it.
  for (let number = 1; number <= 50; number++) chat.unshift({ ...line, id: `old ${number}`, timestamp: 0 });
  for (let number = 1; number <= 150; number++)
    chat.push({ ...line, id: `new ${number}`, timestamp: line.timestamp + number });
  const { length } = chat;
  await mishaps.pause();
  expect(badgeOn('ChatButton')).toBe('150');
  await press('ChatButton');
  // A fetched history may exceed 100 lines and is kept whole, or some of the 150 unread ones would
  // be lost.
  expect(rows()).toHaveLength(length);

  world.chat.say(mate, 'Hello');
  await arrivalOf('Hello');
  // The fetched length becomes the limit: the new line goes in and the count stays, in the rows
  // and in the proxy alike.
  expect([rows().length, facade.retrieveProxy(ChatProxy).getMessages().length]).toEqual([length, length]);
});

it("sends the captain's special message to the chat and to the news", async () => {
  const game = await enterTeam('captain');
  await press('ChatButton');
  await press('SpecialToggle/Label');
  // The toggle is pressed once, before the loop. The first text goes out special with look 4, the
  // second plain with look 1, so sending has to switch it off.
  for (const [text, look] of [
    ['Nine sharp!', 4],
    ['Please.', 1],
  ] as const) {
    await write(game, text);
    await arrivalOf(text);
    expect(lookOf(lastRow(), 'Body')).toBe(look);
  }
  // The toggle belongs to the captain and has to vanish when another takes over while the chat is
  // open.
  game.switches.teams.makeCaptain(game.switches.teams.mates()[0]);
  await until(() => !shown('SpecialToggle'));

  await press('NewsButton');
  const announcements = rowsOf('NewsContent').filter((row) => row.find('Body/Header/CaptainMarker')?.active);
  expect(announcements.map((row) => [textIn(row, 'Body/TextLabel'), lookOf(row, 'Body')])).toEqual([
    ['Nine sharp!', 2],
  ]);
});

it('is unavailable after a failed history, and back after the next good one', async () => {
  const game = await enterTeam('member', ({ faults }) => faults.fail('/getMessages', -1));
  await press('ChatButton');
  await write(game, 'Hello');
  expect([!!shown('Unavailable'), draft()]).toEqual([true, 'Hello']);

  await mishaps.pause();
  // Nothing is typed again: the draft that could not leave has to be still in the box.
  await press('SendButton');
  await arrivalOf('Hello');
  expect(shown('Unavailable')).toBeUndefined();
});

it('keeps a text that cannot leave, says when the socket has given up, and recovers', async () => {
  const game = await enterTeam('member');
  await press('ChatButton');
  await press('Composer/EditBox');
  game.host.textInput.type('Hello');

  // While the socket will try again, the chat only holds the text back; 'Unavailable' is for a
  // socket that has given up.
  failChatSocket({ willRetry: true });
  await press('SendButton');
  expect([!!shown('Unavailable'), draft()]).toEqual([false, 'Hello']);
  failChatSocket({ willRetry: false });
  expect(shown('Unavailable')).toBeDefined();

  facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
  await until(() => !shown('Unavailable') && isInLobby());
  await press('SendButton');
  await arrivalOf('Hello');
});

it('keeps what was pushed while the history was on its way, but nothing of another room', async () => {
  const { switches, world } = await enterTeam('member');
  const chat = facade.retrieveProxy(ChatProxy);
  // A copy, because the server's array grows with the next message and the late answer must not
  // contain it.
  const history = [...switches.team.chat];
  world.chat.say(switches.teams.mates()[0], 'Overtaken');
  await until(() => chat.getMessages().length > history.length);
  chat.pushMessage({ ...chat.getMessages()[history.length], id: 'old', room: 'former team' });

  // The older answer arrives after the push. 'Overtaken' has to survive although the answer lacks
  // it, while the line of the other room, which the answer lacks as well, has to go.
  facade.sendNotification(ChatNotifications.HANDLE_GET_CHAT_MESSAGES_RESPONSE, history);
  expect(chat.getMessages().map(({ id }) => id)).toEqual(switches.team.chat.map(({ id }) => id));
});
