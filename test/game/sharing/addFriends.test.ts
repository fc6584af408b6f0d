/*
 * Opens the add-friends window through the socialSharingStartScenario notification and checks its
 * reward, its share button and what happens on closing. The start helper builds a new game, enters
 * an empty scene and sets the link, key and reward before it sends the notification, since the
 * scenario works from them. Results are read from the game's recorder and from the links that its
 * phone has shared.
 */
import { describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { playFor, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { assembleGame, send, type TestGame } from '#test/support/game';
import { enterEmptyScene, isAllowed } from '#test/support/scene';
import { appeared, GOLD, losePrefab, rewardIn, windows } from '#test/support/socialWindows';

/**
 * Both helpers read game when they are called, so they see the game of the running test although
 * it is declared below them.
 */
const funnel = () => game.recorder.bodiesOf('monitoringReportFunnelEvent');
const chainSteps = () => game.recorder.only('socialShareStepCompleted').length;

let game: TestGame;

describe('add friends', () => {
  async function start(reward: typeof GOLD | null): Promise<void> {
    game = assembleGame();
    await enterEmptyScene();
    const sharing = facade.retrieveProxy(SocialSharingProxy);
    sharing.setConfig({ link: 'https://play.test/{key}', linkKeys: ['{key}'], reward });
    sharing.referralKey = 'abc';
    send('socialSharingStartScenario');
  }

  it.each([
    [GOLD, ['+50', true]],
    [null, ['-', false]],
  ])('shows the reward %j', async (reward, expected) => {
    await start(reward);
    expect(rewardIn((await appeared()).require('Content/RewardLayout'))).toEqual(expected);
  });

  it('shares once for each sheet, and closes only by its button', async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    await start(GOLD);
    const window = await appeared();
    // The first round taps twice within one sheet and counts as one share, and the second taps
    // once after 600 ms, so three taps make two shares.
    for (const taps of [2, 1]) {
      for (let count = 0; count < taps; count++) tap(window.require('Content/Button'));
      await playFor(600);
    }
    expect(game.platform.phone.shared).toHaveLength(2);
    expect([funnel(), chainSteps()]).toEqual([['shareInviteClicked', 'shareInviteClicked'], 0]);

    tap(window.require('Content/CloseButton'));
    await until(() => windows().length === 0);
    expect(chainSteps()).toBe(1);
  });

  it("passes the lobby's chain of popups on if its prefab is missing", async () => {
    await start(GOLD);
    // Even without a window the step must complete and input must be allowed again, or the popups
    // that follow would wait for ever.
    losePrefab(AssetsNames.ADD_FRIENDS_WINDOW);
    await playFor(100);
    expect([isAllowed(), chainSteps()]).toEqual([true, 1]);
  });
});
