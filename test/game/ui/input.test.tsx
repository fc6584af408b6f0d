/*
 * Checks how the game decides which input gets through: named and unnamed blocks, the notification
 * behind the back button, and touches beside a panel. Most tests send notifications to a freshly
 * assembled game, then read the result from isAllowed, from a proxy or from what the recorder has
 * heard. The order of the messages is the point of most cases, since blocks replace each other and
 * bindings stack.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { blockInputs, pause, runScenario } from '#game/model/actions/steps';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';
import { UIProxy } from '#game/model/ui/UIProxy';
import { ClickBackdropMediator } from '#game/view/mediators/ui/ClickBackdropMediator';
import { ClickBackdropViewLogic } from '#game/view/vl/ui/ClickBackdropViewLogic';
import { canvas, mount, tap } from '#test/support/engine';
import { assembleGame, send } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { isAllowed } from '#test/support/scene';

type Sent = readonly [name: string, body?: unknown];

/**
 * Without a name the body is undefined, which asks for an unnamed block.
 */
const block = (name?: string, allowed?: string[]): Sent => [
  'addBlockInputsRequest',
  name && new BlockInputsVO(name, false, allowed),
];
const unblock = (name?: string): Sent => ['removeBlockInputsRequest', name];
const bind = (name: string, context: MainScreenType): Sent => [
  'bindCloseButtonNotification',
  new CloseButtonContextVO(name, context),
];
const UNBIND: Sent = ['unbindCloseButtonNotification'];
const { MATCH, GAME } = MainScreenType;

let recorder: NotificationRecorder;

beforeEach(() => {
  ({ recorder } = assembleGame());
});

// A notification passes only if every block in force lists it, so the lists p, q and q leave q. A
// block without a list lets nothing through. Blocks with a name replace each other under it, while
// unnamed ones are counted and need one removal each.
it.each<[string, Sent[], string]>([
  ['no block', [], 'pq'],
  ['a block without a list', [block('a')], ''],
  ['two lists', [block('a', ['p', 'q']), block('b', ['q'])], 'q'],
  ['a block replaced under its name', [block('a', ['p']), block('a', ['q'])], 'q'],
  ['two unnamed blocks, one removed', [block(), block(), unblock()], ''],
  ['two unnamed blocks, both removed', [block(), block(), unblock(), unblock()], 'pq'],
  ['an unnamed removal of a named block', [block('a', ['p']), unblock()], 'p'],
  ['all removed', [block('a'), block(), ['removeAllBlockInputsRequest']], 'pq'],
])('the gate with %s', (_, requests, allowed) => {
  for (const [name, body] of requests) send(name, body);
  expect(['p', 'q'].filter((name) => isAllowed(name)).join('')).toBe(allowed);
});

it('leaves a block alone that another flow has put in place of a scenario that ends', () => {
  runScenario({ name: 'first', steps: [blockInputs('a', false, ['p']), pause()] });
  runScenario({ name: 'second', steps: [blockInputs('a', false, ['q']), pause()] });
  // Both scenarios block under the name "a", and the second has replaced the first one's block.
  // Ending the first must not lift what is no longer its own.
  send('stopScenarioByName', 'first');
  expect(['p', 'q'].filter((name) => isAllowed(name))).toEqual(['q']);
  // Past its pause the second scenario has no steps left, so it ends and takes its block with it.
  send('continueScenarioByName', 'second');
  expect(isAllowed('p')).toBe(true);
});

// The first click is dropped and not kept for later: once the block allows the command, only the
// second click has started the scenario.
it('runs a tap command only while its notification is allowed', () => {
  send(...block('a', ['other']));
  send('teamInfoClicked', 'first');
  send(...block('a', ['teamInfoClicked']));
  send('teamInfoClicked', 'second');
  expect(recorder.bodiesOf('teamInfoWindowStartScenario')).toEqual(['second']);
});

// Each case lists the messages, the button states they cause in order, and the notification bound
// at the end. In the second case the button is off without a binding, on for "n" in its own
// context, off once "m" covers it, and on again when "m" is taken away. A clear announces no
// state, yet leaves no notification.
it.each<[string, Sent[], boolean[], string | null]>([
  [
    'follows the context',
    [bind('n', MATCH), ['setUIContext', MATCH], ['setUIContext', GAME]],
    [false, true, false],
    'n',
  ],
  [
    'obeys the top binding',
    [['setUIContext', MATCH], bind('n', MATCH), bind('m', GAME), UNBIND],
    [false, true, false, true],
    'n',
  ],
  [
    'takes a bare name for no context',
    [['bindCloseButtonNotification', 'n'], UNBIND, UNBIND],
    [true, false, false],
    null,
  ],
  ['is not updated by a clear', [['setUIContext', MATCH], bind('n', MATCH), ['clearUIContext']], [false, true], null],
])('the back button %s', (_, requests, shown, notification) => {
  for (const [name, body] of requests) send(name, body);
  expect(recorder.bodiesOf('scoreSetButtonActive')).toEqual(shown);
  expect(facade.retrieveProxy(UIProxy).closeButtonNotification).toBe(notification);
});

// Only the panel is a zone, so the button and the empty spot each send closePanel with the body 7,
// while the button still gets its own touch. After the update without a body, the last tap reaches
// the button alone: two reports and two touches.
it('reports touches outside the zones without taking them from their control', () => {
  const [panel, button] = [-300, 300].map((x) => mount(<node x={x} width={200} height={200} />));
  const tapped = vi.fn();
  button.on('touchend', tapped);
  facade.registerMediator(new ClickBackdropMediator(new ClickBackdropViewLogic(canvas())));
  send('uiUpdateClickBackdrop', new ClickBackdropVO('closePanel', 7, [panel.worldBox]));
  for (const target of [panel, button, { x: 540, y: 100 }]) tap(target);
  send('uiUpdateClickBackdrop');
  tap(button);
  expect([recorder.bodiesOf('closePanel'), tapped.mock.calls.length]).toEqual([[7, 7], 2]);
});
