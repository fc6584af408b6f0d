/*
 * Checks the sharing of a referral link, from the text handed to the phone to the reward for the
 * player who sent it. The first tests send notifications to a bare game and watch the recorded
 * names, the requests and whether input is blocked. The last one runs two clients against one
 * backend and carries the link from the first to the second. Each test before it relies on the
 * configuration and key that beforeEach puts into the proxy.
 */
import { setImmediate } from 'node:timers/promises';
import { beforeEach, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { PagePhoneBridge } from '#game/platform/browser/PagePhoneBridge';
import { startGameBackend, until } from '#test/support/backend';
import { FakePhone } from '#test/support/FakePhone';
import { assembleGame, type TestGame } from '#test/support/game';
import { enterLobby, launchOnline, press } from '#test/support/road';

/**
 * The link holds {key} twice and a second placeholder, which shows that one occurrence of the
 * first entry is replaced and the rest stays as it is.
 */
const CONFIG = { link: 'https://play.test/?r={key}&again={key}&{other}', linkKeys: ['{key}', '{other}'], reward: null };

let game: TestGame;
let sharing: SocialSharingProxy;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  game = assembleGame();
  sharing = facade.retrieveProxy(SocialSharingProxy);
  sharing.setConfig(CONFIG);
  // In a replacement string $& stands for the matched text, so a plain replace would turn this key
  // into a{key}b. The expected link has a$&b unchanged.
  sharing.referralKey = 'a$&b';
});

const share = () => facade.sendNotification('socialSharingOpenShareDialog');
const isBlocked = () => !facade.retrieveProxy(UserInputProxy).isNotificationAllowed('anyTap');

it('shares the link with the key in its first place, and blocks input while the sheet is open', async () => {
  share();
  expect(game.platform.phone.shared).toEqual([
    { message: 'Play Kickvale', url: 'https://play.test/?r=a$&b&again={key}&{other}' },
  ]);
  expect(isBlocked()).toBe(true);
  // The block is lifted in a promise callback, so the test has to let the event loop turn once
  // before it looks again.
  await setImmediate();
  expect(isBlocked()).toBe(false);
});

it.each([
  ['a key', () => Object.assign(sharing, { referralKey: undefined })],
  ['a configuration', () => sharing.setConfig(undefined)],
  ['a sheet', () => Object.assign(game.platform.phone, { sharing: undefined })],
])('opens nothing and leaves no block without %s', (_, takeAway) => {
  takeAway();
  share();
  expect([game.platform.phone.shared, isBlocked()]).toEqual([[], false]);
});

it('lifts the block when the sheet fails', async () => {
  game.platform.phone.sharing = { shareWithOptions: () => Promise.reject('Cancelled') };
  share();
  await setImmediate();
  expect(isBlocked()).toBe(false);
});

it.each([
  ['known', []],
  [undefined, ['/referral/getReferrerKey']],
])('opens the add-friends window with a key: %s beforehand', async (key, requests) => {
  const CREATE_VIEW = 'addFriendsPopupCreateView';
  vi.spyOn(console, 'error').mockReturnValue();
  // Without its command the notification is still recorded but builds no window, so the scenario
  // stops here until the test continues it by hand.
  facade.removeCommand(CREATE_VIEW);
  sharing.referralKey = key;
  game.platform.http.script('/referral/getReferrerKey', (call) => call.answer({ key: 'fetched' }));
  facade.sendNotification('socialSharingStartScenario');
  await until(() => game.recorder.names.includes(CREATE_VIEW));
  // A known key causes no request. A missing one is fetched and stored first, and in both cases
  // input stays blocked until the scenario goes on.
  expect([game.platform.http.paths, sharing.referralKey, isBlocked()]).toEqual([requests, key ?? 'fetched', true]);

  const goOn = () => facade.sendNotification('continueScenarioByName', 'addFriendsWindowScenario');
  goOn();
  expect(isBlocked()).toBe(false);
  // Clearing the recorder leaves just the closing steps to compare. The scenario is continued
  // twice, yet each step may appear once.
  game.recorder.clear();
  goOn();
  goOn();
  const closing = ['uiPlayWindowDisappear', 'removeSceneMediator', 'socialShareStepCompleted'];
  expect(game.recorder.only(...closing)).toEqual(closing);
});

it('brings a player the reward for a friend who opens the shared link, with the name that he chooses', async () => {
  const backend = await startGameBackend();
  const options = { settings: { platform: BuildTypePlatform.ANDROID } };
  game = await enterLobby(backend, options);
  // The sharer is picked while the backend has no second player, so the first account is the right
  // one.
  const [player] = backend.world.accounts.all();
  share();

  const { search } = new URL(game.platform.phone.shared[0].url);
  // The globals are replaced before the bridge is built, so that its installReferrer comes from
  // the query of the shared link. The second client's phone then gets that value.
  vi.stubGlobal('navigator', {});
  vi.stubGlobal('location', { search });
  const { installReferrer } = new PagePhoneBridge();
  backend.options.seating = 'tutorial';
  const phone = Object.assign(new FakePhone(), { installReferrer });
  const { host } = await launchOnline(backend, { ...options, platform: { phone } });
  await press('ButtonGuest');
  await press('NicknameGroup/NameEntry/EditBox');
  host.textInput.replaceAll('Mila');
  host.textInput.leave();
  await press('NicknameGroup/ConfirmButton');
  // The news is filtered anew on each call because the reward arrives some time after the name has
  // been confirmed.
  const rewards = () => player.account.news.filter(({ type }) => type === NewsMessageType.REFERRAL_REWARD);
  await until(() => rewards().length > 0);
  expect(rewards().map(({ sender }) => sender?.name)).toEqual(['Mila']);
});
