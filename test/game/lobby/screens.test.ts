/*
 * Drives the lobby's navigation bar and its overlays in a game that runs against a test backend.
 * Before each test a new backend is started and the lobby entered, and `recorder` is replaced by
 * the one of that game. The tests act by tapping nodes or by sending notifications through the
 * facade. They then compare what the nodes show with what was recorded, so a button that lights up
 * without its notification fails as surely as the reverse.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications as Lobby } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { setBadge } from '#game/controller/lobby/setBadge';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UIProxy } from '#game/model/ui/UIProxy';
import { startGameBackend, until } from '#test/support/backend';
import { advance, canvas, centerOf, tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { enterLobby, isInLobby, shown, textAt } from '#test/support/road';

let recorder: NotificationRecorder;

beforeEach(async () => {
  ({ recorder } = await enterLobby(await startGameBackend()));
});

function touch(path: string): void {
  // A hidden or absent node fails the test here with its path, rather than letting the tap go
  // astray and a later expectation fail for no clear reason.
  tap(shown(path) ?? expect.unreachable(`"${path}" is not shown`));
  advance(300);
}

/**
 * A button counts as lit only with its glow fully opaque and its icon at exactly 1.2, so one
 * caught halfway through a transition is left out. That is why `touch` moves the engine on by 300
 * after the tap.
 */
const litButtons = () =>
  canvas()
    .require('LowerUI')
    .children.filter((button) => button.find('Icon/Glow')?.opacity === 255 && button.require('Icon').scale === 1.2)
    .map(({ name }) => name);

it('opens an overlay over the match list, which takes no taps until it is closed again', () => {
  // The position is taken while the match list is still uncovered, so the later tap lands on the
  // same spot with the overlay on top.
  const playButton = centerOf(matchList().cards.matches[0].button);
  touch('PlayerButton');
  // The second tap on the open screen's button must change nothing: one click notification is
  // expected below, not two.
  touch('PlayerButton');
  tap(playButton);
  expect([!!shown('PlayerContent'), litButtons()]).toEqual([true, ['PlayerButton']]);
  expect(recorder.bodiesOf(Lobby.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED)).toEqual([OverlayScreenType.PLAYER]);
  expect(recorder.only(Lobby.MatchScreen.PLAY_MATCH_CLICKED, ScoreNotifications.STAMINA_SCORE_UPDATED)).toEqual([]);

  touch('PlayerContent/CloseButton');
  expect([!!shown('PlayerContent'), litButtons()]).toEqual([false, []]);
  // This notification was absent while the overlay was open, so it can only have come with the
  // return to the match list.
  expect(recorder.names).toContain(ScoreNotifications.STAMINA_SCORE_UPDATED);
});

it('leaves the bar as it is when an input block drops the tap', () => {
  facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO('test'));
  touch('PlayerButton');
  expect([!!shown('PlayerContent'), litButtons()]).toEqual([false, []]);
});

// The third column lists the refreshes expected in full. The two team rows differ only in the
// captain flag, which shows that an ordinary member triggers no request update.
it.each([
  ['ShopButton', false, [StoreNotifications.UPDATE]],
  ['TeamButton', true, [TeamRequestsNotifications.UPDATE_EXPIRATION]],
  ['TeamButton', false, []],
])('goes from one overlay to that of %s and refreshes it; as captain: %s', (button, isCaptain, refreshes) => {
  vi.spyOn(facade.retrieveProxy(TeamProxy), 'isPlayerCaptain').mockReturnValue(isCaptain);
  touch('PlayerButton');
  touch(button);
  expect([!!shown('PlayerContent'), litButtons()]).toEqual([false, [button]]);
  expect(recorder.only(StoreNotifications.UPDATE, TeamRequestsNotifications.UPDATE_EXPIRATION)).toEqual(refreshes);
});

it('keeps the team screen shut for a player without a team', () => {
  facade.retrieveProxy(TeamProxy).setMyTeam(null);
  // The bar is told to update after the team is gone and before the tap, so it does not act on
  // data gathered when the lobby was entered.
  facade.sendNotification(Lobby.UPDATE_NAVIGATION_BAR_DATA);
  touch('TeamButton');
  expect(litButtons()).toEqual([]);
});

it('shows a count on its button until it is 0', () => {
  setBadge(OverlayScreenType.NEWS, 12);
  expect(textAt('NewsButton/Notification/Label')).toBe('12');
  setBadge(OverlayScreenType.NEWS, 0);
  expect(shown('NewsButton/Notification')).toBeUndefined();
});

it('sends a waiting notification once at the next switch, even if its receiver switches again', () => {
  const closeAll = () => facade.sendNotification(Lobby.SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(null));
  // The receiver switches again while `comeBack` is still being delivered. If the waiting
  // notification were cleared only after sending, this inner switch would send it again, and so on
  // without end.
  facade.spy(({ name }) => name === 'comeBack' && closeAll());
  facade.sendNotification(Lobby.SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION, 'comeBack');
  closeAll();
  // One more switch from outside shows that nothing is left waiting after the first delivery.
  closeAll();
  expect(recorder.only('comeBack')).toHaveLength(1);
});

// A season other than the stored one is announced only when no overlay is due: the last two rows
// both store '9', and the one with the player screen waiting expects no announcement.
it.each([
  ['no season', '', null, false],
  ['this season', '1', null, false],
  ['another season', '9', null, true],
  ['another season, with an overlay due', '9', OverlayScreenType.PLAYER, false],
])('opens the match screen for a player who last saw %s', (_case, lastSeason, overlay, hasEnded) => {
  facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, lastSeason);
  facade.retrieveProxy(UIProxy).lobbyScreenOnLoad = overlay;
  facade.sendNotification(Lobby.OPEN_MATCH_SCREEN);
  // `[false]` is a list with one notification whose body is false, whereas an empty list means
  // that none was sent.
  expect(recorder.bodiesOf(SeasonNotifications.SEASON_ENDED)).toEqual(hasEnded ? [false] : []);
  expect(litButtons()).toEqual(overlay ? ['PlayerButton'] : []);
  // The waiting overlay is used up by one opening, or it would come back each time the match
  // screen opens.
  expect(facade.retrieveProxy(UIProxy).lobbyScreenOnLoad).toBeNull();
});

it.each([true, false])('looks for the daily bonus unless the tutorial runs: %s', (isTutorial) => {
  facade.retrieveProxy(TutorialProxy).setTutorialActive(isTutorial);
  facade.sendNotification(Lobby.OPEN_MATCH_SCREEN);
  expect(recorder.names.includes(DailyBonusNotifications.CHECK_TIME)).toBe(!isTutorial);
});

it("jumps to the player's screen after a season", () => {
  facade.sendNotification(SeasonNotifications.JUMP_AFTER_SEASON_END_WINDOW);
  expect(shown('PlayerContent')).toBeDefined();
});

it('comes back whole from a new load, with no match current any more', async () => {
  const contests = facade.retrieveProxy(ContestProxy);
  // Segment 0 is falsy but still a current segment, so the reload has to clear it to undefined
  // like the match id.
  Object.assign(contests, { currentMatchId: contests.contests[0].matchId, currentSegmentId: 0 });
  // The count is replaced at its source and `setBadge` is not called here, so the 3 on the button
  // shows that the new scene reads the count for itself.
  vi.spyOn(facade.retrieveProxy(ChatProxy), 'unseenMessageCount', 'get').mockReturnValue(3);
  const oldScene = engine.scenes.current;
  facade.sendNotification(Lobby.LOAD_SCENE);
  // The old scene is a lobby as well, so `isInLobby` alone would be true at once. Comparing the
  // scene objects makes the wait last until the new one is in place.
  await until(() => engine.scenes.current !== oldScene && isInLobby());
  expect([contests.currentMatchId, contests.currentSegmentId]).toEqual([undefined, undefined]);
  expect(textAt('ChatButton/Notification/Label')).toBe('3');
  expect(matchList().cards.matches.length).toBeGreaterThan(0);
});
