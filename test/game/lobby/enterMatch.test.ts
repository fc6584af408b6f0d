/*
 * Drives the way from the lobby's match list into a game against a backend that the test starts
 * itself, and checks the join requests, the notifications and the screen that results. Before each
 * test a backend starts, the lobby is entered, and the backend, its recorder and the contest proxy
 * go into shared variables. A test then taps Play or sends the notification behind it, bends the
 * server's state through the backend's switches, and waits for a condition. Tests that need
 * another clock or a fresh launch start a second backend of their own.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { Backend } from '#server/Backend';
import { bodiesTo, playFor, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import { comeToRest } from '#test/support/minigame';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { enterLobby, isInLobby, launchOnline, press, shown } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { MatchScreen, Game } = LobbySceneNotifications;
const JOIN = '/contests/joinSegment';

let backend: Backend;
let recorder: NotificationRecorder;
let contests: ContestProxy;

beforeEach(async () => {
  backend = await startGameBackend({ record: true, speed: 10 });
  ({ recorder } = await enterLobby(backend));
  contests = facade.retrieveProxy(ContestProxy);
});

/**
 * Reads the shared variable at each call, so a test that starts its own backend has to assign it
 * there before its joins can be counted.
 */
const joins = () => bodiesTo(backend, JOIN);
/**
 * Does not wait for any answer, which lets a test tap twice in a row or act while the join is
 * still under way.
 */
const tapPlay = () => tap(matchList().cards.matches[0].button);
/**
 * Looks at the recorder of the first start, so tests that start another backend wait for a shown
 * node instead.
 */
const hasEntered = () => recorder.names.includes(Game.PREPARE_GAME_CONTENT);

it('joins the open segment once for two taps, and opens the game against a member of the other team', async () => {
  const [{ id: matchId }] = matchList().cards.matches;
  tapPlay();
  tapPlay();
  await until(hasEntered);
  // The whole list is compared, so a second join caused by the second tap would fail here.
  expect(joins()).toEqual([{ matchId, segmentId: 0 }]);
  const opponents = facade.retrieveProxy(TeamProxy).getTeam(contests.currentMatchOpponent);
  expect(opponents?.getPlayer(contests.currentOpponentUserId)).toBeDefined();
  expect(recorder.bodiesOf('continueScenarioByName')).toContain('newsRewardScenario');
  expect(isAllowed()).toBe(true);
});

it('leaves the list alone during the game, and brings it up to date on the way back', async () => {
  tapPlay();
  await until(() => shown('GameContent'));
  // Asking for an update while the game covers the list must not produce new list data.
  facade.sendNotification(MatchScreen.UPDATE);
  expect([shown('MatchContent'), recorder.only(MatchScreen.SET_DATA)]).toEqual([undefined, []]);
  await press('BackButtonContainer');
  expect([!!shown('MatchSelection'), !!shown('GameContent'), !!shown('BackButtonContainer')]).toEqual([
    true,
    false,
    false,
  ]);
  // The record held no such notification a moment ago, so the one found here was sent on the way
  // back.
  expect(recorder.names).toContain(MatchScreen.SET_DATA);
});

it('joins the second half once the first is over', async () => {
  // Segment ids count from 0, so 1 is the second half.
  await until(() => contests.contests[0].getActiveSegmentId() === 1);
  tapPlay();
  await until(hasEntered);
  expect(joins()).toMatchObject([{ segmentId: 1 }]);
});

it('enters a quick match on the side that the answer names, and joins its room', async () => {
  await press('QuickMatch/Button');
  await until(hasEntered);
  const { myTeamId, teamId } = contests.getCurrentContest() ?? expect.unreachable();
  expect([myTeamId, teamId]).not.toContain(undefined);
  // The player's own team is named twice: as the sender's team and as the first of the two teams
  // in the room.
  const room = { teamId: myTeamId, otherTeams: [myTeamId, teamId] };
  // The last such event counts, and it is polled because it may reach the backend after the game
  // has begun to open.
  const lastRoom = () => backend.socketEvents.findLast(({ event }) => event === 'joinQuickMatchRoom')?.payload;
  await expect.poll(lastRoom).toEqual(room);
});

it('plays both halves on a phone whose clock is five minutes fast', async () => {
  // The backend gets a clock that trails the phone's: when the engine reads 12:05, the server
  // takes it to be 12:00.
  const trueTime = () => engine.clock.date() - 5 * TimeUtils.MS_PER_MINUTE;
  backend = await startGameBackend({ clock: trueTime, lively: false });
  await enterLobby(backend);
  tapPlay();
  await until(() => shown('GameContent'));
  backend.switches.closeSegment();
  // No second tap is made; the game has to go on to segment 1 by itself once the server closes
  // segment 0.
  await until(() => joins().length === 2);
  expect(joins()).toMatchObject([{ segmentId: 0 }, { segmentId: 1 }]);
});

// The error is the phone's time minus the true time, in minutes. With 10 the server runs ten
// minutes behind the phone, and with -0.5 the subtraction puts it 30 seconds ahead.
it.each([
  ['ten minutes fast', 10],
  ['half a minute slow', -0.5],
])('has a quick match open to its end, and paid from then on, on a phone that is %s', async (_, error) => {
  const trueTime = () => engine.clock.date() - error * TimeUtils.MS_PER_MINUTE;
  backend = await startGameBackend({ clock: trueTime, lively: false });
  await enterLobby(backend);
  backend.switches.announceQuickMatch({ atOnce: true });
  await press('QuickMatch/Button');
  await press('QuickMatchInfoWindow/Content/CloseBigButton');
  await press('BackButtonContainer');
  backend.switches.finishMatch();
  // The same button led to the info window before the end and must lead to the reward now,
  // although the phone's own clock would place the end at another moment.
  await press('QuickMatch/Button');
  await until(() => shown('QuickMatchRewardScreen/RewardPage'));
});

it('goes on to the second half, or back to the list, when it has not heard that the chosen one is over', async () => {
  const { switches, world } = backend;
  // Read once here, so that the later call finishes this same match.
  const { match } = switches;
  // Swallows the pushes, so the client goes on believing that the first half is open.
  vi.spyOn(world.pushes, 'push').mockReturnValue();
  switches.closeSegment();
  tapPlay();
  await until(() => shown('GameContent'));
  // One tap leads to two joins: the first asks for the half that the client still takes to be
  // open, the second for the one that follows.
  expect(joins()).toMatchObject([{ segmentId: 0 }, { segmentId: 1 }]);

  await press('BackButtonContainer');
  await until(() => shown('MatchSelection') && isAllowed());
  switches.finishMatch(undefined, match);
  tapPlay();
  await until(() => joins().length === 3 && isInLobby());
  // The third join finds the whole match over. The player must land in the lobby with no match
  // chosen and no error message.
  expect([contests.currentMatchId, shown('MessagePopup')]).toEqual([undefined, undefined]);
  await press('ScoreGroup/ClaimButton');
  await until(() => shown('CollectButton'));
});

it("leaves no banner waiting when the news of the first half's end comes after the refusal to join it", async () => {
  const { pushes } = backend.world;
  // Keeps the arguments of each push that closing the segment causes, to be delivered later in the
  // same order.
  const underWay: Parameters<typeof pushes.push>[] = [];
  const spy = vi.spyOn(pushes, 'push').mockImplementation((...push) => underWay.push(push));
  backend.switches.closeSegment();
  // The real method has to be back before the replay below, or the kept pushes would only be
  // collected again.
  spy.mockRestore();
  // Holds back the answer to this request until the returned function is called, which leaves time
  // for the news to overtake it.
  const answer = backend.faults.answerLate('/league/room');
  tapPlay();
  await until(() => joins().length === 1);
  for (const push of underWay) pushes.push(...push);
  // The news must have taken effect before the answer is let go; otherwise the test would not
  // cover this order of events.
  await until(() => recorder.names.includes(Game.TIME_OVER));
  answer();
  await until(() => shown('GameContent'));
  await comeToRest();
  expect(joins()).toMatchObject([{ segmentId: 0 }, { segmentId: 1 }]);
});

it('stays on the list and offers a reload when the server refuses', async () => {
  backend.faults.fail(JOIN, NetworkCodes.CONTEST_SEGMENT_IS_INVALID);
  tapPlay();
  await until(() => shown('MessagePopup'));
  expect([hasEntered(), isAllowed()]).toEqual([false, false]);
});

it('drops Play and Claim for a match that it does not hold, and Claim where nothing is due', async () => {
  // The notifications are sent directly because no card on the list carries such an id.
  facade.sendNotification(MatchScreen.PLAY_MATCH_CLICKED, 'unknown');
  facade.sendNotification(MatchScreen.REWARD_CLAIM_CLICKED, 'unknown');
  facade.sendNotification(MatchScreen.REWARD_CLAIM_CLICKED, contests.contests[0].matchId);
  // Gives a wrongly sent request time to go out before its absence is checked.
  await playFor(100);
  expect([joins(), contests.currentMatchId, recorder.only('contestClaimReward')]).toEqual([[], undefined, []]);
});

it('drops Play for a match that has ended under an open schedule', async () => {
  const [contest] = contests.contests;
  backend.switches.finishMatch(undefined, backend.world.state.matches.get(contest.matchId));
  await until(() => contest.finished);
  // Once the contest counts as finished its card has no Play button, so the notification stands in
  // for a tap that came too late.
  facade.sendNotification(MatchScreen.PLAY_MATCH_CLICKED, contest.matchId);
  await playFor(100);
  expect([joins(), shown('MessagePopup')]).toEqual([[], undefined]);
});

it('leaves the entry to the tutorial while that runs', async () => {
  facade.retrieveProxy(TutorialProxy).setTutorialActive(true);
  tapPlay();
  await playFor(100);
  // Only the tutorial's scenario continues, and the join is left for it to make.
  expect(recorder.bodiesOf('continueScenarioByName')).toEqual(['tutorialEnterMatchScenario']);
  expect([joins(), contests.currentMatchId]).toEqual([[], undefined]);
});

it('offers a match that can be played to a player who has lingered over his nickname', async () => {
  await launchOnline(await startGameBackend({ speed: 10 }));
  await press('ButtonGuest');
  await until(() => shown('NicknameGroup'));
  // The proxy is retrieved again because the shared variable was filled before this launch.
  const [missed] = facade.retrieveProxy(ContestProxy).contests;
  await playFor(60_000);
  await press('NicknameGroup/ConfirmButton');
  await until(isInLobby);
  expect(matchList().cards.matches.find(({ isFirstActive }) => isFirstActive)?.id).not.toBe(missed.matchId);
});

it('offers no Play for a match that ended before the socket was there', async () => {
  const late = await startGameBackend();
  await launchOnline(late);
  await press('ButtonGuest');
  await until(() => shown('NicknameGroup'));
  // The contest is taken before the end and read again after the entry, so the end has to be
  // marked on this same object.
  const [missed] = facade.retrieveProxy(ContestProxy).contests;
  late.switches.finishMatch();
  await press('NicknameGroup/ConfirmButton');
  await until(isInLobby);
  expect(missed.finished).toBe(true);
  expect(matchList().cards.matches.find(({ isFirstActive }) => isFirstActive)?.id).not.toBe(missed.matchId);
});
