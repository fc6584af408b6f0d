/*
 * Tests the window that invites a guest to connect a platform, and what its closing does to
 * whatever waits behind it. `loginInvitationStartScenario` opens it with true on behalf of a
 * purchase, or with false within the lobby's chain of popups. Those two cases end differently when
 * the window is closed. Most tests place it in an empty scene of an assembled game, while the one
 * that signs in launches a game against a backend and logs in a guest first.
 */
import { describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { pause, runScenario, send as step } from '#game/model/actions/steps';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import type { Settings } from '#game/platform/Settings';
import { online, playFor, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { assembleGame, launchGame, send, type TestGame } from '#test/support/game';
import { isRunning } from '#test/support/minigame';
import { enterEmptyScene, isAllowed } from '#test/support/scene';
import { appeared, find, GOLD, losePrefab, rewardIn, windows } from '#test/support/socialWindows';

const funnel = () => game.recorder.bodiesOf('monitoringReportFunnelEvent');
const chainSteps = () => game.recorder.only('socialShareStepCompleted').length;

let game: TestGame;

async function setUp(settings?: Partial<Settings>): Promise<void> {
  game = assembleGame({ settings });
  await enterEmptyScene();
}

describe('login invitation', () => {
  const CLOSE = 'Content/Back/TopContent/CloseButton';
  const REWARD = 'Content/Layout/TextBack/RewardLayout';
  // The purchase stops at its first step until the window continues or drops it, so `bought` is
  // recorded only if it was allowed to go on.
  const startPurchase = () =>
    runScenario({
      name: 'purchaseStartScenario',
      steps: [pause('loginInvitationStartScenario', true), step('bought')],
    });

  it('drops the purchase behind it when closed, and takes no tap while it appears', async () => {
    await setUp();
    startPurchase();
    await until(() => windows().length > 0);
    // At this point the window exists but is still appearing. The tap's notification is recorded,
    // yet the window and the purchase behind it must both stay.
    await playFor(400);
    tap(windows()[0].require(CLOSE));
    expect(game.recorder.names).toContain('loginInvitationCloseClicked');
    const window = await appeared();
    expect(isRunning('purchaseStartScenario')).toBe(true);

    tap(window.require(CLOSE));
    await until(() => windows().length === 0);
    expect(game.recorder.names).not.toContain('bought');
    // A dropped purchase must not also advance the popup chain, which has no part in it.
    expect([isRunning('purchaseStartScenario'), chainSteps()]).toEqual([false, 0]);
    expect(funnel()).toEqual(['loginInvitationOpened', 'loginInvitationClosed']);
  });

  it("passes the lobby's chain of popups on, without reporting the opening", async () => {
    await setUp();
    send('loginInvitationStartScenario', false);
    tap((await appeared()).require(CLOSE));
    await until(() => windows().length === 0);
    // Closing counts as one finished step of the chain, so the next popup can follow. With false,
    // the opening is not reported, but the closing is.
    expect([chainSteps(), funnel()]).toEqual([1, ['loginInvitationClosed']]);
  });

  it('stays open after a cancelled sign-in; an attached platform closes it and the purchase goes on', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    game = await launchGame(online(await startGameBackend()));
    await until(() => find('LoginGroup')?.active);
    send('socialPlatformSelected', SocialPlatformType.GUEST);
    // The nickname group appears once the guest is logged in, so the session is ready before the
    // scene is replaced by an empty one.
    await until(() => find('NicknameGroup')?.active);
    await enterEmptyScene();
    startPurchase();
    const window = await appeared();
    const { signIn } = game.platform;
    // The identity is kept so that the second attempt can succeed with the same window after the
    // cancelled one.
    const identity = signIn.choice;

    signIn.choice = 'cancel';
    tap(window.require('Content/Layout/ButtonGoogle'));
    await playFor(1000);
    // One dialog was opened and cancelled, and the input block has been lifted. Without that, the
    // second tap would be dropped.
    expect([signIn.dialogs.length, window.isValid, isAllowed()]).toEqual([1, true, true]);

    signIn.choice = identity;
    tap(window.require('Content/Layout/ButtonGoogle'));
    await until(() => game.recorder.names.includes('bought'));
    expect(facade.hasMediator('loginInvitationWindowMediator')).toBe(false);
  });

  it('offers Apple on a taller panel, the debug login and the reward, where there are such', async () => {
    await setUp({ platform: BuildTypePlatform.IOS, debug: true });
    // With the command gone, the taps are recorded but start no login, so the window stays open
    // for all four buttons.
    facade.removeCommand('socialLoginTo');
    facade.retrieveProxy(SocialConfigProxy).setConfig({ socialPlatformConnectionReward: GOLD });
    send('loginInvitationStartScenario', true);
    const window = await appeared();
    for (const path of [
      'Layout/ButtonFacebook',
      'Layout/ButtonGoogle',
      'Layout/ButtonApple',
      'Back/TopContent/DebugLogin',
    ]) {
      tap(window.require(`Content/${path}`));
    }
    expect(game.recorder.bodiesOf('socialLoginTo')).toEqual([
      'FB_STANDALONE',
      'GOOGLE_STANDALONE',
      'APPLE_STANDALONE',
      'STAGE_GUEST',
    ]);
    // The Apple button adds 174 to the panel, which makes 1504. Without it, the height stays at
    // the 1330 expected in the next test.
    expect(window.require('Content/Back').height).toBe(1330 + 174);
    expect(rewardIn(window.require(REWARD))).toEqual(['+50', true]);
  });

  it('leaves them out otherwise', async () => {
    await setUp();
    send('loginInvitationStartScenario', true);
    const window = await appeared();
    const optional = [REWARD, 'Content/Layout/ButtonApple', 'Content/Back/TopContent/DebugLogin'];
    // The optional nodes are part of the prefab even when unused, so `require` finds them and the
    // test asks whether they are active.
    expect(optional.filter((path) => window.require(path).active)).toEqual([]);
    expect(window.require('Content/Back').height).toBe(1330);
  });

  it('leaves neither a block nor a waiting purchase if its prefab is missing', async () => {
    await setUp();
    losePrefab(AssetsNames.LOGIN_INVITATION_WINDOW);
    startPurchase();
    await playFor(100);
    // With no window there is nobody to continue or close anything, so the failed opening itself
    // must lift the input block and drop the purchase.
    expect([isAllowed(), isRunning('purchaseStartScenario')]).toEqual([true, false]);
  });
});
