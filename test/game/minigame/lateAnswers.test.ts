/*
 * Plays a game up to a shot, pass or duel, lets the whistle go while the pick is still unsettled,
 * and checks where the late result ends up. The tests deal the cards through playUntilAction, hold
 * back or lose a request, an answer or the balances, end the segment with mishaps.timeOver, and
 * ask expectPlayGoesOn whether the game can still be played. The hold has to be in place before
 * the tap, since it acts on traffic sent after it.
 */
import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { platform } from '#game/platform/Platform';
import { playFor, requestsTo, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { expectPlayGoesOn, hasSent, mishaps, playUntilAction, type Table, tapThrough } from '#test/support/minigame';
import { press, shown, textAt } from '#test/support/road';

const CONTINUE = 'ResultContent/ButtonContinue';

const target = () => shown('Targets/Target_0');
const teamMate = () => [0, 1, 2, 3, 4].map((index) => shown(`Target/Target_${index}/Target`)).find(Boolean);
const card = () => shown('DuelMinigameUI/InfoButton') && shown('MyCards/DuelCard_1');

const SHOT = { cards: 'GGG', path: '/gateShot', pick: target, scenario: ScenarioNames.GATE_SHOT_SCENARIO };
const PASS = { cards: 'KKK', path: '/passMinigame', pick: teamMate, scenario: ScenarioNames.PASS_MINIGAME_SCENARIO };
const DUEL = { cards: 'VVV', path: '/duelMinigame', pick: card, scenario: ScenarioNames.DUEL_MINIGAME_SCENARIO };

/** Keeps the next request there, or its answer, on its way until the returned function is called. */
function detain(what: 'request' | 'answer', path: string): () => void {
  // Bound before the spy takes its place, so that the mock can pass calls on to the real method
  // without calling itself.
  const send = platform.http.send.bind(platform.http);
  let deliver: (() => void) | undefined;
  const spy = vi.spyOn(platform.http, 'send').mockImplementation((call, listener) => {
    if (!call.url.includes(path)) return send(call, listener);
    // One matching request is held and no more: with the spy gone, a repeat goes straight out.
    spy.mockRestore();
    // The request itself goes out at once, so the back-end can book the pick; just the hand-over
    // of the text to the listener is put off.
    if (what === 'answer')
      return send(call, { ...listener, onAnswer: (text) => (deliver = () => listener.onAnswer(text)) });
    // The back-end sees nothing until delivery. The caller gets an empty function, so calling that
    // does not stop the later send.
    deliver = () => send(call, listener);
    return () => {};
  });
  // Looks deliver up when called, because it is set later; called too early, it does nothing.
  return () => deliver?.();
}

/** The whistle goes while the pick waits for its answer, and the next segment begins. */
async function missAnswer(
  table: Table,
  { path, pick }: typeof SHOT | typeof PASS,
  isSent = () => requestsTo(table.backend, path).length > 0,
): Promise<void> {
  // Taps at each check until the request is seen. A request that is itself detained is not yet in
  // the back-end's list, so its test passes another isSent.
  await until(() => {
    const node = pick();
    if (node) tap(node);
    return isSent();
  });
  await mishaps.timeOver(table);
  await until(() => !facade.retrieveProxy(GameProxy).gameStopped);
}

it.each([
  ['gate shot', SHOT, 'gate shot', SHOT],
  ['pass that earned a shot', PASS, 'duel', DUEL],
])(
  'the answer to a %s that the whistle has ended is booked, and not played in the next %s',
  async (_, old, _next, next) => {
    const table = await playUntilAction(old.cards, ({ switches }) => {
      switches.nextGateShots('points', 'saved');
      switches.nextPasses('gateShot');
      switches.nextDuels('lost');
    });
    const deliver = detain('answer', old.path);
    await missAnswer(table, old);
    table.backend.switches.nextTurns(next.cards);
    await press('GoButton/Button');
    await until(next.pick);
    await playFor(1000);
    const contests = facade.retrieveProxy(ContestProxy);
    // A marker in the field that an answered shot fills with its opponent. Were the late answer
    // played, the marker would be gone.
    contests.currentOpponentUserId = 'of this segment';
    deliver();
    await playFor(1000);
    expect(contests.currentOpponentUserId).toBe('of this segment');
    // Where both are shots, the one request is the old shot's; for the duel there is none yet. The
    // pick still on offer shows that the late answer has not used it up.
    expect([requestsTo(table.backend, next.path).length, !!next.pick()]).toEqual([old === next ? 1 : 0, true]);
    await tapThrough(next.scenario, () => shown(CONTINUE) ?? next.pick());
    await expectPlayGoesOn(table);
    // The second shot sets its own result, hence one; beside the duel there is none, although the
    // late pass had earned a shot.
    expect(table.recorder.only(GateShotNotifications.SET_RESULT)).toHaveLength(next === SHOT ? 1 : 0);
  },
);

it('the level-up that a late answer brings is shown as soon as the player is free', async () => {
  const table = await playUntilAction(SHOT.cards, ({ switches }) => {
    switches.setBalance(GoodsType.EXPERIENCE, 95);
    switches.nextGateShots('points');
  });
  const deliver = detain('answer', SHOT.path);
  await missAnswer(table, SHOT);
  deliver();
  // No new turn is started before this, so the window has to open by itself.
  await press('LevelUpWindow/Body/Layout/OkButton');
  await expectPlayGoesOn(table);
});

it('the answer to a gate shot that comes while the whistle leads on still names the opponent', async () => {
  const table = await playUntilAction(SHOT.cards, ({ switches }) => switches.nextGateShots('points'));
  const deliver = detain('answer', SHOT.path);
  await until(target);
  // missAnswer would wait for the next segment, but here the answer has to come before that, so
  // the tapping is done in place.
  await until(() => {
    const node = target();
    if (node) tap(node);
    return requestsTo(table.backend, SHOT.path).length > 0;
  });
  await mishaps.timeOver(table);
  const contests = facade.retrieveProxy(ContestProxy);
  contests.currentOpponentUserId = 'of before the shot';
  deliver();
  // Read without a wait, so the answer has to be handled within deliver().
  expect(contests.currentOpponentUserId).toBe(table.backend.switches.me.account.opponentId);
  await expectPlayGoesOn(table);
});

it('a shot that reaches the server only after the next turn is not played in its minigame', async () => {
  const table = await playUntilAction(SHOT.cards);
  const deliver = detain('request', SHOT.path);
  const network = facade.retrieveProxy(NetworkProxy);
  await missAnswer(table, SHOT, () => network.haveRequest(RequestType.GATE_SHOT));
  table.backend.switches.nextTurns(SHOT.cards);
  await press('GoButton/Button');
  await until(target);
  deliver();
  // Waits until the old shot is settled, so that the one result counted below can be told to be
  // the new shot's.
  await until(() => !network.haveRequest(RequestType.GATE_SHOT));
  await tapThrough(SHOT.scenario, () => shown(CONTINUE) ?? target());
  expect(table.recorder.only(GateShotNotifications.SET_RESULT)).toHaveLength(1);
  await expectPlayGoesOn(table);
});

it.each([
  ['never got there', 'drop'],
  ['was answered unheard', 'loseAnswer'],
] as const)(
  'a pick that %s before the whistle is sent no second time, and the balances are right',
  async (_, mishap) => {
    const table = await playUntilAction(SHOT.cards);
    // Infinity keeps the fault on for any repeat as well. The expected count of 1 holds for the
    // dropped request too, so requestsTo also lists what was lost.
    table.backend.faults[mishap](SHOT.path, Number.POSITIVE_INFINITY);
    await missAnswer(table, SHOT);
    await playFor(5000);
    expect([requestsTo(table.backend, SHOT.path).length, textAt('MessagePopup/Title')]).toEqual([1, undefined]);
    await expectPlayGoesOn(table);
  },
);

it('a pick that has waited for the balances until the whistle is not sent at all', async () => {
  const table = await playUntilAction(SHOT.cards);
  await hasSent(table, GateShotNotifications.TARGETS_APPEAR);
  const answer = table.backend.faults.answerLate('/score');
  // Comes after '/score' has been made to answer late, so the balances are still under way when
  // the target is pressed.
  facade.sendNotification(StaminaNotifications.TIMER_UPDATED, 0);
  await press('Targets/Target_0');
  await mishaps.timeOver(table);
  answer();
  await until(() => !facade.retrieveProxy(GameProxy).gameStopped);
  expect(requestsTo(table.backend, SHOT.path)).toEqual([]);
  await expectPlayGoesOn(table);
});
