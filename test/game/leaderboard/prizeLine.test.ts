/*
 * Hands one line node from a first player to a second while the first avatar is still being
 * downloaded. The remote loader is stubbed so that it never answers by itself, which lets the test
 * deliver the first picture after the second player is on show.
 */
import { expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { QuickMatchRankingLineViewLogic } from '#game/view/vl/quickMatch/QuickMatchRankingLineViewLogic';
import { bootEngine, mountLoaded } from '#test/support/engine';

it('keeps the late picture and the flag of one player off the next one on the same node', async () => {
  bootEngine();
  const node = await mountLoaded(AssetsNames.QUICK_MATCH_WINDOW_PLAYER_LINE);
  const pictureAt = (path: string) => node.requireComponent(Sprite, path).spriteFrame;
  const download = vi.spyOn(BundleAssetsLoader, 'loadRemote').mockImplementation(() => {});
  const show = async (avatar: AvatarVO, flag: string) => {
    const line = new QuickMatchRankingLineViewLogic(node);
    line.setData({ id: flag, rank: 1, name: 'A', isMy: false, score: 0, reward: [], qualified: false, avatar, flag });
    // Waiting for the asset queue lets bundled pictures settle; the stubbed remote download stays
    // open.
    await engine.assets.idle();
    return line;
  };

  const first = await show(new AvatarVO('https://example.test/slow.png'), 'DE');
  const firstFlag = pictureAt('Player/Layout/Flag');
  expect(firstFlag).toBeDefined();
  first.free();
  await show(new AvatarVO(null, 1), 'nowhere');
  const face = pictureAt('Player/Avatar/Mask/Sprite');
  // The third argument of the first recorded download is its completion callback.
  const [, , arrive] = download.mock.calls[0];
  // The first flag serves as the late picture, because it is a real frame that differs from the
  // face now shown.
  arrive(firstFlag);

  expect(pictureAt('Player/Avatar/Mask/Sprite')).toBe(face);
  expect(pictureAt('Player/Layout/Flag')).not.toBe(firstFlag);
});
