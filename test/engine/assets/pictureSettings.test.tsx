/*
 * Checks how pictures and other settings written in a prefab reach its components. Pictures under
 * Later do not hold up the prefab: they are fetched after it is built or when its node is shown.
 * The other tests cover a setting that cannot be written, the size of a mask, and remote pictures
 * asked for together.
 */
import { beforeEach, expect, it } from 'vitest';
import { Mask } from '#engine/2d/Mask';
import { Sprite } from '#engine/2d/Sprite';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { engine } from '#engine/core/Engine';
import { Later } from '#engine/prefab/Later';
import { Prefab } from '#engine/prefab/Prefab';
import { picture } from '#engine/prefab/refs';
import { Label } from '#engine/text/Label';
import { bootEngine, mount } from '#test/support/engine';

const PICTURE = 'textures/goods/Goods_1';
/**
 * Made by hand and not loaded, so its path is empty, which tells it apart from the loaded picture.
 */
const other = new SpriteFrame(new Texture({ width: 30, height: 20 }));

beforeEach(() => void bootEngine());

it('a prefab does not wait for later pictures; they arrive, but replace none that was set meanwhile', async () => {
  const icon = (
    <node>
      <Sprite spriteFrame={picture(PICTURE)} />
    </node>
  );
  // The sprite appears once directly under Later and once a level deeper, since deferring has to
  // reach nested nodes too.
  const prefab = new Prefab(
    <node>
      <Later>
        {icon}
        <node>{icon}</node>
      </Later>
    </node>,
  );
  expect(prefab.dependencies).toEqual([]);
  const sprites = prefab.instantiate().getComponentsInChildren(Sprite);
  // Set while the deferred picture is still on its way; its arrival must fill the second sprite
  // and leave this one alone.
  sprites[0].spriteFrame = other;
  await engine.assets.idle();
  expect(sprites.map(({ spriteFrame }) => spriteFrame?.path)).toEqual(['', PICTURE]);
  // The picture is loaded by now, so a new instance has it at once, without a wait.
  expect(prefab.instantiate().getComponentsInChildren(Sprite)[0].spriteFrame?.path).toBe(PICTURE);
});

it('a picture that may wait until it is shown is not fetched before', async () => {
  const hidden = mount(
    <node active={false}>
      <Later when="shown">
        <Sprite spriteFrame={picture(PICTURE)} />
      </Later>
    </node>,
  );
  // Gives a fetch the chance to happen, so that the check below means it was never started.
  await engine.assets.idle();
  expect(engine.assets.get(PICTURE)).toBeUndefined();
  hidden.active = true;
  await engine.assets.idle();
  // The sprite sits on the node around Later, which adds no node of its own.
  expect(hidden.getComponent(Sprite)?.spriteFrame?.path).toBe(PICTURE);
});

it('a setting that can only be read is refused, not dropped', () => {
  const prefab = new Prefab(
    <node name="Title">
      <Label font={new Label().font} />
    </node>,
  );
  // The refusal comes on instantiation, and names the setting and the node, so that the faulty
  // line can be found.
  expect(() => prefab.instantiate()).toThrow('"font" of "Title"');
});

it('a mask’s node takes the size of its picture', () => {
  const node = mount(<node width={100} height={100} />);
  node.addComponent(Mask, { type: 'image', spriteFrame: other });
  // The 100 by 100 set before gives way to the picture's 30 by 20.
  expect([node.width, node.height]).toEqual([30, 20]);
});

it('a remote picture that many ask for at once is fetched once', async () => {
  const host = bootEngine();
  host.remoteImages.set('https://faces.test/1', { width: 1, height: 1 });
  const textures = new Set<Texture | undefined>();
  // The second request comes while the first is under way. The set keeps one entry only if both
  // callbacks get the same texture.
  for (const _ of [1, 2]) engine.assets.loadRemote('https://faces.test/1', 0, (_, texture) => textures.add(texture));
  await engine.assets.idle();
  expect([host.requestedImages.length, [...textures]]).toEqual([1, [expect.any(Texture)]]);
});
