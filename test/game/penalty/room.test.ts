/*
 * Follows the penalty room from its card in the lobby through queue, game, result and ranking, up
 * to the reward of a room that has ended. The tests enter with enterRoom(), change the room or the
 * account on the server's side, and let time run with playFor() or until(). They then compare what
 * is shown on the screen with the server's balances and with the requests that were sent. Some
 * change the client's own data instead, to see what Play does with it.
 */
import { expect, test } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { sendRequest } from '#game/model/network/requests';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { LevelUpWindowMediator } from '#game/view/mediators/level/LevelUpWindowMediator';
import { levelStart } from '#server/world/rules';
import { playFor, requestsTo, until } from '#test/support/backend';
import { drag, tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { expectCountersSettled, isRunning } from '#test/support/minigame';
import { isInLobby, press, requireShown, shown, textAt } from '#test/support/road';
import type { Room } from './support';
import { CARD, createOpponent, enterRoom, expectOneGame, untilShown } from './support';

const { STAMINA, PENALTY_POINT } = GoodsType;

/**
 * Clears the recorder first, or an earlier response would end the wait at once. The update is sent
 * only after the response, so that the card is drawn from the new room data.
 */
async function refreshRoom({ recorder }: Room): Promise<void> {
  recorder.clear();
  sendRequest(RequestType.GET_LEAGUE_ROOM_INFO);
  await until(() => recorder.names.includes(PenaltyGameNotifications.HANDLE_ROOM_RESPONSE));
  facade.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
}

test('alone, the queue ends in a game against the bot, and then in result, rewards and rank', async () => {
  const room = await enterRoom();
  // Doubles the stake, and with it the price: a game costs 5 energy, so the queue below takes 10.
  await press(`${CARD}/Multiplier/Button`);
  expect(textAt(`${CARD}/Multiplier/Button/Label`)).toBe('X2');
  const energy = balanceOf(STAMINA);
  await press(`${CARD}/Button`);
  await until(() => shown('QueueContent'));
  expect([textAt('TimerContainerStartsIn/TimerLabel'), balanceOf(STAMINA)]).toEqual(['00:09', energy - 10]);
  expect(facade.retrieveProxy(StaminaProxy).remainingTime).toBeGreaterThan(0);
  await playFor(1000);
  // The stadium is loaded while the player waits in the queue, so it is there after one second,
  // well before the countdown from nine has run out.
  expect(BundleAssetsLoader.getPrefab(AssetsNames.PENALTY_WORLD)).toBeDefined();

  await expectOneGame(room);
  const rank = facade.retrieveProxy(PenaltyGameProxy).getMyRank();
  expect(textAt('RewardContent/LeaderboardButton/Label')).toBe(`RANK: ${rank}`);
  // The player came without penalty points, so what this game brought equals the whole balance on
  // the server.
  expect(textAt('RewardContent/RewardsContainer/PenaltyPoints/Label')).toBe(
    `+${room.backend.switches.balance(PENALTY_POINT)}`,
  );
  expectCountersSettled(room.backend);

  await press('RewardContent/LeaderboardButton');
  await until(() => shown('MyLine'));
  expect(textAt('MyLine/Player/Layout/Label')).toBe(room.me.name);
  await press('LeaderboardContent/PlayAgainButton');
  await until(() => shown('QueueContent'));
  // Playing again from the ranking must not pile up contexts for the close button: the queue's is
  // the only one left.
  expect(facade.retrieveProxy(UIProxy).closeButtonContextStack).toHaveLength(1);
});

test('the ranking fetches further places as it is scrolled', async () => {
  const { sent } = await enterRoom();
  await press(`${CARD}/LeaderboardButton`);
  await until(() => shown('PinnedContainer/Line'));
  // Pulls until the first request for more places is sent, eight times at most, so a list that
  // fetches nothing fails the test instead of hanging it.
  for (let pull = 0; pull < 8 && sent('/leaderboardRange').length === 0; pull++) {
    drag(requireShown('Leaderboard/ScrollView'), { x: 0, y: 700 });
    await playFor(1000);
  }
  expect(sent('/leaderboardRange')[0].body).toMatchObject({ range: [24, 34] });
  expect(requireShown('Leaderboard/ScrollView/Layout').children.length).toBeGreaterThan(20);
});

// With 500 points the player is first and has something to claim; with 2 he has no place, and the
// button merely closes the screen.
test.each([
  { points: 500, place: 'YOUR PLACE: 1', button: 'CLAIM' },
  { points: 2, place: 'YOUR PLACE: -', button: 'CLOSE' },
])('an ended room with $points points is claimed once, and its card goes', async ({ points, place, button }) => {
  const room = await enterRoom();
  const { world, switches } = room.backend;
  world.penaltyRooms.addPoints(room.me, world.penaltyRooms.current().id, points);
  // The room ends three seconds from now. Right after the refresh the card still offers PLAY, and
  // after four seconds it must have turned to REWARD by itself, without another refresh.
  switches.endPenaltyRoom(3000);
  await refreshRoom(room);
  expect(textAt(`${CARD}/Button/Container/Label`)).toBe('PLAY');
  await playFor(4000);
  expect([textAt(`${CARD}/Button/Container/Label`), shown(`${CARD}/Multiplier`)]).toEqual(['REWARD', undefined]);
  tap(requireShown(`${CARD}/Button`));
  // The second tap comes before the first has had its effect; one request for the reward is
  // expected below.
  tap(requireShown(`${CARD}/Button`));
  await until(() => shown('PenaltyRewardScreen'));
  expect([textAt('YourPlace/Label'), textAt('Body/CollectButton/Label')]).toEqual([place, button]);
  await press('Body/CollectButton');
  await until(() => shown('MatchSelection') && isInLobby());
  await playFor(2000);
  expect([room.sent('/collectReward').length, shown(CARD), shown('PenaltyMatchMini')?.name]).toEqual([
    1,
    undefined,
    'PenaltyMatchMini',
  ]);
  expectCountersSettled(room.backend);
});

test('the card of an ended room that the player never entered makes way for the next when tapped', async () => {
  const room = await enterRoom();
  // No points were added for the player, so there is nothing to collect: the tap removes the card
  // and sends no request for a reward.
  room.backend.switches.endPenaltyRoom(3000);
  await refreshRoom(room);
  await playFor(4000);
  tap(requireShown(`${CARD}/Button`));
  await until(() => !shown(CARD), 5000);
  await until(isInLobby);
  expect([shown('PenaltyMatchMini')?.name, room.sent('/collectReward')]).toEqual(['PenaltyMatchMini', []]);
});

test('the card follows the next room from its announcement on, with the held stake and the players online', async () => {
  const room = await enterRoom();
  const { world } = room.backend;
  // The stake is held on the server's account, so the card has to take its X2 from there and not
  // from a press on the multiplier.
  room.me.account.penaltyStake = 2;
  // Moves the start five seconds ahead. Until then the small announcement stands in for the card,
  // and the six seconds played below carry the room past its start.
  world.penaltyRooms.current().startTs = world.now + 5000;
  await refreshRoom(room);
  expect([shown(CARD), Boolean(shown('PenaltyMatchMini'))]).toEqual([undefined, true]);
  await playFor(6000);
  expect(textAt(`${CARD}/Multiplier/Button/Label`)).toBe('X2');

  const online = () => Number(textAt(`${CARD}/LiveContainer/Content/OnlineContainer/OnlineLabel`));
  const before = online();
  // After the connection is back, the player must be neither missing from the number online nor
  // counted twice. The opponent who enters next then raises it by exactly one.
  room.backend.sockets.dropAll();
  await playFor(8000);
  expect(online()).toBe(before);
  await createOpponent(room);
  await until(() => online() === before + 1);

  await press(`${CARD}/InfoButton`);
  await press('Content/CloseBigButton');
  await until(() => !facade.hasMediator(MediatorNames.PENALTY_INFO_WINDOW));
});

// The limit lies at the price of a single game: 5 energy is just enough, and 4 leads to the shop.
test.each([
  { energy: 5, page: 'QueueContent' },
  { energy: 4, page: 'ShopContent' },
])('Play with $energy energy leads to $page', async ({ energy, page }) => {
  await enterRoom();
  // Sets the client's balance only, so it is the client's own check that picks the page.
  facade.retrieveProxy(ScoreProxy).setGoodsBalance(STAMINA, energy);
  await press(`${CARD}/Button`);
  await until(() => shown(page), 3000);
});

test.each([
  ['is over', (now: number) => ({ finishTs: now })],
  ['has not begun', (now: number) => ({ startTs: now + 60_000 })],
])('Play asks for no game in a room that %s', async (_, times) => {
  await enterRoom();
  // Changes the room data that the client holds, without telling the card. The notification is
  // then sent directly, so that the check on the times has to be made at the moment of playing.
  Object.assign(facade.retrieveProxy(PenaltyGameProxy).getRoomData() ?? {}, times(engine.clock.date()));
  facade.sendNotification(LobbySceneNotifications.MatchScreen.PENALTY_PLAY_CLICKED);
  expect(isRunning(ScenarioNames.PENALTY_QUEUE_SCENARIO)).toBe(false);
});

test.each([true, false])(
  'Play joins over a connection that has dropped, whether the phone knows it yet: %s',
  async (known) => {
    const room = await enterRoom();
    room.backend.sockets.dropAll();
    // In the other case the tap comes while the client still believes in the dropped connection.
    if (known) await until(() => !facade.retrieveProxy(GameSocketProxy).isLinkUp);
    tap(requireShown(`${CARD}/Button`));
    await until(() => shown('QueueContent'), 10_000);
    expect(room.sent('/joinQueue')).toHaveLength(1);
    await until(() => facade.retrieveProxy(GameSocketProxy).isLinkUp);
    // One request to join does not prove that the queue works over the new connection. With an
    // opponent in it, a link between the two players can only come about if the match reaches this
    // client.
    await (await createOpponent(room)).queue();
    await until(() => room.platform.peers.links.length > 0);
  },
);

test('what opens by itself waits from the entry to the result', async () => {
  const { backend } = await enterRoom();
  backend.options.startBonus = true;
  backend.switches.dailyBonusDue();
  // The team's match kicks off while the player stands in the queue.
  await playFor(6000);
  await press(`${CARD}/Button`);
  // Marks the live reward as due for the team's own match and for no other contest.
  for (const contest of facade.retrieveProxy(ContestProxy).contests)
    contest.liveRewardAvailable = contest.matchId === backend.switches.match.id;
  facade.sendNotification(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS);
  facade.sendNotification(DailyBonusNotifications.CHECK_REWARD);
  await playFor(9000);
  // The bonus has been asked for, so it is not missing for want of a request: both windows are
  // held back while the queue is on the screen.
  expect(requestsTo(backend, '/contests/checkStartBonus')).toHaveLength(1);
  expect([shown('QueueContent')?.name, shown('LiveMatchRewardWindow'), shown('DailyBonusUI')]).toEqual([
    'QueueContent',
    undefined,
    undefined,
  ]);
  await untilShown('RewardContent');
  // The live reward was held and not dropped, as it opens without being asked for again.
  await until(() => shown('LiveMatchRewardWindow'));
});

test('a level that a game brings is celebrated after its rewards have landed', async () => {
  const { backend, me } = await enterRoom();
  // One point short of the second level, so the experience from a single game is enough to reach
  // it.
  me.experience = levelStart(2) - 1;
  await press(`${CARD}/Button`);
  await untilShown('RewardContent');
  // The rewards are still on the screen and the player is not back in the lobby, so the
  // celebration has to come while he is there or after.
  expect(isInLobby()).toBe(false);
  await until(() => facade.hasMediator(LevelUpWindowMediator.NAME), 10_000);
  // With the level window up, the energy shown must already match the server's, whatever the game
  // and the level have added.
  expect(balanceOf(STAMINA)).toBe(backend.switches.balance(STAMINA));
});
