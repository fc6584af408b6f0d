/*
 * Checks keyframe animation and tweens by moving the test clock and reading node values and a
 * shared log. The log collects clip events, through a listener component on the animated node, and
 * the finish signal, so one list shows what was heard and in which order. It is emptied before
 * each test, when the engine is booted anew.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type ClipData, tracksOf } from '#engine/animation/AnimationClip';
import { cubicBezier } from '#engine/animation/easing';
import { TweenChain, tween } from '#engine/animation/TweenChain';
import { Component } from '#engine/core/Component';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { Prefab } from '#engine/prefab/Prefab';
import { advance, bootEngine, mount, sleep } from '#test/support/engine';

let log: string[];

/**
 * Sits on the same node as the animation and notes the events it is given. The name 'halt' stops
 * the animation from inside the delivery, which is the delicate moment to do so.
 */
class Listener extends Component {
  onAnimationEvent(name: string): void {
    log.push(name);
    if (name === 'halt') this.node.requireComponent(Animation).stop();
  }
}

// biome-ignore format: one track a line
const slide: ClipData = { self: { x: [[0, 0], [1, 100]] } };
// biome-ignore format: one list a line
const marks: ClipData = { ...slide, events: [[1, 'end'], [0, 'start'], [0.5, 'middle']] };

/**
 * Names the clips by position, Clip0, Clip1 and so on. With play() and no name, the tests get the
 * first.
 */
function animated(...data: ClipData[]) {
  const node = mount(
    <node>
      <Animation clips={data.map((one, index) => new AnimationClip(`Clip${index}`, one))} />
      <Listener />
      <node name="Child">
        <ParticleSystem />
      </node>
    </node>,
  );
  const animation = node.requireComponent(Animation);
  animation.on(Animation.FINISHED, () => log.push('finished'));
  return { node, animation };
}

beforeEach(() => {
  bootEngine();
  log = [];
});

describe('Animation', () => {
  it('blends numbers, positions and colours, holds the rest, and skips what is missing', () => {
    // biome-ignore format: one track a line
    const { node, animation } = animated({
      self: { position: [[0, [0, 10]], [1, [100, 30]]], opacity: [[0, 0], [1, 200, 'quadIn']] },
      paths: {
        Child: {
          color: [[0, '#000'], [1, '#c80000']],
          active: [[0, false], [0.6, true]],
          components: [tracksOf(ParticleSystem, { rate: [[0.75, 2], [1, 10]] })],
        },
        Missing: slide.self ?? {},
      },
    });
    const child = node.require('Child');
    const values = () => [
      node.x,
      node.y,
      node.opacity,
      child.color.r,
      child.active,
      child.getComponent(ParticleSystem)?.rate,
    ];
    // Poses without playing. At half time quadIn gives 200 * 0.25 = 50 for the opacity, the red is
    // half of 200, the switch at 0.6 has not come yet, and the rate holds its first value ahead of
    // its first key at 0.75.
    animation.pose(undefined, 0.5);
    expect(values()).toEqual([50, 20, 50, 100, false, 2]);
    animation.play();
    expect(node.opacity).toBe(0);
    advance(1000);
    expect([...values(), ...log]).toEqual([100, 30, 200, 200, true, 10, 'finished']);
  });

  // After 1750 ms a one-second clip is three quarters into its second lap: x is 75 when looping,
  // and 25 on the way back in pingPong. The other two have ended at their last value.
  it.each([
    ['once', 100, 'start middle end finished'],
    ['reverse', 0, 'end middle start finished'],
    ['loop', 75, 'start middle end start middle'],
    ['pingPong', 25, 'start middle end middle'],
  ] as const)(
    'in wrap mode %s delivers every event once, in short frames and in one long one',
    (wrapMode, x, heard) => {
      // The first pass takes the time in short frames, the second in one long one, which must not
      // lose or repeat an event.
      for (const pass of [advance, sleep]) {
        const { node, animation } = animated({ ...marks, wrapMode });
        log = [];
        animation.play();
        pass(1750);
        advance(0);
        expect(node.x).toBeCloseTo(x);
        expect(log.join(' ')).toBe(heard);
        node.destroy();
      }
    },
  );

  it('does not flood its listeners with the laps of a long absence', () => {
    animated({ ...slide, wrapMode: 'loop', events: [[0.5, 'step']] }).animation.play();
    sleep(600_000);
    advance();
    // About 600 laps went by, but only two steps may be heard.
    expect(log).toEqual(['step', 'step']);
  });

  it('counts only the time since it was played, and none while it is hidden', () => {
    const { node, animation } = animated(slide);
    sleep(5000);
    animation.play();
    advance(200);
    node.active = false;
    sleep(5000);
    node.active = true;
    advance(200);
    // Only the two stretches of 200 ms count, 40 of 100; neither the sleep before play nor the one
    // while hidden adds anything.
    expect(node.x).toBeCloseTo(40);
  });

  it('changes speed on the way, jumps, and lets a new clip replace the old one unfinished', () => {
    const { node, animation } = animated(marks, { duration: 0.1 });
    // Starts at 0.25, behind the 'start' event, which is therefore not heard. At speed 2, 250 ms
    // add half a second: 0.75, so x is 75.
    const state = animation.play('Clip0', 0.25);
    if (state) state.speed = 2;
    advance(250);
    expect(node.x).toBeCloseTo(75);
    animation.play('Clip1');
    advance(1000);
    expect(node.x).toBeCloseTo(75);
    // The one 'finished' comes from Clip1, which has no tracks and so leaves x alone. Clip0 was
    // replaced before its end and reports nothing.
    expect(log).toEqual(['middle', 'finished']);
  });

  it('neither goes on nor finishes after an event has stopped it', () => {
    // biome-ignore format: one list a line
    animated({ events: [[0, 'halt'], [0, 'late']] }).animation.play();
    advance();
    expect(log).toEqual(['halt']);
  });

  it('makes a prefab load the pictures of its inline clips', () => {
    // The picture is named only by a path inside a keyframe, and must still be found when the
    // prefab collects what it depends on.
    const clip = new AnimationClip('Flip', { self: { spriteFrame: [[0, 'textures/a']] } });
    const tree = (
      <node>
        <Animation clips={[clip]} />
      </node>
    );
    expect(new Prefab(tree).dependencies).toEqual(['textures/a']);
  });
});

it('evaluates a cubic Bézier as CSS does', () => {
  // The numbers of the CSS "ease" curve. The 0.5 is progress in time, not the curve's own
  // parameter, which has to be solved for first.
  expect(cubicBezier([0.25, 0.1, 0.25, 1], 0.5)).toBeCloseTo(0.8024, 4);
});

describe('tween', () => {
  it('runs its steps in order, each from the values it finds', () => {
    const node = mount(<node x={10} />);
    tween(node)
      .to(1, { x: 110 }, { ease: 'quadIn' })
      .call(() => log.push('there'))
      .to(1, {})
      .to(0.1, { x: 0 })
      .start();
    advance(500);
    // A quarter of the way from 10 to 110, since quadIn squares the half.
    expect(node.x).toBeCloseTo(35);
    advance(1000);
    expect([node.x, log]).toEqual([110, ['there']]);
    advance(700);
    expect(node.x).toBe(0);
  });

  it.each(['stop', 'stopAllOf', 'destroy', 'boot'])('ends without its later steps on %s', (how) => {
    const node = mount(<node />);
    const chain = tween(node)
      .to(1, { x: 100 })
      .call(() => log.push('done'))
      .start();
    advance(500);
    if (how === 'stop') chain.stop();
    if (how === 'stopAllOf') TweenChain.stopAllOf(node);
    if (how === 'destroy') node.destroy();
    if (how === 'boot') bootEngine();
    advance(2000);
    // Stopped halfway, x is near 50; the margin allows for a frame more, but not for going on.
    expect(node.x).toBeLessThan(55);
    expect(log).toEqual([]);
  });
});
