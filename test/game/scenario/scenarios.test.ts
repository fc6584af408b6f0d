/*
 * Pins down how scenarios run, pause, continue, stop and end, and what each kind of step adds to
 * that. A scenario runs its steps at once until one has to wait; notifications then continue or
 * stop it by its name. Every test starts on a fresh engine, a reset facade and a new
 * ModelActionsProxy, which lists the running scenarios. What the steps send is collected in order
 * in `sent`, and most expectations are read from there.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { scenarioCommands } from '#game/controller/scenario/commands';
import type { ActionProgressVO } from '#game/model/actions/ActionProgressVO';
import { ConditionalScenarioPauseModelAction } from '#game/model/actions/ConditionalScenarioPauseModelAction';
import { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import {
  call,
  delay,
  pause,
  runScenario,
  send,
  sendEvaluated,
  sendIf,
  sequence,
  waitFor,
  waitForEach,
} from '#game/model/actions/steps';
import { bootEngine, sleep } from '#test/support/engine';

let runner: ModelActionsProxy;
let sent: string[];

const resume = (names?: string | string[]) => facade.sendNotification('continueScenarioByName', names);
const stop = (name?: string) => facade.sendNotification('stopScenarioByName', name);
/**
 * The reaction runs while the notification is still being sent, which lets a test interfere in the
 * middle of a step.
 */
const on = (wanted: string, react: (body: unknown) => void) =>
  facade.spy(({ name, body }) => name === wanted && react(body));

// The order matters: the reset comes before the commands, the proxy and the spy are registered, as
// it would take them away again.
beforeEach(() => {
  bootEngine();
  facade.reset();
  facade.registerCommands(scenarioCommands);
  runner = new ModelActionsProxy();
  facade.registerProxy(runner);
  sent = [];
  // Continue and stop notifications are left out, being the test's own tools. A body is appended
  // after a colon, so sending a with 1 is kept as "a:1".
  facade.spy(({ name, body }) => name.endsWith('ByName') || sent.push(body === undefined ? name : `${name}:${body}`));
});

describe('a scenario', () => {
  it('runs up to each pause, one pause a continue, and is unlisted at its end', () => {
    // A false among the steps is skipped, and a nested array is run like steps of the scenario
    // itself.
    runScenario({
      name: 's',
      steps: [send<string>('a', 1), false, [pause<string>('b', 2), sequence([pause(), send('c')])]],
    });
    expect(sent).toEqual(['a:1', 'b:2']);
    resume('s');
    // The first continue passes the pause of b and comes to the pause inside the sequence, which
    // sends nothing; the second reaches c and the end.
    expect([sent.length, runner.hasAction('s')]).toEqual([2, true]);
    resume('s');
    expect([sent.at(-1), runner.hasAction('s')]).toEqual(['c', false]);
  });

  it('goes on when its own notification continues it, and ends when one stops it', () => {
    // The answer arrives before the sending of the pause has returned, so the pause must already
    // be ready for it or the continue would be lost.
    on('ask', () => resume('s'));
    on('quit', () => stop('s'));
    runScenario({ name: 's', steps: [pause('ask'), send('quit'), send('never')] });
    expect([sent, runner.getAllActions()]).toEqual([['ask', 'quit'], []]);
  });

  it('is ended, with every sequence around it, by an error', () => {
    const failing = new ModelAction();
    runScenario({ name: 's', steps: [sequence([failing, send('inner')]), send('outer')] });
    // The error is 0, which still counts as one although it is falsy. Neither the inner nor the
    // outer sequence goes on to its next step.
    failing.makeCompleteCallback(0);
    expect([sent, runner.hasAction('s')]).toEqual([[], false]);
  });

  it('ignores the late end of its step once stopped, but runs on when only forgotten', () => {
    runScenario({ name: 'stopped', steps: [delay(10), send('never')] });
    runScenario({ name: 'forgotten', steps: [delay(10), send('a'), pause(), send('never')] });
    stop('stopped');
    // Empties the list without stopping anything: the delay still ends and a is sent, but the
    // continue by name no longer finds the scenario.
    runner.cleanAll();
    sleep(10);
    resume('forgotten');
    expect(sent).toEqual(['a']);
  });

  it('reports its progress after each step', () => {
    const reports: ActionProgressVO[] = [];
    on('progress', (body) => reports.push(body as ActionProgressVO));
    runScenario({ name: 's', progressNotification: 'progress', steps: [send('a'), send('b'), pause(), send('c')] });
    // With four steps each is worth 25; the third is a pause and is not reported until it is
    // continued.
    expect(reports.map((report) => report.currentProgress)).toEqual([25, 50]);
    resume('s');
    expect(reports.at(-1)).toEqual({ currentProgress: 100, actionName: 's' });
  });

  // The stop comes from within the report of the first step, when the sequence is about to go on
  // by itself.
  it('completes once when a receiver of its progress stops it', () => {
    const completed = vi.fn();
    const scenario = sequence([send('a'), send('never')]).setProgressNotification('progress');
    on('progress', () => scenario.stopScenario());
    scenario.setCallback(completed);
    scenario.run();
    expect(completed).toHaveBeenCalledOnce();
    // The progress notifications are recorded in `sent` too, so the check is for what is missing
    // and not for the whole list.
    expect(sent).not.toContain('never');
  });
});

describe('names', () => {
  it('continue every scenario that bears one, oldest first, but stop only the oldest', () => {
    // Each text is taken apart into its letters, so x1 gives the name x and the mark 1. The mark
    // is sent twice, by the second pause and by the step after it, which tells how far a scenario
    // has come.
    for (const [name, mark] of ['x1', 'y2', 'x3']) runScenario({ name, steps: [pause(), pause(mark), send(mark)] });
    // Order and repetition in the list do not count: all three move one pause, from oldest to
    // newest, and send 1, 2, 3. Then the oldest x is stopped, so the last continue adds one more
    // 3.
    resume(['y', 'x', 'x']);
    stop('x');
    resume('x');
    expect(sent).toEqual(['1', '2', '3', '3']);
  });

  it('do not continue a scenario that the same continue started', () => {
    const startAnother = () => runScenario({ name: 's', steps: [pause(), send('never')] });
    // The new scenario bears the same name and already stands at its pause while the continue is
    // still being handed out. Reaching it as well would send never.
    runScenario({ name: 's', steps: [pause(), call(startAnother), pause()] });
    resume('s');
    expect([sent, runner.getAllActions().length]).toEqual([[], 2]);
  });

  it.each([undefined, ''])('match nothing when %j', (name) => {
    // The scenario bears the very name that is then asked for, and still stays at its pause.
    runScenario({ name, steps: [pause(), send('never')] });
    resume(name);
    stop(name);
    expect([sent, runner.getAllActions().length]).toEqual([[], 1]);
  });
});

describe('steps', () => {
  it('a delay ends on a later turn, and loses a continue', () => {
    runScenario({ name: 's', steps: [delay(0), pause('a'), send('never')] });
    // Comes while the delay is running and is not kept for later; otherwise it would pass the
    // pause after a.
    resume('s');
    expect(sent).toEqual([]);
    sleep(0);
    expect(sent).toEqual(['a']);
  });

  it('conditions and values are those of the moment the step runs', () => {
    // The first step raises this to 2. Whatever had been evaluated when the scenario was put
    // together would still see 1 and take the wrong branch.
    let value = 1;
    const pauseIf = (wanted: number) => new ConditionalScenarioPauseModelAction(() => value === wanted);
    runScenario({
      steps: [
        call(() => value++),
        pauseIf(1),
        sendIf(() => value === 1, 'never'),
        sendIf<string>(() => value === 2, 'a', 'body'),
        sendEvaluated<string>(
          () => `b${value}`,
          () => value,
        ),
        pauseIf(2),
        send('never'),
      ],
    });
    expect(sent).toEqual(['a:body', 'b2:2']);
  });

  it.each([
    { answers: 0, atOnce: [], logged: [['Async action timeout reached; name: plugin']] },
    { answers: 2, atOnce: ['a'], logged: [] },
  ])('a wait for a plugin that answers $answers times ends once', ({ answers, atOnce, logged }) => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    // Calls back at once, as many times as asked. With 0 only the timeout can end the wait; with 2
    // the second answer must not pass the pause that follows.
    const plugin = (done: () => void) => Array.from({ length: answers }, done);
    runScenario({ steps: [waitFor('plugin', plugin), pause('a'), send('never')] });
    // The timeout is due at 500 ms, so at 499 a plugin that is silent has not let anything through
    // yet.
    sleep(499);
    expect(sent).toEqual(atOnce);
    sleep(1);
    // A wait that was answered must not report a timeout later.
    expect([sent, log.mock.calls]).toEqual([['a'], logged]);
    log.mockRestore();
  });

  it('a wait for several counts continues, not completed children', () => {
    // An empty wait is over at once. The second one has two children, which both end immediately,
    // and yet it takes two continues before c is sent.
    runScenario({ name: 's', steps: [waitForEach([]), waitForEach([send('a'), send('b')]), send('c')] });
    resume('s');
    expect(sent).toEqual(['a', 'b']);
    resume('s');
    expect(sent).toEqual(['a', 'b', 'c']);
  });
});
