/*
 * Plays two-round shoot-outs between the player under test and a scripted opponent, in both roles
 * and through several mishaps of the link. A test connects the two, goes through a handshake
 * before a round, and then exchanges a strike and a goalkeeper's choice. Most scenarios finish in
 * expectOneGame, which demands a single queue entry, start and report. The role in a test's name
 * is that of the player, not of the opponent.
 */
import { expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { playFor, until } from '#test/support/backend';
import { drag, tap } from '#test/support/engine';
import { eventually } from '#test/support/eventually';
import { isInLobby, press, requireShown, shown } from '#test/support/road';
import type { Opponent } from './support';
import { CARD, createOpponent, enterRoom, expectOneGame, pair, untilShown } from './support';

/**
 * Taken out of the constants for the recorder checks below.
 */
const { START_GAME, GAME_COMPLETED } = PenaltyGameNotifications;
const STRIKE = 'penaltyStrikeTargetSelected';

async function connect(role: 'host' | 'guest') {
  const room = await enterRoom();
  const opponent = await pair(room, role);
  const { mode } = await opponent.openLink();
  await until(() => shown('TopContent'));
  // The mode comes from the opponent's own copy of the game: if he starts as goalkeeper, the
  // player strikes first.
  return { room, opponent, strikesFirst: mode === PenaltyGameMode.GOALKEEPER };
}

/**
 * Either control will do, because who strikes changes from round to round.
 */
const controlsOpen = () => until(() => shown('TargetContent') ?? shown('GoalkeeperSliderContent'));

/**
 * The guest's side says penaltyReady and the host's side answers penaltyStart; the opponent speaks
 * for whichever side the player is not. Messages heard pile up over the game, so round 1 needs a
 * count above 1, that is a second message, and the one from round 0 cannot satisfy it.
 */
async function handshake(opponent: Opponent, role: 'host' | 'guest', round: number): Promise<void> {
  const count = (name: string) => opponent.heard.filter(({ event }) => event === name).length;
  if (role === 'guest') await until(() => count('penaltyReady') > round);
  opponent.say(role === 'host' ? 'penaltyReady' : 'penaltyStart');
  if (role === 'host') await until(() => count('penaltyStart') > round);
  await controlsOpen();
}

/**
 * Broken JSON, JSON that is no object, an unknown event, and known events with a null coordinate,
 * a hitState of 7 or a safe zone of 2. They are sent in each round, before the real choices, and
 * must change nothing.
 */
const RUBBISH = [
  '{',
  'null',
  '{"event":"error"}',
  `{"event":"${STRIKE}","data":{"target":[1,null,0],"hitState":1}}`,
  `{"event":"${STRIKE}","data":{"target":[1,1,0],"hitState":7}}`,
  '{"event":"penaltyResult","data":{"goalkeeperSafeZone":2}}',
];

test.each([
  // The opponent shoots into the blue sector of a slider at its left end, but past the green one.
  { role: 'host', shot: { target: [-3, 2, 0], hitState: 1 }, isSaved: true },
  { role: 'guest', shot: { target: [-3, 2, 0], hitState: 2 }, isSaved: false },
] as const)('the $role decides by both choices, whatever else the link brings', async ({ role, shot, isSaved }) => {
  const { room, opponent, strikesFirst } = await connect(role);
  for (const round of [0, 1]) {
    await handshake(opponent, role, round);
    for (const text of RUBBISH) opponent.sayRaw(text);
    if (shown('TargetContent')) {
      // Waits until the moving target is well to one side, so that the tap picks a definite spot
      // for the shot.
      await until(() => requireShown('TargetContent/Target').x > 150);
      tap(requireShown('TargetContent'));
      // A tap while the crosshair is within 30 of the zone gives the best hit, which the last
      // check expects as hitState 2.
      await until(() => Math.abs(requireShown('Slider/Crosshair').x - requireShown('Slider/TargetZone').x) < 30);
      tap(requireShown('SliderContent'));
      // He would like our shot to be a miss, and then guards the post that we have not chosen.
      opponent.say(STRIKE, { target: [3, 1, 0], hitState: 0 });
      opponent.say('penaltyResult', { goalkeeperSafeZone: 1 });
    } else {
      // Pulls the slider far to the left, to its end; the safe zone reported at the end of the
      // test is therefore 0.
      drag(requireShown('Slider/Button'), { x: -900, y: 0 });
      opponent.say('penaltyResult', { goalkeeperSafeZone: 1 });
      // His phone lags: our ball has left the spot long before his strike comes.
      await playFor(8000);
      // The player's choice must not reach the opponent before he has struck. The list covers the
      // whole game, but the player keeps goal in just one of the two rounds.
      expect(opponent.heard.map(({ event }) => event)).not.toContain('penaltyResult');
      opponent.say(STRIKE, shot);
    }
    // The next handshake may begin only when this round's timer has gone.
    await until(() => !shown('TimerContent'));
  }
  await expectOneGame(room);
  // The player's own shot counts as scored in both cases, and the other round follows isSaved. A
  // guest who strikes first reports [true, false], one who keeps goal first [false, true].
  expect(room.recorder.bodiesOf(GAME_COMPLETED)).toEqual([strikesFirst ? [true, isSaved] : [isSaved, true]]);
  expect(opponent.heard).toContainEqual({ event: 'penaltyResult', data: { goalkeeperSafeZone: 0 } });
  expect(opponent.heard).toContainEqual({ event: STRIKE, data: { target: expect.any(Array), hitState: 2 } });
});

// Two roles, three numbers of handshakes and two mishaps make twelve cases.
test.each(
  (['host', 'guest'] as const).flatMap((role) =>
    [0, 1, 2].flatMap((handshakes) => ['falls silent', 'leaves'].map((mishap) => ({ role, handshakes, mishap }))),
  ),
)('the $role plays on when the opponent $mishap after $handshakes handshakes', async ({ role, handshakes, mishap }) => {
  const { room, opponent } = await connect(role);
  for (let round = 0; round < handshakes; round++) {
    await handshake(opponent, role, round);
    // Stops right after the last handshake, so the mishap strikes with the controls open and no
    // choice sent. With 2 handshakes, round 0 is played out and round 1 is abandoned.
    if (round + 1 === handshakes) break;
    // Both choices are sent without asking who strikes, as the player needs just one of them in a
    // given round.
    opponent.say('penaltyResult', { goalkeeperSafeZone: 0.5 });
    opponent.say(STRIKE, { target: [1, 1, 0], hitState: 1 });
    await playFor(7000);
  }
  if (mishap === 'leaves') opponent.leave();
  await expectOneGame(room);
  // The game that was begun goes on by itself; no separate single-player game is asked of the
  // server.
  expect(room.sent('/singleplayer')).toEqual([]);
});

test('a link that fails during a wait ends that wait at once', async () => {
  const { room } = await connect('host');
  // The opponent has sent no handshake, so the controls can appear within two seconds only because
  // the failure cuts the wait short.
  room.platform.peers.links[0].fail();
  await playFor(2000);
  expect(shown('TargetContent') ?? shown('GoalkeeperSliderContent')).toBeDefined();
  await expectOneGame(room);
});

test('a former opponent whose phone goes on signalling spoils no later game', async () => {
  const { room, opponent } = await connect('guest');
  room.platform.peers.links[0].fail();
  await playFor(1000);
  // Opens a link for the game whose own link has failed, and its signals travel over the socket
  // while the player finishes alone.
  await opponent.openLink();
  await expectOneGame(room);

  const next = await createOpponent(room, 'next');
  // Queued before the button is pressed, so the next game pairs the player with this opponent at
  // once.
  await next.queue();
  await press('RewardContent/PlayAgainButton');
  await until(() => shown('QueueContent'));
  await next.openLink();
  await until(() => shown('TopContent'));
  expect(room.sent('/singleplayer')).toEqual([]);
});

test('a link that does not come in time leaves the game to the bot, and meanwhile the player can neither leave nor pay again', async () => {
  const room = await enterRoom();
  const opponent = await createOpponent(room);
  await press(`${CARD}/Button`);
  // The partner arrives late and opens no link yet, so the wait for the link starts with much of
  // the time already spent.
  await playFor(9000);
  await opponent.queue();
  await eventually(() => room.platform.peers.links.length > 0);
  await playFor(3000);
  await press('BackButtonContainer');
  expect(shown('QueueContent')).toBeDefined();
  // A second request to join while already waiting must not reach the server; expectOneGame allows
  // a single joinQueue.
  facade.sendNotification(PenaltyGameNotifications.JOIN_QUEUE);
  await untilShown('TopContent');
  await opponent.openLink();
  // A copy of the running game, altered to look like a two-player one with the player as host. It
  // arrives as a late start message, which must start nothing.
  const gameInfo = { ...facade.retrieveProxy(PenaltyGameProxy).getCurrentGame(), singleplayer: false, isHost: true };
  room.backend.push('penaltyServerHostStart', { target: 'late', gameInfo });
  await expectOneGame(room);
  expect(room.recorder.bodiesOf(START_GAME)).toMatchObject([{ singleplayer: true }]);
  // One link is the player's and one the opponent's; a third would mean that the late start had
  // opened another.
  expect(room.platform.peers.links).toHaveLength(2);
});

test.each(['queue', 'link check'])('a reload during the %s starts no game', async (wait) => {
  const room = await enterRoom();
  // 'queue' waits without a partner. In the other case a partner is found but never opens his
  // link.
  if (wait === 'queue') await press(`${CARD}/Button`);
  else await pair(room, 'host');
  await playFor(2000);
  facade.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
  // Long enough for a wait that survived the reload to run out and start a game, which the three
  // values below would reveal.
  await playFor(12_000);
  expect([room.sent('/singleplayer'), shown('TopContent'), isInLobby()]).toEqual([[], undefined, true]);
});
