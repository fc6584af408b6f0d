import { describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ProxyNames } from '#game/constants/ProxyNames';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import { UserStatus } from '#game/constants/user/UserStatus';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { assembleGame } from '#test/support/game';
import { standIn } from '#test/support/standIn';

/**
 * The store is handed back so that a test can also see what was written to it.
 */
function launch(stored: Record<string, string> = {}) {
  const storage = new MemoryStore(stored);
  const { recorder } = assembleGame({ platform: { storage } });
  return { storage, recorder, user: facade.retrieveProxy(UserProxy) };
}

describe('UserProxy', () => {
  // Reading the status also writes the next one. A missing value means a new player and leaves 1,
  // and 1 means the second session and leaves 2. Anything else, even junk, counts as returning and
  // is set to 2.
  it.each([
    [undefined, UserStatus.NEW, '1'],
    ['junk', UserStatus.RETURNING, '2'],
    ['1', UserStatus.SECOND_SESSION, '2'],
    ['2', UserStatus.RETURNING, '2'],
    ['7', UserStatus.RETURNING, '2'],
  ])('reads the stored status %s as %s and leaves %s', (stored, status, left) => {
    // The row with undefined must leave the key out altogether, as a missing key is what marks a
    // new player.
    const { user, storage } = launch(stored ? { userStatus: stored } : {});
    expect([user.readUserStatus(), storage.getItem('userStatus')]).toEqual([status, left]);
  });

  // Empty text counts as no logins, and 9 must become 10 by addition, not 91 by joining texts.
  it.each([
    ['', '1'],
    ['9', '10'],
  ])('counts a login on top of "%s"', (loginsPerformed, stored) => {
    const { user, storage } = launch({ loginsPerformed });
    user.incrementLoginsCount();
    expect(storage.getItem('loginsPerformed')).toBe(stored);
  });

  it("hands a login's custom token to the platform, and announces the segments that it replaces", () => {
    const { user, recorder } = launch();
    const { setCustomToke } = standIn(ProxyNames.SOCIAL_NETWORK, { setCustomToke: vi.fn() });
    expect(user.getUserId()).toBeNull();
    user.setData({ id: '1', segmentationType: { 0: SegmentationUserType.B } });
    user.setData({ id: '2', customToken: 'custom' });
    // The body holds the segments from before the login, not the new ones: null at first, then
    // those of user 1 when user 2 arrives.
    expect(recorder.bodiesOf('userProxyDataUpdated')).toEqual([null, { 0: 'B' }]);
    expect(setCustomToke).toHaveBeenLastCalledWith('custom');
  });

  // The platform's picture goes before the account's, but an empty address counts as none.
  it.each([
    [undefined, 'account.png'],
    [{ avatarUrl: 'platform.png' }, 'platform.png'],
    [{ avatarUrl: '' }, 'account.png'],
  ])('with the platform user %j shows the picture "%s"', (platformUser, url) => {
    const { user } = launch();
    user.setData({ avatarUrl: 'account.png' });
    // Registered after setData and still used, so the picture is chosen when it is asked for, not
    // at login.
    standIn(ProxyNames.SOCIAL_NETWORK, { getUserInfo: () => platformUser });
    expect(user.getAvatar().url).toBe(url);
  });

  it('shows a requested nickname only once it is accepted', () => {
    const { user } = launch();
    user.setData({ nickname: 'Old' });
    user.setTempNickname('New');
    expect(user.getNickname()).toBe('Old');
    user.applyTempNickname();
    // A second acceptance finds nothing waiting and must not wipe the nickname just applied.
    user.applyTempNickname();
    expect(user.getNickname()).toBe('New');
  });

  // A second credential for the same platform does not replace the first, and a platform without
  // any gives undefined.
  it('gives the first credential of a platform', () => {
    const { user } = launch();
    const credentialType = SocialPlatformType.GUEST;
    for (const credentialValue of ['first', 'second']) user.addCredentials({ credentialType, credentialValue });
    expect(user.getCredentials(credentialType)?.credentialValue).toBe('first');
    expect(user.getCredentials(SocialPlatformType.FB_STANDALONE)).toBeUndefined();
  });
});

describe('LoginLocalStorageProxy', () => {
  it('reads the stored text "false" as false, and an empty token as a token', () => {
    // Both values trip a plain truth test: the text "false" is truthy, and the empty token is
    // falsy although it is there. The token has to be judged by whether its key exists.
    launch({ userGUID: 'known', loginNeverPerformed: 'false', guestAuthToken: '' });
    const login = facade.retrieveProxy(LoginLocalStorageProxy);
    expect([login.loginNeverPerformed, login.hasGuestAuthToken(), login.hasCustomToken()]).toEqual([
      false,
      true,
      false,
    ]);
    login.loginNeverPerformed = true;
    // Clearing the guest's data removes the token's key, so even an empty token is gone
    // afterwards.
    login.clearGuestData();
    login.saveCustomToken('custom');
    expect([login.loginNeverPerformed, login.hasGuestAuthToken(), login.hasCustomToken()]).toEqual([true, false, true]);
  });
});
