/*
 * Follows the merging of two social accounts and the switch to a new user, with the test playing
 * the server. The setup registers two guest proxies, the requested platform under the temporary
 * name and the current one under its default name, and the merge request is built from both. A
 * test sends a notification, takes the open request from the fake HTTP layer and answers or
 * refuses it. It then reads the recorded notifications and the storage.
 */
import { beforeEach, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { HandleSocialMergeErrorCommand } from '#game/controller/social/HandleSocialMergeErrorCommand';
import { HandleSocialMergeLimitReachedCommand } from '#game/controller/social/HandleSocialMergeLimitReachedCommand';
import { HandleSocialMergeResponseCommand } from '#game/controller/social/HandleSocialMergeResponseCommand';
import { HandleSocialUserCreatedResponseCommand } from '#game/controller/social/HandleSocialUserCreatedResponseCommand';
import { SocialMergeAccountsCommand } from '#game/controller/social/SocialMergeAccountsCommand';
import { SocialReportUserCreatedCommand } from '#game/controller/social/SocialReportUserCreatedCommand';
import { SocialSwitchAccountsCommand } from '#game/controller/social/SocialSwitchAccountsCommand';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { GuestSocialNetworkProxy } from '#game/model/social/platforms/GuestSocialNetworkProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import type { FakeCall } from '#test/support/FakeHttp';
import { assembleGame, type TestGame } from '#test/support/game';

const { GUEST, STAGE_GUEST } = SocialPlatformType;
const LOAD_SCENE = 'loadingSceneNotificationsLoadScene';

let game: TestGame;

/** Start-up registers none of these commands, so the tests wire them up. */
beforeEach(() => {
  game = assembleGame({ platform: { storage: new MemoryStore({ guestAuthToken: 'token', userGUID: 'old' }) } });
  facade.registerCommands([
    ['socialMergeAccounts', SocialMergeAccountsCommand],
    ['socialHandleMergeResponse', HandleSocialMergeResponseCommand],
    ['socialHandleMergeError', HandleSocialMergeErrorCommand],
    ['socialHandleLimitReached', HandleSocialMergeLimitReachedCommand],
    ['socialSwitchAccounts', SocialSwitchAccountsCommand],
    ['socialReportUserCreated', SocialReportUserCreatedCommand],
    ['socialHandleUserCreatedResponse', HandleSocialUserCreatedResponseCommand],
  ]);
  // With their commands removed, these notifications are recorded without loading a scene, opening
  // a popup or changing a view.
  for (const name of [LOAD_SCENE, 'loadMessagePopup', 'handleGetScoreResponse', 'updateViewScore'])
    facade.removeCommand(name);
  // The requested platform has the credential 'token', the guestAuthToken in storage, while the
  // current user gets 'mine' below. Different values show that the merge request doesn't mix the
  // two up.
  const requested = new GuestSocialNetworkProxy(STAGE_GUEST, SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
  requested.init();
  facade.registerProxy(requested);
  facade.registerProxy(new GuestSocialNetworkProxy(GUEST));
  facade.retrieveProxy(UserProxy).addCredentials({ credentialType: GUEST, credentialValue: 'mine' });
});

const stored = (key: string) => game.platform.storage.getItem(key);

/**
 * Returns the request still unanswered, so the caller decides how the server reacts.
 */
function merge(): FakeCall {
  facade.sendNotification('socialMergeAccounts');
  return game.platform.http.last('/merge');
}

it.each([
  { isPlayerUnchanged: true, next: ['updateViewScore'] },
  { isPlayerUnchanged: false, next: [LOAD_SCENE] },
])('takes the new platform after a merge: %j', ({ isPlayerUnchanged, next }) => {
  const call = merge();
  expect(call.body).toEqual({
    currentCred: { credentialType: GUEST, credentialValue: 'mine' },
    requestedCred: { credentialType: STAGE_GUEST, credentialValue: 'token' },
  });
  call.answer({ isCurrentPlayerActive: isPlayerUnchanged, newGuid: 'new', userCredentials: [] });
  // A player who stays the same has the score fetched anew, and the view is updated after that
  // answer. A changed player goes through the loading scene instead, so there is no score request
  // to answer here.
  if (isPlayerUnchanged) game.platform.http.last('/score').answer([]);
  // The new GUID and the requested platform are stored in both cases; just the notification that
  // follows differs.
  expect([game.recorder.only('updateViewScore', LOAD_SCENE), stored('userGUID'), stored('lastLoginPlatform')]).toEqual([
    next,
    'new',
    STAGE_GUEST,
  ]);
});

// Code -38 gives a message whose button cancels the merge, while -1 gives one whose button reloads
// the application.
it.each([
  [-38, 'socialCancelAccountMerge'],
  [-1, 'applicationReload'],
])('answers the refusal %i with a message whose button sends %s', (code, okNotification) => {
  merge().refuse(code);
  expect(game.recorder.bodiesOf('loadMessagePopup')).toMatchObject([{ okNotification }]);
});

it('switches to a new user with a new install id, once that is reported or the report has failed', () => {
  facade.sendNotification('socialSwitchAccounts', true);
  const report = game.platform.http.last('/reportNewUser');
  // The install id is 64 lowercase hexadecimal digits, made anew on the client, so the test can
  // check its form but not its value.
  expect(report.body).toEqual({ guid: expect.stringMatching(/^[0-9a-f]{64}$/), platform: 'web' });
  // While the report is open no scene may load, but the session already counts as the first one.
  expect([game.recorder.only(LOAD_SCENE), facade.retrieveProxy(MonitoringProxy).firstSession]).toEqual([[], true]);
  // A refused report must not hold the player up: the scene loads exactly once, just as the title
  // asks for a report that succeeds.
  report.refuse(-1);
  expect(game.recorder.only(LOAD_SCENE)).toEqual([LOAD_SCENE]);
});
