/*
 * Plants a callback that throws and checks that `advance` passes the error on only after the rest
 * of the frame has been done. The fault is set up before the healthy tween, animation and
 * listeners, so a loop that broke off at the error would leave gaps in the log.
 */
import { beforeEach, expect, it } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { tween } from '#engine/animation/TweenChain';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import { advance, bootEngine, mount } from '#test/support/engine';

function fail(): never {
  throw new Error('Foul');
}

class FailsToStart extends Component {
  protected override start = fail;
}

class FailsToUpdate extends Component {
  override update = fail;
}

class FailsToHear extends Component {
  onAnimationEvent = fail;
}

beforeEach(() => void bootEngine());

// The last value tells whether the next frame throws too: listeners and updates run every frame,
// while a completion, a start and the clip's event at time 0 come once.
it.each<[string, (node: Node) => unknown, again: boolean]>([
  ['a tween’s completion', (node) => tween(node).to(0, {}).call(fail).start(), false],
  ['a frame listener', () => engine.events.on(EngineEvent.BEFORE_UPDATE, fail), true],
  ['a start', (node) => node.addComponent(FailsToStart), false],
  ['an update', (node) => node.addComponent(FailsToUpdate), true],
  ['a receiver of clip events', (node) => node.addComponent(FailsToHear), false],
])('%s that throws is reported, and costs the frame nothing else', (_, sabotage, again) => {
  const log: string[] = [];
  engine.renderer = { render: () => log.push('picture') };
  const node = mount(new Node());
  sabotage(node);
  tween(node)
    .to(0, { x: 1 })
    .call(() => log.push('tween'))
    .start();
  const animation = node.addComponent(Animation, { clips: [new AnimationClip('Clip', { events: [[0, 'event']] })] });
  animation.on(Animation.FRAME_EVENT, (name: string) => log.push(name));
  animation.on(Animation.FINISHED, () => log.push('finished'));
  animation.play();

  expect(advance).toThrow('Foul');
  // 'picture' comes last: even rendering still happens in the frame that throws.
  expect(log).toEqual(['tween', 'event', 'finished', 'picture']);
  if (again) expect(advance).toThrow('Foul');
  else advance();
});

it('calls the frame listeners after one that throws', () => {
  let calls = 0;
  // Registered first, so that an error ending the round would leave `calls` at 0.
  engine.events.once(EngineEvent.BEFORE_UPDATE, fail);
  engine.events.on(EngineEvent.BEFORE_UPDATE, () => calls++);
  expect(advance).toThrow('Foul');
  expect(calls).toBe(1);
});
