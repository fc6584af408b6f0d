/*
 * Checks when TimerProxy ticks and what remaining time it sends, on a clock that the tests move by
 * hand. A timer starts on entering one of its scenes and stops on leaving them; an aligned one
 * waits for the next full period of the clock. Tick times are collected through a facade spy, the
 * sent values through the game's recorder.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { sleep } from '#test/support/engine';
import { prepareDevice, type TestGame } from '#test/support/game';

/**
 * Lies on a full minute, so aligned ticks fall on multiples of the period counted from here.
 */
const NOON = Date.UTC(2030, 0, 1, 12);

/**
 * Keeps the time in a plain field and lets a test switch the need for a countdown. As left begins
 * at 0, a required countdown starts from the default of 2500.
 */
class Countdown extends TimerProxy {
  left = 0;
  required = true;
  protected override get timerValue(): number {
    return this.left;
  }
  protected override set timerValue(value: number) {
    this.left = value;
  }
  protected override get timeDefaultValue(): number {
    return 2500;
  }
  protected override isTimerRequired(): boolean {
    return this.required;
  }
}

let game: TestGame;
let tickTimes: number[];

beforeEach(() => {
  game = prepareDevice();
  tickTimes = [];
  facade.spy(() => tickTimes.push(engine.clock.date() - NOON));
});

// Aligned, a start at 42,500 ticks after 17,500 ms at the full minute; not aligned, a start at 300
// ticks a whole period later at 1300.
it.each([
  { period: 60_000, aligned: true, start: 42_500, ticks: [60_000, 120_000] },
  { period: 1000, aligned: true, start: 0, ticks: [1000, 2000] },
  { period: 1000, aligned: false, start: 300, ticks: [1300, 2300] },
])('a timer of $period ms started at $start ticks at $ticks', ({ period, aligned, start, ticks }) => {
  game.host.clock.setDate(NOON + start);
  new TimerProxy('timer', period, 'tick', ['lobby'], aligned).setCurrentScene('lobby');
  sleep(2 * period);
  expect(tickTimes).toEqual(ticks);
});

it('runs only in its scenes, once, and until it is removed', () => {
  const timer = new TimerProxy('timer', 1000, 'tick', ['lobby']);
  facade.registerProxy(timer);
  // Each stay of 1500 ms in the lobby has room for one tick. Entering the lobby twice must not
  // leave two timers running, and loading adds none, which makes three.
  for (const scene of ['lobby', 'lobby', 'loading', 'lobby']) {
    timer.setCurrentScene(scene);
    sleep(1500);
  }
  facade.removeProxy('timer');
  sleep(5000);
  expect(tickTimes).toHaveLength(3);
});

it('counts down from its default while required, and stops after 0', () => {
  const timer = new Countdown('energy', 1000, 'tick', ['lobby']);
  timer.setCurrentScene('lobby');
  sleep(10_000);
  timer.required = false;
  timer.remainingTime = 4000;
  sleep(10_000);
  // From 2500 the third tick would reach -500 and is sent as 0. The 4000 set afterwards sends
  // nothing, as no countdown is required by then.
  expect(game.recorder.bodiesOf('tick')).toEqual([1500, 500, 0]);
  expect(timer.remainingTime).toBe(0);
});

// Three waits of 5000 pass before the lobby and 1000 in it, so 30,000 becomes 14,000. The 3000
// have long run out and are told as 0, not as a new countdown from the default.
it.each([
  { left: 30_000, next: 14_000 },
  { left: 3000, next: 0 },
])('counts the time outside its scenes: of $left ms it tells $next', ({ left, next }) => {
  const timer = new Countdown('energy', 1000, 'tick', ['lobby']);
  timer.remainingTime = left;
  for (const scene of ['login', 'loading', 'lobby']) {
    sleep(5000);
    timer.setCurrentScene(scene);
  }
  sleep(1000);
  expect(game.recorder.bodiesOf('tick')).toEqual([next]);
});

it('never sends a negative time from the first aligned tick', () => {
  game.host.clock.setDate(NOON + 10_000);
  const timer = new Countdown('season', 60_000, 'tick', ['lobby'], true);
  // The first full minute comes after 50 seconds, 20 more than are left.
  timer.remainingTime = 30_000;
  timer.setCurrentScene('lobby');
  sleep(300_000);
  expect(game.recorder.bodiesOf('tick')).toEqual([0]);
});

it('stays stopped when a receiver of its first tick changes the scene', () => {
  const timer = new TimerProxy('timer', 1000, 'tick', ['lobby'], true);
  // The scene changes while the tick is still being sent, so the timer must not go on to schedule
  // its next one afterwards.
  facade.spy(() => timer.setCurrentScene('loading'));
  timer.setCurrentScene('lobby');
  sleep(5000);
  expect(tickTimes).toHaveLength(1);
});

it.each([true, false])('counts what a page out of sight has slept through (aligned: %s)', (aligned) => {
  const { clock } = game.host;
  // As a browser does, which then calls no more than once a minute.
  vi.spyOn(clock, 'every').mockImplementation((_, callback) => clock.after(60_000, callback));
  const timer = new Countdown('energy', 1000, 'tick', ['lobby'], aligned);
  timer.remainingTime = 90_000;
  timer.setCurrentScene('lobby');
  sleep(62_000);
  // The late call comes after 60,000 ms, or after 61,000 if a first aligned tick precedes it.
  // Counting calls instead of elapsed time would take off only a second or two.
  expect(timer.remainingTime).toBe(aligned ? 29_000 : 30_000);
});
