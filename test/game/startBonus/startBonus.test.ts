/*
 * Plays the bonus that is offered for a live match, from the moment its window may open to the
 * balance after the claim. Client and fake backend run together, and many tests end by comparing
 * the client's balance with the server's, since a lost or doubled payment would pull them apart.
 * Some tests wait for the window in the lobby through openWindow. Others call offerBonus in the
 * middle of a match, a shoot-out or a minigame, where the window has to wait its turn.
 */
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { Backend } from '#server/Backend';
import { playFor, requestsTo, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { enterQuietMatch } from '#test/support/match';
import { comeToRest, expectCountersSettled, isRunning, mishaps, playUntilAction } from '#test/support/minigame';
import { enterLobby, enterQuietLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { isTurnAnswered, playTurn, tapGo } from '#test/support/turn';
import { CARD, enterRoom, untilShown } from '../penalty/support';

const CHECK = '/contests/checkStartBonus';
const CLAIM = '/contests/claimStartBonus';
const { REGISTER_LIVE_MATCH_HANDLERS, CLAIM_REWARD, HANDLE_REWARD_CLAIMED } =
  ContestNotifications.LiveMatchRewardWindow;

/**
 * The window counts as open as long as its mediator is registered, whatever is drawn on the
 * screen.
 */
const isOpen = () => facade.hasMediator(MediatorNames.LIVE_MATCH_REWARD_WINDOW);
const contests = () => facade.retrieveProxy(ContestProxy);

/** Makes the match that is being played offer its bonus now. */
function offerBonus(backend: Backend): void {
  backend.options.startBonus = true;
  // The flag is set for the contest of the current match and cleared for the others, so just one
  // bonus can be offered. The server option comes first because the notification below makes the
  // client ask the server.
  for (const contest of contests().contests)
    contest.liveRewardAvailable = contest.matchId === backend.switches.match.id;
  facade.sendNotification(REGISTER_LIVE_MATCH_HANDLERS);
}

/**
 * Opens the lobby of a newcomer with the given energy and waits until the window has come up. The
 * balance has to be arranged before the lobby is entered, because the account is created on the
 * way there.
 */
async function openWindow(energy = 50) {
  const backend = await startGameBackend({ lively: false, startBonus: true });
  backend.switches.forNewcomer(() => backend.switches.setBalance(GoodsType.STAMINA, energy));
  await enterLobby(backend);
  await until(isOpen, 600_000);
  await playFor(100);
  return backend;
}

describe('the start bonus', () => {
  it('is offered at the kick-off and paid once, despite a double tap and a lost answer', async () => {
    const backend = await openWindow();
    const gold = backend.switches.balance(GoodsType.GOLD);
    // The amount is read from the label, so the test holds the payment to what the player was
    // shown.
    const promised = Number(textAt('Content/Rewards/Gold/Label'));
    expect(promised).toBeGreaterThan(0);

    // The server pays but its answer is lost, and two taps follow without a pause. With 100 gold
    // and 20 promised the balance must end at 120, not at 140.
    backend.faults.loseAnswer(CLAIM);
    tap(requireShown('Content/OkButton'));
    tap(requireShown('Content/OkButton'));
    await until(() => !isOpen());
    // The extra time gives a second payment the chance to show up before the balances are
    // compared.
    await playFor(2000);
    expect(backend.switches.balance(GoodsType.GOLD)).toBe(gold + promised);
    expect(balanceOf(GoodsType.GOLD)).toBe(gold + promised);

    const checks = requestsTo(backend, CHECK).length;
    // After the claim the same registration must neither open the window nor send another check,
    // so the count stays where it was.
    facade.sendNotification(REGISTER_LIVE_MATCH_HANDLERS);
    await playFor(1000);
    expect([isOpen(), requestsTo(backend, CHECK).length]).toEqual([false, checks]);
  });

  it('is neither lost nor paid twice when it is claimed while new energy is being fetched', async () => {
    const backend = await openWindow();
    // The answer to the score request is held back until release is called, which keeps the energy
    // fetch open during the claim.
    const release = backend.faults.answerLate('/score');
    const fetched = requestsTo(backend, '/score').length;
    facade.sendNotification(StaminaNotifications.TIMER_UPDATED, 0);
    // The tap may come only after the new request has gone out; earlier, the two would not
    // overlap.
    await until(() => requestsTo(backend, '/score').length > fetched);
    tap(requireShown('Content/OkButton'));
    await playFor(1000);
    release();
    await playFor(500);
    expect(isOpen()).toBe(false);
    // The score answer arrives after the claim. Equal balances show that it neither wiped out the
    // reward nor added it again.
    expect(balanceOf(GoodsType.GOLD)).toBe(backend.switches.balance(GoodsType.GOLD));
  });

  it('leaves no energy out that is refilled as it is claimed', async () => {
    const backend = await openWindow(40);
    const { me } = backend.switches;
    // Waits on the server's clock until a refill is due. The client still shows 40 at that point,
    // so the claim is made while the two sides differ.
    await until(() => backend.world.now >= me.account.refillStart + backend.world.timing.energyRefill, 200_000);
    expect(balanceOf(GoodsType.STAMINA)).toBe(40);
    tap(requireShown('Content/OkButton'));
    await until(() => !isOpen());
    await playFor(2000);
    expect([balanceOf(GoodsType.STAMINA), backend.switches.balance(GoodsType.STAMINA)]).toEqual([50, 50]);
  });

  it('keeps its energy when a turn that was dealt before it is answered after it', async () => {
    const { backend } = await enterQuietMatch();
    backend.options.startBonus = true;
    // The answer to the turn is delayed, so the order becomes turn sent, bonus claimed, turn
    // answered. The late answer must not set the energy back to its state before the claim.
    const answer = backend.faults.answerLate('/go');
    tapGo(backend, 'LLC');
    await until(() => requestsTo(backend, '/go').length > 0);
    // No window is open here, so the test sets the id of the match itself. The id becoming
    // undefined again marks the end of the claim.
    contests().contestLiveRewardClaimingId = backend.switches.match.id;
    facade.sendNotification(CLAIM_REWARD);
    await until(() => contests().contestLiveRewardClaimingId === undefined);
    answer();
    await until(isTurnAnswered);
    await comeToRest();
    expect(balanceOf(GoodsType.STAMINA)).toBe(backend.switches.balance(GoodsType.STAMINA));
    expectCountersSettled(backend);
  });

  it('waits until the rewards of a shoot-out have landed', async () => {
    const { backend } = await enterRoom();
    await press(`${CARD}/Button`);
    await untilShown('RewardContent');
    // The bonus is offered while the shoot-out's rewards are on the screen. By the time the window
    // opens, their scenario must have finished.
    offerBonus(backend);
    await until(isOpen);
    expect(isRunning(ScenarioNames.PENALTY_REWARD_SCENARIO)).toBe(false);
    expectCountersSettled(backend);
  });

  // Fractions are shown in per cent with at most one decimal: 0.125 gives +12.5%, and 0.1234 is
  // 12.34 per cent and gives +12.3%. Without values the labels are not shown.
  it.each([
    { values: [0.05, 0.125, 0.1234], texts: ['+5%', '+12.5%', '+12.3%'] },
    { values: [], texts: [undefined, undefined, undefined] },
  ])('shows the live bonus $values in per cent, over a match too', async ({ values, texts }) => {
    const { backend } = await enterQuietMatch();
    const types = [GoodsType.EXPERIENCE, GoodsType.STAMINA, GoodsType.DISTANCE];
    const liveBonus = values.map((value, index) => ({ type: types[index], value }));
    Object.assign(contests().getCurrentContest() ?? {}, { liveBonus });
    offerBonus(backend);
    await until(isOpen);
    expect(['XP', 'Energy', 'Distance'].map((group) => textAt(`Content/Bonus/${group}/Label`))).toEqual(texts);
    expect(!!shown('Content/BonusLabel')).toBe(values.length > 0);
    // Formatting must leave the contest's own numbers alone, as they are still needed as fractions
    // after the window has closed.
    expect(liveBonus.map(({ value }) => value)).toEqual(values);

    await press('Content/OkButton');
    await until(() => !isOpen());
    await playTurn(backend, 'LLC');
    expectCountersSettled(backend);
  });

  it('does not cover a window that is open', async () => {
    const backend = await startGameBackend({ lively: false, startBonus: true });
    await enterLobby(backend);
    await press('AddFriendsButton');
    // The check goes out although another window is open; what has to wait is the bonus window. It
    // opens once the player closes the first one.
    await until(() => requestsTo(backend, CHECK).length === 1, 600_000);
    await playFor(3000);
    expect([!!shown('AddFriendsWindow'), isOpen()]).toEqual([true, false]);
    await press('AddFriendsWindow/Content/CloseButton');
    await until(isOpen);
  });

  it('waits for the end of a minigame', async () => {
    const { backend, recorder } = await playUntilAction('GGG', ({ switches }) => switches.nextGateShots('points'));
    await until(() => recorder.names.includes(GateShotNotifications.TARGETS_APPEAR));
    offerBonus(backend);
    await playFor(3000);
    // During the minigame the server has been asked once, yet no window may appear over the
    // targets.
    expect([requestsTo(backend, CHECK).length, isOpen()]).toEqual([1, false]);
    await press('Targets/Target_1');
    await until(() => recorder.names.includes(GateShotNotifications.CONTINUE_VIEW_ACTION));
    tap(requireShown('ResultContent/ButtonContinue'));
    await until(isOpen);
    // The bonus window has to come after the minigame is gone, so its mediator must no longer
    // exist at this moment.
    expect(facade.hasMediator(MediatorNames.GATE_SHOT)).toBe(false);
  });

  it.each<[string, (backend: Backend) => unknown]>([
    ['an answer without data', () => facade.sendNotification(HANDLE_REWARD_CLAIMED, null)],
    ['a match that ends first', ({ switches }) => switches.finishMatch()],
  ])('closes without a reward after %s', async (_, mishap) => {
    const backend = await openWindow();
    const gold = balanceOf(GoodsType.GOLD);
    tap(requireShown('Content/OkButton'));
    // The mishap follows the tap with no wait in between, so it hits the claim while that is still
    // under way.
    mishap(backend);
    await until(() => !isOpen());
    await playFor(500);
    expect(balanceOf(GoodsType.GOLD)).toBe(gold);
    // The window closes quietly: the gold is unchanged and the player sees no error message.
    expect(shown('MessagePopup')).toBeUndefined();
  });

  it.each<[string, () => Promise<void>]>([
    ['a stay in the background', mishaps.pause],
    [
      'the end of a season',
      async () => {
        facade.sendNotification(SeasonNotifications.SEASON_ENDED, true);
        await until(() => facade.hasMediator(MediatorNames.SEASON_ENDED_WINDOW));
        await press('OkButton');
      },
    ],
  ])('is offered for a match that no socket has announced, once the list is fetched after %s', async (_, refresh) => {
    const { backend } = await enterQuietLobby();
    // The bonus is switched on after the lobby has been entered, so the client can learn of it
    // only when it fetches the list of contests again.
    backend.options.startBonus = true;
    await refresh();
    await until(isOpen, 30_000);
  });

  it('is offered again after a reload with the window open', async () => {
    const backend = await openWindow();
    facade.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    await until(() => !isOpen());
    await until(isOpen);
    await press('Content/OkButton');
    await until(() => !isOpen());
    // The reload closes the window without claiming, so the bonus stays on offer. The single claim
    // is the one made in the reopened window.
    expect(requestsTo(backend, CLAIM).length).toBe(1);
  });
});
