/*
 * Plays a small armature of two bones and two slots and checks where its boot slot lands, which
 * picture it shows and when events and callbacks fire. Every test gets a freshly mounted display
 * and moves time on with advance. Offsets in the data run downwards while node coordinates run
 * upwards, so expected heights and angles carry the opposite sign.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { Material } from '#engine/assets/Material';
import type { Node } from '#engine/core/Node';
import { Color } from '#engine/math/Color';
import { ArmatureAsset } from '#engine/skeleton/ArmatureAsset';
import type { ArmatureData } from '#engine/skeleton/ArmatureData';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { DragonbonesUtils } from '#game/utils/DragonbonesUtils';
import { DragonbonesAnimationViewAction } from '#game/view/vl/actions/DragonbonesAnimationViewAction';
import { WaitDragonbonesEventViewAction } from '#game/view/vl/actions/WaitDragonbonesEventViewAction';
import { advance, bootEngine, mountLoaded } from '#test/support/engine';

const GOLD = 'textures/goods/Goods_2';
const ENERGY = 'textures/goods/Goods_3';

/**
 * At 10 frames a second both clips last one second. Key frames follow one another by their
 * durations: strike starts at frame 2 + 3 = 5, and hip reaches its 90 degrees at frame 5 + 5 = 10.
 */
const data: ArmatureData = {
  frameRate: 10,
  bone: [
    { name: 'hip', transform: { y: -100 } },
    { name: 'leg', parent: 'hip', transform: { x: 50, skX: 0 } },
  ],
  slot: [
    { name: 'boot', parent: 'leg', transform: { x: 10 }, display: [GOLD, ENERGY] },
    { name: 'sock', parent: 'leg', display: [ENERGY, GOLD], follows: 'boot' },
  ],
  animation: [
    {
      name: 'kick',
      duration: 10,
      frame: [{ duration: 2 }, { duration: 3, events: [{ name: 'swing' }] }, { events: [{ name: 'strike' }] }],
      bone: [{ name: 'hip', rotateFrame: [{ duration: 5, rotate: 10 }, { duration: 5, rotate: 50 }, { rotate: 90 }] }],
    },
    {
      name: 'run',
      duration: 10,
      fadeInTime: 1,
      bone: [{ name: 'leg', translateFrame: [{ duration: 10 }, { x: 100, y: 40 }] }],
    },
  ],
};

let display: ArmatureDisplay;
let boot: Node;
/**
 * Adding 0 turns a -0 left by rounding into 0, which toEqual would otherwise tell apart.
 */
const place = () => [boot.x, boot.y, boot.angle].map((value) => Math.round(value) + 0);

beforeEach(async () => {
  bootEngine();
  const node = await mountLoaded(
    <node>
      <ArmatureDisplay asset={new ArmatureAsset(data)} />
    </node>,
  );
  display = node.requireComponent(ArmatureDisplay);
  boot = node.require('boot');
});

it('carries a slot on its bones, and fades from one clip into the next', () => {
  expect(place()).toEqual([60, 100, 0]);
  display.play('kick');
  advance(1000);
  // With hip turned by 90, the 50 + 10 units out to the boot point straight down: x drops to 0 and
  // y from 100 to 40.
  expect(place()).toEqual([0, 40, -90]);
  display.fadeIn('run');
  expect(place()).toEqual([0, 40, -90]);
  advance(500);
  // Half of the one-second fade is over, and run turns no bone, so the angle is midway between -90
  // and 0.
  expect(boot.angle).toBeCloseTo(-45);
  advance(600);
  expect(place()).toEqual([160, 60, 0]);
});

it('switches and hides the pictures of a slot, and takes another material', () => {
  const slot = display.armature?.getSlot('boot');
  if (!slot) throw new Error('no slot');
  slot.displayIndex = 1;
  display.material = Material.GRAY_SPRITE;
  const { spriteFrame, material } = boot.requireComponent(Sprite);
  expect([spriteFrame?.path, material]).toEqual([ENERGY, Material.GRAY_SPRITE]);
  // The sock follows the index of the boot but lists the pictures in reverse, so index 1 gives it
  // the other one.
  expect(display.armature?.getSlot('sock')?.sprite.spriteFrame?.path).toBe(GOLD);
  slot.displayIndex = -1;
  expect(boot.active).toBe(false);
});

it('tints its slots with the colour of its node', () => {
  display.node.color = new Color(80, 80, 80);
  advance(20);
  expect(boot.color).toEqual(display.node.color);
});

it('completes its view action after the play times, at the speed and from the offset asked for', () => {
  const [done, struck] = [vi.fn(), vi.fn()];
  new DragonbonesAnimationViewAction(display, () => 'kick', 2, 2, true, 0.1).play(done);
  new WaitDragonbonesEventViewAction(display, ArmatureDisplay.FRAME_EVENT, 'strike').play(struck);
  // At double speed from 0.1 seconds in, strike is due after (0.5 - 0.1) / 2 = 0.2 seconds and the
  // end of the second play after (2 - 0.1) / 2 = 0.95. By 900 milliseconds strike has passed
  // twice, yet its waiter was called once.
  advance(150);
  expect(struck).not.toHaveBeenCalled();
  advance(750);
  expect([struck.mock.calls.length, done.mock.calls.length]).toEqual([1, 0]);
  advance(50);
  expect([struck.mock.calls.length, done.mock.calls.length, boot.angle]).toEqual([1, 1, -90]);
});

it('reads bones and events from the data', () => {
  const at = (frame: number, withRest?: boolean) => {
    const { x, y } = DragonbonesUtils.getBonePosition('leg', 'run', data, frame, -1, display.node, withRest);
    return [x - 540, y - 960];
  };
  // The -1 mirrors x. Halfway through run, leg has moved by (50, 20) from its rest at (50, -100),
  // which gives (-100, 80); frame 99 is held at the last key, and without the rest pose just the
  // movement remains.
  expect([at(5), at(99), at(5, false)]).toEqual([
    [-100, 80],
    [-150, 60],
    [-50, -20],
  ]);
  // Rotation is read from the key in force, not blended: frame 4 still gives 10. At frame 10 both
  // keys with a duration are used up, and the result is 0.
  expect([4, 5, 10].map((frame) => DragonbonesUtils.getBoneRotation('leg', 'kick', data, frame))).toEqual([10, 50, 0]);
  // An event that is not found yields the sum of the durations, 2 + 3 = 5.
  expect(['swing', 'none'].map((name) => DragonbonesUtils.getEventFrame(name, data, 'kick'))).toEqual([2, 5]);
});
