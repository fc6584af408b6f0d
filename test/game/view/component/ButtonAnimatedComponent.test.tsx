/*
 * Follows an animated button through press, hold, release, hiding and locking, and checks its
 * scale, glow, sound, material and cursor as simulated time advances. `button` mounts one with its
 * assets loaded and returns `press` and `lift`, so that a test can hold the pointer down between
 * them; `tap` does both at once. The later tests attach `Tapped` views, which count taps, to see
 * how the animation and nested buttons affect tap detection.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { Material } from '#engine/assets/Material';
import { engine } from '#engine/core/Engine';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import type { ComponentProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { advance, bootEngine, centerOf, FRAME, mountLoaded, tap } from '#test/support/engine';

const [GREEN, GOLD] = ['textures/ui/ButtonPrimary', 'textures/ui/ButtonGold'];
let host: HeadlessHost;

beforeEach(() => {
  host = bootEngine();
});

async function button(settings: ComponentProps<ButtonAnimatedComponent> = {}) {
  const node = await mountLoaded(
    <node width={300} height={100}>
      <Sprite spriteFrame={picture(GREEN)} type="sliced" />
      <ButtonAnimatedComponent {...settings} />
    </node>,
  );
  return {
    node,
    component: node.requireComponent(ButtonAnimatedComponent),
    press: () => engine.input.pointerDown(0, centerOf(node)),
    // The default point is worked out at each call, so it follows the node if it has moved since
    // the press.
    lift: (point = centerOf(node)) => engine.input.pointerUp(0, point),
  };
}

const sounds = () => engine.audio.playing.map(({ clip }) => clip.name);

it('runs the whole press before the release, however quick the tap', async () => {
  const { node } = await button();
  tap(node);
  expect(sounds()).toEqual(['tap_btn']);
  // The waits add up to frames 2, 5, 9 and 13. The press runs to its end at 0.895 although the
  // finger is long gone, then the release overshoots to 1.02 and settles at 1.
  const poses = [2, 3, 4, 4].map((frames) => {
    // The small surplus keeps floating-point rounding from losing the last frame of the wait.
    advance(frames * FRAME + 1e-4);
    return [+node.scale.toFixed(3), node.require('Glow').active];
  });
  expect(poses).toEqual([
    [0.9, true],
    [0.895, true],
    [1.02, false],
    [1, false],
  ]);
});

it('stays down in silence while held, also on a second press, and comes up when let go outside', async () => {
  const { node, press, lift } = await button();
  press();
  // The sound belongs to the release, so a finger that is merely down is silent.
  expect(sounds()).toEqual([]);
  lift();
  press();
  advance(500);
  expect([node.scale, node.require('Glow').opacity]).toEqual([0.895, 31]);
  lift({ x: 0, y: 0 });
  expect(sounds()).toContain('tap_btn');
  advance(200);
  expect(node.scale).toBe(1);
});

it('is at rest when shown again after it was hidden in the middle of a tap', async () => {
  const { node } = await button();
  tap(node);
  advance(2 * FRAME);
  node.active = false;
  node.active = true;
  // Fifteen frames outlast the thirteen of a whole tap, so a press or release that resumed after
  // the hiding would be caught. The first check comes before any frame has run.
  for (let frame = 0; frame < 15; frame++) {
    expect([node.scale, node.angle, node.require('Glow').active]).toEqual([1, 0, false]);
    advance();
  }
});

it('neither moves nor sounds while locked, but sounds if it is unlocked under the finger', async () => {
  const { node, component, press, lift } = await button();
  component.interactable = false;
  tap(node);
  press();
  advance(100);
  expect([node.scale, sounds()]).toEqual([1, []]);
  component.interactable = true;
  lift();
  advance();
  // Whether the button was interactable is recorded when the touch starts and is still `false`
  // here, so no release is animated. The sound goes by the state at the lift.
  expect([node.scale, sounds(), component.lastTouchStartInteractibility]).toEqual([1, ['tap_btn'], false]);
});

it('comes up although its press clip is missing', async () => {
  // The spy is in place before the button is mounted, so it also catches an error reported while
  // loading.
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { node } = await button({ animationIn: 'Missing' });
  tap(node);
  advance(4 * FRAME);
  // With no press to wait for, the overshoot comes at frame 4 instead of frame 9.
  expect(node.scale).toBeCloseTo(1.02);
  expect(error).toHaveBeenCalledWith('asset not found', 'animations/Missing', expect.anything());
  error.mockRestore();
});

it('turns grey only at a write of interactable, and back at once', async () => {
  const { node, component } = await button({ interactable: false });
  // Switching `enableAutoGray` on leaves the sprite as it was. Writing `interactable` turns it
  // grey even though the value was already `false`, so the setter must not skip equal values.
  // Switching `enableAutoGray` off restores the material without such a write.
  const looks = [{ enableAutoGray: true }, { interactable: false }, { enableAutoGray: false }].map((change) => {
    Object.assign(component, change);
    return node.requireComponent(Sprite).material;
  });
  expect(looks).toEqual([Material.SPRITE, Material.GRAY_SPRITE, Material.SPRITE]);
});

it('gives the frame of a sprite group to itself and its glow, and skips what the groups lack', async () => {
  const { node, component } = await button({ spriteGroups: [{ secondary: picture(GOLD) }] });
  const frames = () => node.getComponentsInChildren(Sprite).map(({ spriteFrame }) => spriteFrame);
  expect(frames()[1]).toBe(engine.assets.get(GREEN));
  component.setSprite(0, true);
  // This group has no primary picture and index 7 has no group, so both calls must leave the gold
  // frame in place.
  component.setSprite(0);
  component.setSprite(7);
  expect(frames().map((frame) => frame === engine.assets.get(GOLD))).toEqual([true, true]);
});

it('leaves no hand behind when it vanishes under the mouse', async () => {
  const { node } = await button();
  engine.input.hover(centerOf(node));
  expect(host.cursor).toBe('pointer');
  node.destroy();
  expect(host.cursor).toBe('default');
});

class Tapped extends ViewLogic {
  taps = 0;

  protected override registerListeners(): void {
    this.onTap(this.viewData, () => this.taps++);
  }
}

it('is tapped on its very edge, from which the press shrinks it away', async () => {
  const { node } = await button();
  const view = new Tapped(node);
  // At a scale of 0.9 a width of 300 loses 15 on each side, so a point 2 inside the edge is
  // outside the pressed button when the finger lifts. The tap must count all the same.
  const edge = { x: node.worldBox.x + 2, y: centerOf(node).y };
  engine.input.pointerDown(0, edge);
  advance(80);
  engine.input.pointerUp(0, edge);
  expect(view.taps).toBe(1);
});

it('keeps its tap, press and sound from the tappable line around it, and a freed view hears none', async () => {
  const [line, inner] = [await button(), await button()];
  line.node.addChild(inner.node);
  const views = [line, inner].map(({ node }) => new Tapped(node));
  inner.press();
  advance(50);
  expect(line.node.scale).toBe(1);
  inner.lift();
  // A single entry shows that the surrounding line did not play its own sound as well.
  expect(sounds()).toEqual(['tap_btn']);
  views[1].free();
  views[0].free();
  // This tap comes after both views were freed, so the counts stay at the one tap made before.
  tap(inner.node);
  expect(views.map(({ taps }) => taps)).toEqual([0, 1]);
});
