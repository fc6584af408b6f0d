/*
 * Mounts small interface widgets, drives them through their view logics and reads the result back
 * from nodes, labels and sprites. The progress bar tests compare geometry and text for a value,
 * both set at once and animated. The effect tests share one prefab and follow its node from
 * spawning through completion into a pool or to destruction. The remaining tests cover a badge, a
 * tab button and a country flag, where visibility, sent events and late loading matter.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { engine } from '#engine/core/Engine';
import { NodePool } from '#engine/core/NodePool';
import { Prefab } from '#engine/prefab/Prefab';
import { Label } from '#engine/text/Label';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { OneShotEffectViewLogic } from '#game/view/vl/effects/OneShotEffectViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { NotificationIconViewLogic } from '#game/view/vl/navigation/NotificationIconViewLogic';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';
import { LabeledProgressBarViewLogic, Mode } from '#game/view/vl/progressBar/LabeledProgressBarViewLogic';
import { Badge, Flag, ProgressBar, Tab } from '#kit';
import { advance, bootEngine, canvas, mount, mountLoaded, tap } from '#test/support/engine';

beforeEach(() => void bootEngine());

describe('a labelled bar', () => {
  async function createBar(mode: Mode, minValue?: number) {
    const node = await mountLoaded(<ProgressBar width={400} slicedFill text="-" />);
    const options = { minValue, maxValue: 10, slicedFill: true, slicedMinWidth: 40, carriage: true };
    const bar = new LabeledProgressBarViewLogic(node, mode, options);
    const label = node.requireComponent(Label, 'Label');
    // Gathers mask width, sprite width, label position and text. The mask follows the value
    // exactly, whereas the sliced sprite never gets narrower than 40.
    const look = () => [bar.maskNode.width, bar.maskNode.require('Sprite').width, label.node.x, label.string];
    return { bar, look };
  }

  // The label sits 60 left of the end of the fill but not below 120: a fill of 400 gives 340, one
  // of 50 gives 120. With a minimum of 6, the value 8 is (8 - 6) / (10 - 6) = 50%. Values outside
  // the range limit the fill, yet the slash text still shows 12/10, and mode NONE leaves the text
  // untouched.
  it.each([
    [Mode.PERCENTAGE, undefined, -5, [0, 40, 120, '0%']],
    [Mode.PERCENTAGE, undefined, 1.25, [50, 50, 120, '13%']],
    [Mode.PERCENTAGE, 6, 8, [200, 200, 140, '50%']],
    [Mode.SLASH, undefined, 12, [400, 400, 340, '12/10']],
    [Mode.NONE, undefined, 0.25, [10, 40, 120, '-']],
  ])('in mode %d from %s shows %d', async (mode, minValue, value, expected) => {
    const { bar, look } = await createBar(mode, minValue);
    bar.updateValue(value);
    expect(look()).toEqual(expected);
  });

  it('writes at once and moves in 200 ms, and the last update holds', async () => {
    const { bar, look } = await createBar(Mode.SLASH);
    bar.updateValue(5);
    bar.updateValueAnimated(10);
    // Halfway from 5 to 10 the bar stands at 7.5, a fill of 300, while the text already names the
    // target.
    advance(100);
    expect(look()).toEqual([300, 300, 240, '10/10']);
    // Interrupts the running animation. If that were not cancelled, the next 200 ms would carry
    // the fill on to 400.
    bar.updateValue(0);
    advance(200);
    expect(look()).toEqual([0, 40, 120, '0/10']);
  });
});

describe('a one-shot effect', () => {
  // Shared by the tests of this block, so each of them creates its own pool to keep nodes from
  // passing between tests.
  const prefab = new Prefab(
    <node>
      <Animation
        clips={[
          new AnimationClip('Rise', {
            self: {
              y: [
                [0, 0],
                [1, 100],
              ],
            },
          }),
        ]}
      />
    </node>,
  );

  it('plays at its speed, lingers, and goes to the pool for the next', () => {
    const [pool, done] = [new NodePool(), vi.fn()];
    const effect = OneShotEffectViewLogic.spawnEffect(prefab, pool).parent(canvas()).speed(2).postDelay(300);
    effect.onComplete(done).start();
    // The clip takes 500 ms at speed 2 and the delay adds 300. At 750 ms the pose is final but the
    // node is still out; at 850 it has been returned.
    advance(750);
    expect([effect.viewData.y, pool.size]).toEqual([100, 0]);
    advance(100);
    expect(done).toHaveBeenCalledExactlyOnceWith(effect);
    // Getting the same node back proves that the pool received it and handed it out again.
    expect(OneShotEffectViewLogic.spawnEffect(prefab, pool).viewData).toBe(effect.viewData);
  });

  it('with an unknown clip ends at once, and not again when its node is reused', () => {
    const [pool, done] = [new NodePool(), vi.fn()];
    OneShotEffectViewLogic.spawnEffect(prefab, pool).animations(['Sink']).onComplete(done).start();
    // No time has passed, so the effect completed and returned its node inside start.
    expect(pool.size).toBe(1);
    // Takes the node just returned and plays the real clip without a callback. The end of that
    // clip must not reach the first effect's callback.
    OneShotEffectViewLogic.spawnEffect(prefab, pool).parent(canvas()).start();
    advance(1100);
    expect(done).toHaveBeenCalledOnce();
  });

  it('without a pool is destroyed, and releases its prefab when told', () => {
    const release = vi.spyOn(prefab, 'decRef');
    // The third argument asks for the prefab's reference to be given up at the end; the spy counts
    // a single release.
    const { viewData } = OneShotEffectViewLogic.spawnEffect(prefab, undefined, true).parent(canvas()).start();
    advance(1100);
    expect([viewData.isValid, release.mock.calls.length]).toEqual([false, 1]);
  });
});

it('a badge shows any count above 0', async () => {
  const node = await mountLoaded(<Badge />);
  const badge = new NotificationIconViewLogic(node);
  const shown = [250, 0, 1, -1].map((count) => {
    badge.setNotificationCount(count);
    // Yields false for a hidden badge and the label text otherwise, so one list covers both
    // visibility and number. 250 is written in full, without a cap.
    return node.active && node.requireComponent(Label, 'Label').string;
  });
  expect(shown).toEqual(['250', false, '1', false]);
});

it('a tab button shows its page, and sends its type unless it is the open one', async () => {
  const [node, page] = [await mountLoaded(<Tab />), mount(<node />)];
  const tab = new UITabButtonViewLogic(node, 'news', page);
  const sent: unknown[] = [];
  tab.addEventListener(UITabButtonViewLogic.CLICKED, ({ data }) => sent.push(data));
  // Tapped before a state has been set, and this already sends 'news'. Hence the count is 1 in the
  // first row, where the open tab stays silent, and 2 after another page was opened.
  tap(node);
  const states = ['news', 'store'].map((type) => {
    tab.setState(type);
    tap(node);
    return [page.active, node.requireComponent(MultiSpriteComponent, 'ActiveTabButton').selectedSprite, sent.length];
  });
  expect([states, sent[0]]).toEqual([
    [
      [true, 0, 1],
      [false, 1, 2],
    ],
    'news',
  ]);
});

it('a flag is blank until its country arrives, and stays for a name without one', async () => {
  const node = await mountLoaded(<Flag />);
  const flag = new CountryFlagViewLogic(node);
  const shown = () => node.requireComponent(Sprite).spriteFrame?.path;
  // Makes the first lookup miss, so that Poland has to be loaded and the blank phase can be
  // observed even if the flag was already cached.
  vi.spyOn(engine.assets, 'get').mockReturnValueOnce(undefined);
  // The second name has no flag. It must neither clear the picture nor cancel the load still under
  // way for the first.
  for (const country of ['Poland', 'Atlantis']) flag.loadFlag(country);
  expect(shown()).toBeUndefined();
  await engine.assets.idle();
  expect(shown()).toBe('textures/countryFlags/1F1F5-1F1F1');
});
