/*
 * Plays turns against the test back-end and compares what the client shows with what the back-end
 * has booked. Each test sits down in a quiet match, scripts cards, faults or late answers, taps GO
 * or lets time pass, and then reads the recorder, the proxies and the view. The recorder starts
 * empty at the table, so the counts cover the test's own turns. Several tests depend on the order
 * of sleeping, holding an answer and releasing it, because they put a refill and a turn into the
 * same moment.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { SlotBonusUIVO } from '#game/model/matchUI/vo/SlotBonusUIVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { playFor, until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { comeToRest, expectCountersSettled, expectPlayGoesOn, reconnect, type Table } from '#test/support/minigame';
import { press, requireShown, shown, textAt } from '#test/support/road';
import { isTurnAnswered, playTurn, tapGo } from '#test/support/turn';
import { contests, gameScreen, sitDown } from './table';

const { EXPERIENCE, STAMINA, DISTANCE, GOAL_POINTS } = GoodsType;
/**
 * Enough experience for the stake button to be on show; from here one tap leads from stake 1 to
 * stake 2.
 */
const LEVEL_WITH_STAKES: [GoodsType, number] = [EXPERIENCE, 3000];

const stake = () => facade.retrieveProxy(GoProcessProxy).selectedMultiplier;
/**
 * Counts GO notifications inside the client, not requests, so a repeated request does not raise
 * it.
 */
const turnsSent = ({ recorder }: Table) => recorder.only(GameNotifications.GO).length;
/**
 * What the field itself draws for this player, as opposed to the score in the model. It is
 * undefined while the player is not on the field.
 */
const distanceOnPitch = ({ backend }: Table) => gameScreen().getField().findPlayer(backend.switches.me.id)?.score;
const tapStake = () => tap(requireShown('GoButton/Multiplier'));

/**
 * Stops short of the refill by the given milliseconds, so that a test can still arrange something
 * before it happens.
 */
const sleepUntilRefill = (left = 1000) => sleep(facade.retrieveProxy(StaminaProxy).remainingTime - left);

async function waitForRefill(): Promise<void> {
  // One second is left after the sleep, so the refill falls inside the three seconds played next,
  // with two more for its answer and display.
  sleepUntilRefill();
  await playFor(3000);
}

it("keeps every counter at the back-end's balance, through all kinds of cards and a level-up", async () => {
  const table = await sitDown([EXPERIENCE, 60]);
  for (const cards of ['LLC', 'EEE', 'SSS', 'OOO', 'GGL', 'LLL', 'CEO']) {
    await playTurn(table.backend, cards);
    expectCountersSettled(table.backend);
    expect(distanceOnPitch(table)).toBe(contests().getMyScore());
  }
  // Two zeros would also have passed the comparison in the loop, so the distance must really have
  // grown. The level check likewise proves that the level-up took place on the way.
  expect(distanceOnPitch(table)).toBeGreaterThan(0);
  expect(facade.retrieveProxy(PlayerProxy).level).toBeGreaterThan(1);
});

it('plays one turn for any number of taps, and goes on under an overlay', async () => {
  const table = await sitDown();
  // Holding the answer keeps the first turn open while the second tap and the overlay arrive.
  const answer = table.backend.faults.answerLate('/go');
  tapGo(table.backend, 'LLC');
  tapGo(table.backend);
  tap(requireShown('LowerUI/PlayerButton'));
  expect(shown('PlayerContent')).toBeDefined();
  answer();
  await comeToRest();
  // One GO went out and one energy was paid, 50 - 1 = 49, although GO was tapped twice.
  expect([turnsSent(table), table.backend.switches.balance(STAMINA)]).toEqual([1, 49]);
  expectCountersSettled(table.backend);
});

it.each([
  ['no number', ['slotSpin_1'], '1'],
  ['49', ['slotSpin_50'], '50'],
  ['50', [], '51'],
])('counts a turn on from %s, and reports the first after a pass once', async (stored, events, count) => {
  // The stored count goes up by one per turn, and text that is no number counts as 0. So 49
  // becomes 50 and reports slotSpin_50, while 50 becomes 51 and reports no count at all.
  const { backend, platform, recorder } = await sitDown();
  platform.storage.setItem(LocalStorageKey.SPIN_COUNT, stored);
  // A pending stage makes the next turn report passNextSpin. The turn must also clear it, or later
  // turns would report it again.
  facade.retrieveProxy(GameProxy).passMinigameStage = 2;
  await playTurn(backend, 'CCL');
  const reported = recorder.bodiesOf<string>(MonitoringNotifications.REPORT_FUNNEL_EVENT);
  expect(reported.filter((event) => event.includes('Spin'))).toEqual(['passNextSpin', ...events]);
  expect(platform.storage.getItem(LocalStorageKey.SPIN_COUNT)).toBe(count);
  expect(facade.retrieveProxy(GameProxy).passMinigameStage).toBeUndefined();
});

it('shows no card for tackle tokens, and restarts the passing after a plain action', async () => {
  const { backend, recorder } = await sitDown();
  // This handmade answer carries a plain action together with a token reward, which must not lead
  // to a reward card.
  const data = {
    stamina: 49,
    symbols: 'DDC',
    action: { type: 4 },
    rewards: [{ type: GoodsType.TACKLE_TOKEN, value: 1 }],
  };
  backend.faults.answerRaw('/go', JSON.stringify({ service: { code: 0 }, data }));
  await playTurn(backend, '');
  const { RETURN_BALL_TO_PLAYER, START_PASS_ACTION } = LobbySceneNotifications.Game;
  const { DISPLAY_REWARD, RESTORE_SLOT } = LowerUINotifications;
  // The filter names four notifications and two are expected: neither the ball's return nor a
  // reward is announced, and passing restarts before the slot is restored.
  expect(recorder.only(RETURN_BALL_TO_PLAYER, DISPLAY_REWARD, START_PASS_ACTION, RESTORE_SLOT)).toEqual([
    START_PASS_ACTION,
    RESTORE_SLOT,
  ]);
});

it('books of two rewards of one type the one that its card shows', async () => {
  const { backend } = await sitDown();
  const before = balanceOf(EXPERIENCE);
  // The values tell the outcomes apart: booking the first gives 7, the last 20 and their sum 27.
  const rewards = [7, 20].map((value) => ({ type: EXPERIENCE, value }));
  backend.faults.answerRaw(
    '/go',
    JSON.stringify({ service: { code: 0 }, data: { stamina: 49, symbols: 'EEC', rewards } }),
  );
  await playTurn(backend, '');
  expect(balanceOf(EXPERIENCE) - before).toBe(7);
});

describe('the stake', () => {
  it('costs its energy and has a distance of its own', async () => {
    const table = await sitDown(LEVEL_WITH_STAKES);
    await playTurn(table.backend, 'LLL');
    tapStake();
    // Nothing has been played at stake 2 yet, so its distance is 0 even though the turn at stake 1
    // has covered some ground.
    expect([stake(), distanceOnPitch(table)]).toEqual([2, 0]);
    await playTurn(table.backend, 'LLC');
    // The first turn cost 1 and the second, at stake 2, cost 2: 50 - 1 - 2 = 47.
    expect(table.backend.switches.balance(STAMINA)).toBe(47);
    expect(distanceOnPitch(table)).toBeGreaterThan(0);
  });

  it('is shown anew when a refill brings back the stake of the last turn', async () => {
    const table = await sitDown(LEVEL_WITH_STAKES);
    await playTurn(table.backend, 'LLL');
    // Read before the stake changes, since the field shows the distance of the selected stake
    // only.
    const distance = distanceOnPitch(table);
    tapStake();
    await waitForRefill();
    // The 2 comes from the tap, the 1 from the refill. Without the second notification the button
    // would go on showing a stake that no longer applies.
    expect(table.recorder.bodiesOf(LowerUINotifications.SELECT_MULTIPLIER)).toEqual([2, 1]);
    expect([stake(), distanceOnPitch(table)]).toEqual([1, distance]);
  });

  it('stays as it was chosen for a turn that starts during the refill', async () => {
    const { backend } = await sitDown(LEVEL_WITH_STAKES);
    await playTurn(backend, 'LLL');
    sleepUntilRefill();
    // The refill asks for /player. Holding that answer lets the stake change and a turn begin
    // before the older data arrives.
    const answer = backend.faults.answerLate('/player');
    // Passes the refill, which is one second away, so the request is already under way when the
    // stake is tapped.
    await playFor(1500);
    tapStake();
    tapGo(backend, 'LLC');
    answer();
    await comeToRest();
    // Client and back-end must agree on 2; the late player data must not put the client back to 1.
    expect([stake(), backend.switches.me.multiplier]).toEqual([2, 2]);
  });

  it.each([
    ['has started', 0, [0.75, 0.125]],
    ['lies ahead', 60_000, [0.5]],
  ])('lists its bonuses with those of a match that %s, one entry for each goods', async (_, untilStart, values) => {
    // Goal points come from three sources of 0.25 each: the stake, the level and the match. They
    // add up to 0.75 once the match has started, next to 0.125 for distance. Before the start the
    // match's own bonuses are left out, which makes 0.25 + 0.25 = 0.5 and no entry for distance.
    const { recorder } = await sitDown();
    const bonus = (type: GoodsType, value: number) => ({ type, value });
    const goodsBonus = [bonus(GOAL_POINTS, 0.25)];
    facade
      .retrieveProxy(GoProcessProxy)
      .setMultiplierConfig([{ multiplier: 1, levelRequired: 1, staminaRequired: 0, goodsBonus }]);
    facade.retrieveProxy(PlayerProxy).levelBonus = goodsBonus;
    const liveBonus = [bonus(GOAL_POINTS, 0.25), bonus(DISTANCE, 0.125)];
    Object.assign(contests().getCurrentContest() ?? {}, { liveBonus, matchStart: engine.clock.date() + untilStart });
    // Animated or not, an update must deliver the same list, hence two equal lists below.
    for (const animated of [false, true]) facade.sendNotification(SlotBonusUINotifications.UPDATE, animated);
    const lists = recorder.bodiesOf<SlotBonusUIVO>(SlotBonusUINotifications.SET_DATA);
    expect(lists.map(({ list }) => list.map(({ value }) => value))).toEqual([values, values]);
  });
});

it('turns GO away without energy, until the refill', async () => {
  const table = await sitDown([STAMINA, 1]);
  await playTurn(table.backend, 'LLC');
  expect(table.recorder.bodiesOf(MonitoringNotifications.REPORT_FUNNEL_EVENT)).toContain('outOfStamina');
  tapGo(table.backend);
  // Still the one turn that used up the last energy; the second tap sent nothing.
  expect(turnsSent(table)).toBe(1);
  // Closes whatever overlay the lack of energy has brought up, so that play can go on after the
  // refill.
  facade.sendNotification(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.NONE);
  await waitForRefill();
  expect(table.backend.switches.balance(STAMINA)).toBe(5);
  await expectPlayGoesOn(table);
});

it('shows a refill that only its answer tells of', async () => {
  const table = await sitDown([STAMINA, 20]);
  // Has to come before the countdown is changed, because the length of the sleep is worked out
  // from it.
  sleepUntilRefill();
  // The countdown is behind the back-end's by what its own answer has taken.
  facade.retrieveProxy(StaminaProxy).setTimeToUpdate(20_000);
  // Long enough for the back-end to refill, while the client's countdown still has about 18
  // seconds to run and asks for nothing.
  await playFor(2000);
  await playTurn(table.backend, 'LLC');
  // 20 + 5 from the refill - 1 for the turn = 24. The client can learn of the 5 only from the
  // answer to /go.
  expect(table.backend.switches.balance(STAMINA)).toBe(24);
  expectCountersSettled(table.backend);
});

it('is not counted twice when its answer comes after a refill', async () => {
  const { backend } = await sitDown([STAMINA, 20]);
  // Two seconds are left, so the turn starts before the refill and the three seconds played below
  // run past it.
  sleepUntilRefill(2000);
  const answer = backend.faults.answerLate('/go');
  tapGo(backend, 'OSC');
  await playFor(3000);
  answer();
  await until(isTurnAnswered);
  // If the refill has already brought the turn's experience, adding it again from the late answer
  // would lift the client above the back-end.
  expect(facade.retrieveProxy(ScoreProxy).getGoodsBalance(EXPERIENCE)).toBe(backend.switches.balance(EXPERIENCE));
});

describe('a failed turn', () => {
  it.each([
    [NetworkCodes.CONTEST_SEGMENT_IS_INVALID, 'CURRENT TIME IS ALREADY CLOSED'],
    [NetworkCodes.CONTEST_MATCH_IS_NOT_VALID, 'CURRENT MATCH IS NOT AVAILABLE'],
  ])('refused with %d leads to a fresh lobby, with nothing spent', async (code, text) => {
    const table = await sitDown();
    table.backend.faults.fail('/go', code);
    tapGo(table.backend);
    await until(() => shown('MessagePopup'));
    // Done before the message is confirmed, so that the lobby loading next finds the old segment
    // over.
    table.backend.switches.closeSegment();
    expect(textAt('MessagePopup/Message')).toBe(text);
    await press('MessagePopup/ButtonContainer/ConfirmButton');
    expect(shown('LoadingOverlay')).toBeDefined();
    await until(() => shown('MatchSelection'));
    // The match has been forgotten and all 50 energy is still there.
    expect([contests().currentMatchId, table.backend.switches.balance(STAMINA)]).toEqual([undefined, 50]);
    await expectPlayGoesOn(table);
  });

  it('whose answer is lost once is paid for once', async () => {
    const table = await sitDown();
    table.backend.faults.loseAnswer('/go');
    await playTurn(table.backend, 'LLC');
    // Charging a repeated request as a new turn would leave 48.
    expect(table.backend.switches.balance(STAMINA)).toBe(49);
    expectCountersSettled(table.backend);
  });

  it('that never gets through ends in a reconnection', async () => {
    const table = await sitDown();
    table.backend.faults.drop('/go', Number.POSITIVE_INFINITY);
    tapGo(table.backend);
    await until(() => shown('MessagePopup'));
    // The drop has no limit, so it must be lifted before play can go on after the reconnection.
    table.backend.faults.clear();
    await reconnect();
    await expectPlayGoesOn(table);
  });
});
