/*
 * Checks the ground that view logics stand on: how events are dispatched while the listener table
 * changes, what is released when a logic is freed, and how relative moves and rotation reach the
 * nodes. The dispatcher tests run handlers that alter the table in mid-dispatch and read the
 * resulting call order from a log. The ownership test fills a logic with fields of several kinds,
 * frees it, and then sends an event and lets time pass to see what still reacts.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { Node } from '#engine/core/Node';
import { Prefab } from '#engine/prefab/Prefab';
import { Event } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';
import { NodePool } from '#game/utils/NodePool';
import { DelayViewAction } from '#game/view/vl/actions/DelayViewAction';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import { MakeCallbackViewAction } from '#game/view/vl/actions/MakeCallbackViewAction';
import { SequenceViewAction } from '#game/view/vl/actions/SequenceViewAction';
import { WaitEventViewAction } from '#game/view/vl/actions/WaitEventViewAction';
import { TweenableNodeViewLogic } from '#game/view/vl/core/TweenableNodeViewLogic';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { advance, bootEngine, mount } from '#test/support/engine';

// Vitest treats a function returned from this hook as cleanup, so void discards whatever booting
// returns.
beforeEach(() => void bootEngine());

describe('EventDispatcher', () => {
  const [first, second] = [{ id: 'first' }, { id: 'second' }];
  let log: string[];
  let dispatcher: EventDispatcher;
  // The context given at registration becomes this, so the logged id tells under which context the
  // handler ran.
  function note(this: { id: string }) {
    log.push(this.id);
  }
  const late = () => log.push('late');

  it.each<[string, () => void, string]>([
    ['holds a handler once per context', () => {}, 'first second'],
    [
      'calls one added under a context still to come',
      () => dispatcher.addEventListener('e', late, {}),
      'first second late',
    ],
    [
      'leaves out one added under the present context',
      () => dispatcher.addEventListener('e', late, first),
      'first second',
    ],
    ['leaves out one removed before its turn', () => dispatcher.removeEventListener('e', note, first), 'second'],
    ['goes on when the table is emptied', () => dispatcher.removeAllEventListeners(), 'first second'],
  ])('%s', (_, duringDispatch, expected) => {
    log = [];
    dispatcher = new EventDispatcher();
    // Registered first and under the first context, so the change to the table happens before any
    // note has run.
    dispatcher.addEventListener('e', duringDispatch, first);
    // The third pass repeats the first context. It must not add a second entry, or the plain case
    // would log 'first' twice.
    for (const context of [first, second, first]) dispatcher.addEventListener('e', note, context);
    dispatcher.dispatchEvent(new Event('e'));
    expect(log.join(' ')).toBe(expected);
  });

  it('gives a waiting loop one lap for each event', () => {
    const [source, lap] = [new EventDispatcher(), vi.fn()];
    // The loop subscribes again while the first event is still being dispatched. That new
    // subscription must wait for the next event; if it answered the current one, the laps would
    // outnumber the events.
    new LoopViewAction([new WaitEventViewAction(source, 'e'), new MakeCallbackViewAction(lap)]).play();
    source.dispatchEvent(new Event('e'));
    source.dispatchEvent(new Event('e'));
    expect(lap).toHaveBeenCalledTimes(2);
  });
});

it('frees what a view logic owns, and nothing else', () => {
  const node = mount(
    <node>
      <Animation playOnLoad clips={[new AnimationClip('Idle', { duration: 1 })]} />
    </node>,
  );
  const freed: string[] = [];
  // Replaces free on the instance with a recorder, so the list shows which fields were reached and
  // in what order.
  const item = (name: string) => Object.assign(new ViewLogic(node), { free: () => freed.push(name) });
  const [done, heard] = [vi.fn(), vi.fn()];
  class Owner extends ViewLogic {
    child = item('child');
    list = [item('listed')];
    map = new Map([[1, item('mapped')]]);
    /**
     * An array that starts with something other than a view logic is not taken as owned, so
     * 'foreign' stays out of the freed list.
     */
    mixed = [0, item('foreign')];
    animation = node.requireComponent(Animation);
    action = new SequenceViewAction([new DelayViewAction(100)]);
    pool = new NodePool(new Prefab(<node />));
  }
  const owner = new Owner(node);
  const spare = owner.pool.get();
  owner.pool.put(spare);
  owner.action.play(done);
  owner.addEventListener('e', heard);
  owner.free();
  owner.dispatchEvent(new Event('e'));
  // Goes well past the 100 ms delay, so an action that was not stopped would have called done by
  // now.
  advance(200);
  expect(freed).toEqual(['child', 'listed', 'mapped']);
  expect([done.mock.calls, heard.mock.calls]).toEqual([[], []]);
  expect([owner.animation.isPlaying(), spare.isValid, node.isValid]).toEqual([false, false, true]);
});

it('adds a relative move to other changes, and turns the rotation node alone', () => {
  const [node, pivot] = [new Node(), Object.assign(new Node(), { angleX: 30 })];
  const view = new TweenableNodeViewLogic(node, pivot);
  // Only the difference to the previous offset is applied: 10 gives x = 10, the outside change
  // makes it 110, and 25 adds the remaining 15 for 125. Writing the offset as an absolute position
  // would lose the 100.
  view.xBy = 10;
  node.x += 100;
  view.xBy = 25;
  view.yaw = 45;
  expect([node.x, node.angleY, pivot.angleX, pivot.angleY]).toEqual([125, 0, 30, 45]);
});
