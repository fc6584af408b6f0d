/*
 * Drives a running game through the events that interrupt it: a stay in the background, a reload,
 * the deletion of the account and an edit of the profile. The tests enter the lobby against a
 * local backend, set a fault or hold an answer back, send a notification or press a button, and
 * then compare the recorded notifications and requests with an expected order. Request and event
 * lists are often emptied after the lobby is reached, so that what follows is not mixed with the
 * traffic of entering it.
 */
import { describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { NicknameConfirmEditDataVO } from '#game/model/user/vo/NicknameConfirmEditDataVO';
import type { FacebookStatus } from '#game/platform/SignInServices';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { sleep } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { enterLobby, isInLobby, launchOnline, press, shown } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const PHONE = { settings: { platform: BuildTypePlatform.ANDROID } };
const POPUP_BUTTON = 'MessagePopup/ButtonContainer/ConfirmButton';
const RESUME = 'applicationResumeFromBackground';
const TIMED_OUT = 'applicationTimedOut';

const user = () => facade.retrieveProxy(UserProxy);

/**
 * Nothing is awaited here, so pause, absence and resume happen in one go, and the caller can look
 * at the state directly after the resume.
 */
function stayAway({ platform }: TestGame, milliseconds: number): void {
  platform.phone.emit('pause');
  sleep(milliseconds);
  platform.phone.emit('resume');
}

describe('coming back from the background', () => {
  // Five minutes, 300000 ms, is the last absence that still counts as a resume. The next test adds
  // one millisecond and gets the time-out instead.
  it('after five minutes exactly refreshes the lobby, and frees it before chat and news have come', async () => {
    const backend = await startGameBackend({ lively: false });
    const game = await enterLobby(backend, PHONE);
    backend.requests.length = 0;
    // The chat answer is held until answerChat() is called, which lets the test see that the lobby
    // is usable while it is still outstanding.
    const answerChat = backend.faults.answerLate('/getMessages');
    stayAway(game, 300_000);
    // A resume without a pause before it must be ignored: RESUME is expected once below, although
    // the phone has told of two.
    game.platform.phone.emit('resume');
    expect([game.recorder.only(RESUME, TIMED_OUT), isAllowed(), !!shown('LoadingOverlay')]).toEqual([
      [RESUME],
      false,
      true,
    ]);
    await until(isAllowed);
    // A single update shows that the second resume started no refresh of its own.
    expect(game.recorder.bodiesOf('scoreUpdateCounter')).toEqual([
      { type: 6, value: facade.retrieveProxy(PlayerProxy).shields },
    ]);
    expect(shown('LoadingOverlay')).toBeUndefined();
    answerChat();
    await until(() => game.recorder.names.includes('lobbySceneInitChat'));
    const asked = backend.requests.map(({ path }) => path);
    const expected = ['/player', '/league/room', '/score', '/getMessages', '/news/getAllMessages', '/season/info'];
    // Both the set and the order count. Other paths are filtered out first, and the last six that
    // remain must be these, one of each.
    expect(asked.filter((path) => expected.includes(path)).slice(-6)).toEqual(expected);
  });

  it('a millisecond later starts over: the lobby closes, the sockets follow, and all is joined anew', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend, PHONE);
    backend.socketEvents.length = 0;
    stayAway(game, 300_001);
    const order = [
      TIMED_OUT,
      'monitoringReset',
      'lobbySceneClosed',
      'socketDisconnectAll',
      'loadingSceneNotificationsLoadScene',
    ];
    // RESUME is asked for but not expected, so this also proves that a time-out is not announced
    // as a resume. The lobby has to close before its sockets are disconnected.
    expect(game.recorder.only(RESUME, ...order)).toEqual(order);
    await until(isInLobby);
    // The half-loaded mark is asked for as well and must be absent: the renewed load slides the
    // background but does not report itself half loaded.
    expect(game.recorder.only('loadingSceneSlideBackground', 'monitoringApplicationHalfLoaded')).toEqual([
      'loadingSceneSlideBackground',
    ]);
    expect(game.recorder.bodiesOf('loadingSceneSetLoadingProgressBar').at(-1)).toBe(100);
    // One joinRoom goes out on the game socket and one on the chat socket. The quick match room
    // has an event name of its own and is not counted.
    await until(() => backend.socketEvents.filter(({ event }) => event === 'joinRoom').length === 2);
  });

  it('a second time, before the first is caught up with, keeps the player until both are', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend, PHONE);
    // With the first refresh stuck at its player request, the second absence falls in the middle
    // of it.
    const answerFirst = backend.faults.answerLate('/player');
    stayAway(game, 1000);
    stayAway(game, 1000);
    answerFirst();
    await until(isAllowed);
    // Two updates mean that both refreshes ran to their end, and the overlay is gone only once
    // neither is pending.
    expect([game.recorder.bodiesOf('scoreUpdateCounter').length, shown('LoadingOverlay')]).toEqual([2, undefined]);
  });

  it('to a failing server shows the reconnect message over the overlay', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend, PHONE);
    // The fault is set after the lobby is reached, because the login asks for the score too and
    // would meet it first.
    backend.faults.fail('/score', -1);
    stayAway(game, 10_000);
    await press(POPUP_BUTTON);
    await until(isInLobby);
    // Confirming the message causes exactly one reload, and that reload must also take away the
    // overlay left by the refresh.
    expect(game.recorder.only('applicationReload')).toHaveLength(1);
    expect(shown('LoadingOverlay')).toBeUndefined();
  });

  // Neither notification may go out before there is a lobby to refresh, or the login screen would
  // be disturbed.
  it('changes nothing on the loading scene', async () => {
    const game = await launchOnline(await startGameBackend(), PHONE);
    await until(() => shown('ButtonGuest'));
    stayAway(game, 10_000);
    expect(game.recorder.only(RESUME, TIMED_OUT)).toEqual([]);
  });
});

describe('a reload', () => {
  // The three paths stand for three stages: the login itself, the data fetched after it, and the
  // data fetched just before the lobby.
  it.each(['/login/guest', '/score', '/season/info'])(
    'while %s is under way leaves one walk to the lobby, not two',
    async (path) => {
      const backend = await startGameBackend();
      const { platform } = await enterLobby(backend);
      // Otherwise the request made by the first entry would satisfy the wait for this path at
      // once.
      backend.requests.length = 0;
      const answer = backend.faults.answerLate(path);
      // The storage of the first game is handed on, so this launch logs in by itself and needs no
      // press.
      const { recorder } = await launchOnline(backend, { platform: { storage: platform.storage } });
      await until(() => backend.requests.some((request) => request.path === path));
      // Milestones reached before the reload do not count. For '/score', for example, the login
      // was already completed once.
      recorder.clear();
      facade.sendNotification('applicationReload');
      answer();
      await until(isInLobby);
      // An abandoned first walk gets five more seconds to show itself. If it went on, a milestone
      // would appear twice and the comparison below would fail.
      await playFor(5000);
      const milestones = ['applicationStartLoginScenario', 'serverLoginCompleted', 'lobbySceneLoaded'];
      expect(recorder.only(...milestones)).toEqual(milestones);
    },
  );

  it('leaves behind an attach whose dialog is open: its late failure does not touch the new login', async () => {
    const { platform, recorder } = await enterLobby(await startGameBackend(), PHONE);
    // A promise runs its executor at once, so cancel is already the real resolver when the
    // constructor returns. The empty function only gives the variable a first value.
    let cancel = () => {};
    const dialog = new Promise<FacebookStatus>((resolve) => {
      cancel = () => resolve({ status: 'unknown' });
    });
    const login = vi.spyOn(platform.signIn.facebook, 'login').mockReturnValue(dialog);
    facade.sendNotification('socialLoginTo', SocialPlatformType.FB_STANDALONE);
    // The reload must not come before the dialog is open, or there would be no pending attach to
    // leave behind.
    await until(() => login.mock.calls.length);
    facade.sendNotification('applicationReload');
    await until(isInLobby);
    cancel();
    await playFor(100);
    // The dialog is answered only after the new login has reached the lobby. A failure reported
    // now would be taken for one of that login.
    expect(recorder.only('socialHandleLoginFailed')).toEqual([]);
    expect(['socialNetworkProxy', 'temporarySocialNetworkProxy'].map((name) => facade.hasProxy(name))).toEqual([
      true,
      false,
    ]);
  });

  it('takes the place of a preload that is asked for in the lobby', async () => {
    const { recorder } = await enterLobby(await startGameBackend());
    facade.sendNotification('applicationPreload');
    await until(isInLobby);
    // The list holds each name once, so the preload leads to one reload and one lobby, with the
    // preload completed in between.
    const order = ['applicationReload', 'applicationPreloadCompleted', 'lobbySceneLoaded'];
    expect(recorder.only(...order)).toEqual(order);
  });
});

describe('deleting the account', () => {
  // The order matters: a test below replaces the entry at index 1, which is customLoginToken.
  const KEYS = ['guestAuthToken', 'customLoginToken', 'lastLoginPlatform', 'userGUID', 'userStatus'];
  const stored = ({ platform }: TestGame) => KEYS.map((key) => platform.storage.getItem(key));

  async function deleteAccount({ platform }: TestGame): Promise<void> {
    // A token is put in by hand so that all five keys are filled, and the checks can tell a key
    // that was removed from one that was never set.
    platform.storage.setItem('customLoginToken', 'custom');
    facade.sendNotification('settingsOpen');
    await press('DeleteAccount/Button');
    await press(POPUP_BUTTON);
  }

  it('leaves the login screen, and the next guest is somebody new', async () => {
    const game = await enterLobby(await startGameBackend());
    const id = user().getUserId();
    await deleteAccount(game);
    // Were the game closed now, the account might live on.
    expect(stored(game)).not.toContain(null);
    // The keys are still there right after the confirmation. Only by the time of the reload must
    // all five be gone.
    await until(() => game.recorder.names.includes('applicationReload'));
    expect([stored(game), game.recorder.only('handleServerError')]).toEqual([KEYS.map(() => null), []]);
    await press('ButtonGuest');
    await until(() => shown('NicknameGroup'));
    expect(user().getUserId()).not.toBe(id);
  });

  it('keeps the way to an account that the server has failed to delete', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend);
    // The snapshot is taken before deleteAccount stores its token, so with() puts that value into
    // a copy at index 1. The id is kept to recognise the account later.
    const [id, before] = [user().getUserId(), stored(game).with(1, 'custom')];
    backend.faults.fail('/delete', -1);
    await deleteAccount(game);
    await until(() => game.recorder.names.includes('handleServerError'));
    expect(stored(game)).toEqual(before);
    await press(POPUP_BUTTON);
    await until(() => game.recorder.names.includes('lobbySceneLoaded'));
    // With the keys untouched, the reload behind the message logs in to the same account.
    expect(user().getUserId()).toBe(id);
  });
});

describe('editing the profile in the lobby', () => {
  // The number in face is how many places to move on in the list of available faces, and no name
  // means that the present one is kept. In the last row the refused name also stops the face, so
  // no '/player/updateViewType' follows.
  it.each([
    { name: undefined, face: 0, requests: [], accepted: true },
    { name: undefined, face: 1, requests: ['/player/updateViewType'], accepted: true },
    { name: 'Mila', face: 1, requests: ['/updateData', '/player/updateViewType'], accepted: true },
    { name: 'M!la', face: 1, requests: ['/updateData'], accepted: false },
  ])('to the name $name and $face faces further sends $requests', async ({ name, face, requests, accepted }) => {
    const backend = await startGameBackend();
    const { recorder } = await enterLobby(backend);
    const player = facade.retrieveProxy(PlayerProxy);
    const faces = player.availableViewTypes;
    const before = [user().getNickname(), player.currentViewType] as const;
    // The remainder wraps round at the end of the list. With ten faces, the last at index 9 and
    // one step further give (9 + 1) % 10 = 0, the first.
    const wanted = [name ?? before[0], faces[(faces.indexOf(before[1]) + face) % faces.length]] as const;
    backend.requests.length = 0;
    facade.sendNotification('userEditDataClicked', new NicknameConfirmEditDataVO(...wanted));
    await until(isAllowed);

    // Name and face are held twice, by the player's own proxies and by his entry in the team. Both
    // must change together or, after a refusal, both stay as they were.
    const member = facade.retrieveProxy(TeamProxy).getMyTeam()?.getPlayer(user().getUserId());
    const result = accepted ? wanted : before;
    expect([
      [user().getNickname(), player.currentViewType],
      [member?.name, member?.viewType],
    ]).toEqual([result, result]);
    expect(backend.requests.map(({ path }) => path)).toEqual(requests);
    // Exactly one of the two may be sent: the editor closes on success, and stays open with a
    // warning when the name is refused.
    expect(recorder.only('lobbySceneClosePlayerEditClicked', 'lobbySceneShowNameWarning')).toEqual([
      accepted ? 'lobbySceneClosePlayerEditClicked' : 'lobbySceneShowNameWarning',
    ]);
  });

  it('shows the chosen face in his portrait and in his figure', async () => {
    const backend = await startGameBackend();
    const { recorder } = await enterLobby(backend);
    const { currentViewType, availableViewTypes } = facade.retrieveProxy(PlayerProxy);
    // The remainder is taken of the view type itself here, so this relies on the types being
    // numbered from 0 without gaps.
    const face = (currentViewType + 1) % availableViewTypes.length;
    facade.sendNotification('userEditDataClicked', new NicknameConfirmEditDataVO(user().getNickname(), face));
    await until(isAllowed);

    const portrait = FACE_PORTRAITS[face];
    const url = `${backend.url}/images/Avatar_${portrait}.png`;
    // Entering the lobby may already have sent the old face, so only the latest body of each
    // notification counts.
    const last = (name: string) => recorder.bodiesOf(name).at(-1);
    expect(last('lobbySceneSetNavigationBarData')).toMatchObject({ avatar: { url } });
    expect(last('lobbyScenePlayerSetGeneralInfoData')).toMatchObject({
      infoData: { avatar: { url }, teamColors: { portrait } },
    });
  });
});
