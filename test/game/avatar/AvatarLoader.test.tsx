/*
 * Checks which face and which premium frame an avatar record leads to. Each test mounts an avatar
 * that already shows character 9, hands its picture and premium nodes to a loader, and compares
 * the sprite's frame before and after the load. Photos come from the remote images registered on
 * the headless host, so any other address there fails to download.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { AvatarFrame } from '#kit';
import { bootEngine, mountLoaded, play, sleep } from '#test/support/engine';

const PHOTO = 'https://photos.test/a.png';
let host: HeadlessHost;

beforeEach(() => {
  host = bootEngine();
  host.remoteImages.set(PHOTO, { width: 7, height: 7 });
});

async function createAvatar() {
  const node = await mountLoaded(<AvatarFrame src={AssetsNames.getCharacterAvatarById(9)} />);
  const [picture, premium] = [node.require('Mask/Sprite'), node.require('Premium')];
  // Read anew at each call, because a load replaces the sprite's frame.
  const frame = () => picture.requireComponent(Sprite).spriteFrame;
  return { loader: new AvatarLoader(picture, premium), premium, frame };
}

it.each([
  ['a character', new AvatarVO(null, 3), AssetsNames.getCharacterAvatarById(3)],
  ['an unknown character', new AvatarVO(null, 12), AvatarLoader.DEFAULT_AVATAR],
  ['a failed download', new AvatarVO('https://photos.test/gone.png', 3), AvatarLoader.DEFAULT_AVATAR],
  ['an address outside the web', new AvatarVO('file:///etc/face.png', 3), AvatarLoader.DEFAULT_AVATAR],
  ['no record', undefined, AvatarLoader.DEFAULT_AVATAR],
])('finds the face for %s', async (_case, avatar, path) => {
  // Keeps errors that a case may log, such as the failed download, out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { loader, frame } = await createAvatar();
  loader.load(avatar);
  await play();
  expect(frame()).toBe(engine.assets.get(path));
});

it('shows a download, but not one that another face has overtaken, and nobody until it comes', async () => {
  const { loader, frame } = await createAvatar();
  const character = frame();
  loader.load(new AvatarVO(PHOTO));
  // Checked before any time passes: the old face has to go at once, not when the photo arrives.
  expect(frame()).not.toBe(character);
  // Asked for while the photo is still on its way; a late photo must not replace this newer face.
  loader.load(new AvatarVO(null, 9));
  await play();
  expect(frame()).toBe(character);

  loader.load(new AvatarVO(PHOTO, 9));
  await play();
  expect(frame()).not.toBe(character);
});

it('decides on the premium frame at each load', async () => {
  const { loader, premium } = await createAvatar();
  const avatar = new AvatarVO(PHOTO, null, engine.clock.date() + 60_000);
  loader.load(avatar);
  expect(premium.active).toBe(true);
  // The record's premium time ends after 60 s, so the second load of the same record falls 60 s
  // past it.
  sleep(120_000);
  loader.load(avatar);
  expect(premium.active).toBe(false);
});
