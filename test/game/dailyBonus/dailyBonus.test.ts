/*
 * Plays the daily bonus minigame from sign-up to the lobby against a simulated backend, and checks
 * when the lobby may start it. The tests of the game begin with arrive, which returns once the
 * scenario runs; shoot then takes one shot and waits before and after it. Many of them end in
 * expectSoundLobby, the common check that the game has closed and the lobby is usable again. The
 * second group drives the check for a bonus itself, through raw answers, late answers and
 * notifications sent by hand. Client and backend keep their state through a test, so the order of
 * faults, waits and taps matters.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import { NodeEvent } from '#engine/core/NodeEvent';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { Colors } from '#game/view/Colors';
import { bodiesTo, playFor, requestsTo, startGameBackend, startQuietBackend, until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { assembleGame, balanceOf } from '#test/support/game';
import { enterQuietMatch, playNextMatch } from '#test/support/match';
import {
  acceptLevelUp,
  comeToRest,
  expectCountersSettled,
  expectNothingLeft,
  isRunning,
  mishaps,
  reconnect,
  type Table,
} from '#test/support/minigame';
import {
  enterLobby,
  enterQuietLobby,
  launchOnline,
  press,
  requireShown,
  shown,
  signUp,
  textAt,
} from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const SCENARIO = ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO;
/**
 * Both paths serve twice: to plant a fault in the backend's answer, and to find the requests that
 * were really sent.
 */
const [CHECK, COLLECT] = ['/dailyBonusMinigame/check', '/dailyBonusMinigame/collect'];
const [PROCEED, SHOOT_AGAIN] = ['Animation/ProceedButton', 'Animation/ShootAgainButton'];

const target = (index: number) => `Targets/Target_${index}`;

/** A new guest arrives in the lobby on the given day of the week, counted from 0. */
async function arrive(day = 0, date?: number): Promise<Table> {
  const backend = await startGameBackend({ lively: false }, date);
  // The callback has to be registered before signUp, as the account it prepares does not exist
  // earlier. The 100 gold cover the two paid shots at 20 each.
  backend.switches.forNewcomer(() => {
    backend.switches.dailyBonusDue(day);
    backend.switches.setBalance(GoodsType.GOLD, 100);
  });
  const game = await launchOnline(backend);
  await signUp();
  // The scenario may still be loading or mixing its targets when this returns, so a caller has to
  // wait before he taps a target.
  await until(() => isRunning(SCENARIO));
  return { ...game, backend };
}

/** Until the game waits for a tap, or is over. A level-up on the way is accepted. */
const untilPlayersMove = () =>
  until(() => {
    // Accepted on every poll, because a level-up may come up at any moment of the wait and would
    // otherwise hold the game.
    acceptLevelUp();
    return isAllowed() && !isRunning(ScenarioNames.DAILY_BONUS_COLLECT_SCENARIO);
  });

/**
 * Waits on both sides of the tap: before it, because a tap during the mix is ignored, and after
 * it, so that the caller finds the reveal finished. It does not buy the shot; a paid one needs a
 * tap on the button first.
 */
async function shoot(index: number): Promise<void> {
  await untilPlayersMove();
  tap(requireShown(target(index)));
  await untilPlayersMove();
}

/**
 * Call it last, when the game is over or about to close. It lets everything come to rest before it
 * looks, since the counters and the check flag may still be changing until then.
 */
async function expectSoundLobby({ backend }: Table): Promise<void> {
  await comeToRest();
  expectNothingLeft();
  expectCountersSettled(backend);
  // Both values are compared in one array, so a failure shows the two of them together.
  expect([shown('MatchSelection')?.name, facade.retrieveProxy(DailyBonusProxy).checkInProgress]).toEqual([
    'MatchSelection',
    false,
  ]);
}

describe('the daily bonus', () => {
  it('pays a free shot and two paid ones, each at the targets that are left, and then ends by itself', async () => {
    const table = await arrive(2);
    await shoot(5);
    // Day indices count from 0, so a guest who arrives on day 2 sees the frame on the third day
    // only.
    expect([0, 1, 2, 3].map((day) => Boolean(shown(`Day_${day}/Frame`)))).toEqual([false, false, true, false]);
    expect(textAt('ShootAgainButton/Layout/Label')).toBe('SHOOT AGAIN 20');
    // Read after the free shot, so whatever that shot has paid is already part of the sum from
    // which the price is taken.
    const gold = table.backend.switches.balance(GoodsType.GOLD);
    tap(requireShown(SHOOT_AGAIN));
    // Nothing is awaited between the tap and this line: the 20 gold have to leave the client's
    // balance at once, not when the next target is picked.
    expect(balanceOf(GoodsType.GOLD)).toBe(gold - 20);
    await shoot(0);
    tap(requireShown(SHOOT_AGAIN));
    await untilPlayersMove();
    // Targets 5 and 0 have been hit by now and must not come back for the last shot, which leaves
    // 1 to 4.
    expect([0, 1, 2, 3, 4, 5].filter((index) => shown(target(index)))).toEqual([1, 2, 3, 4]);
    await shoot(3);
    // All three requests name day 2, the paid ones too: buying another shot does not move the
    // player on to another day.
    expect(bodiesTo(table.backend, COLLECT)).toEqual([5, 0, 3].map((selectedId) => ({ selectedId, selectedDay: 2 })));
    // No button is tapped after the third shot, so the game has to find its way to the lobby
    // alone.
    await expectSoundLobby(table);
    // Three shots make one completed step, not three.
    expect(table.recorder.only(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED)).toHaveLength(1);
  });

  it('shows the price of a paid shot, also to a player who was away before he shot', async () => {
    const table = await arrive();
    await shoot(0);
    tap(requireShown(SHOOT_AGAIN));
    await untilPlayersMove();
    // The pause falls between buying the shot and picking its target, when the gold is spent but
    // no prize has been requested. The shot must still be there afterwards.
    await mishaps.pause();
    await shoot(1);
    tap(requireShown(PROCEED));
    await expectSoundLobby(table);
  });

  it('shows a spinner once the ball has hit, if the answer is late', async () => {
    const table = await arrive();
    // Holds the answer back until the returned function is called, which lets the test choose the
    // moment between the hit and the prize.
    const answer = table.backend.faults.answerLate(COLLECT);
    await untilPlayersMove();
    tap(requireShown(target(0)));
    await playFor(1500);
    // After 1.5 seconds of play the spinner must still be absent; it may only come later, while
    // the answer is still held back.
    expect(shown('LoadingOverlay')).toBeUndefined();
    await until(() => shown('LoadingOverlay'));
    answer();
    await untilPlayersMove();
    tap(requireShown(PROCEED));
    await expectSoundLobby(table);
  });

  it('takes no tap on a target before the mix has ended, and none on a button before a shot', async () => {
    const table = await arrive();
    // The targets are visible before they may be tapped, so this press lands within the mix. The
    // empty list of collect requests at the end proves that it had no effect.
    await until(() => shown(target(0)));
    await press(target(0));
    await untilPlayersMove();
    for (const button of [PROCEED, SHOOT_AGAIN]) {
      // The event goes straight to the button's node instead of through tap, so that the handler
      // itself is put to the test before any shot has been taken.
      requireShown('DailyBonusUI').require(`Buttons/${button}`).dispatchEvent(new NodeEvent(NodeEventType.TOUCH_END));
    }
    // The same request once more, past the button: whoever handles the notification has to refuse
    // it as well.
    facade.sendNotification(DailyBonusNotifications.SHOOT_AGAIN_CLICKED);
    expect([isRunning(SCENARIO), isAllowed(), bodiesTo(table.backend, COLLECT)]).toEqual([true, true, []]);
  });

  it('counts the energy and the gold of a level-up once', async () => {
    const table = await arrive();
    // Whatever the mix, the prize is the experience for the next level.
    vi.spyOn(table.backend.world.random, 'shuffle').mockImplementation((prizes) =>
      [...prizes].fill(prizes[prizes.length - 1]),
    );
    // With every prize alike, the choice of target does not matter here.
    await shoot(1);
    expect(table.recorder.names).toContain(LevelNotifications.START_LEVEL_UP_SCENARIO);
    tap(requireShown(PROCEED));
    await expectSoundLobby(table);
  });

  it('waits behind the shop for a player who lacks the gold', async () => {
    const table = await arrive();
    await shoot(2);
    // One gold short of the price of 20. Only the client's balance is lowered; the backend keeps
    // its own, which is read back further down.
    facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, 19);
    tap(requireShown(SHOOT_AGAIN));
    // The whole scene of the minigame has to give way to the shop, and closing the shop has to
    // bring it back.
    expect([shown('Stadium'), shown('DailyBonusUI')]).toEqual([undefined, undefined]);
    await press('ShopContent/CloseButton');
    expect([shown('Stadium')?.name, shown('ShopContent')]).toEqual(['Stadium', undefined]);
    expect(requireShown('ShootAgainButton/Layout/Label').color).toEqual(Colors.LABEL_RED);
    // Brings the client back in line with the backend before the final check, which would
    // otherwise meet the artificial 19.
    facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, table.backend.switches.balance(GoodsType.GOLD));
    await press(PROCEED);
    await expectSoundLobby(table);
  });

  it('does not hide the next lobby after a reload in that shop', async () => {
    await arrive();
    await shoot(2);
    facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, 19);
    tap(requireShown(SHOOT_AGAIN));
    // The reload strikes while the minigame is hidden behind the shop. If that hidden state
    // outlived it, the new lobby would stay invisible too.
    facade.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    await until(() => facade.hasMediator(MediatorNames.LOBBY_SCENE));
    expect(shown('MatchContent')).toBeDefined();
  });

  it('goes on when the answer holds nothing for the picked target', async () => {
    const table = await arrive();
    // A well-formed answer with an empty reward list, as opposed to a failed request. There is no
    // prize to reveal, and the game must close without a tap on a button.
    table.backend.faults.answerRaw(COLLECT, JSON.stringify({ service: { code: 0 }, data: { reward: [] } }));
    await shoot(4);
    await expectSoundLobby(table);
  });

  // The moments at which a mishap may strike, in the order of the game. Each function plays up to
  // its moment and resolves there; loading resolves at once, because arrive has already returned
  // by then.
  const WAITS: Record<string, (table: Table) => Promise<unknown>> = {
    loading: async () => {},
    'the mix': ({ recorder }) => until(() => recorder.names.includes('dailyBonusPlayTargetsMixAnimation')),
    'the pick': untilPlayersMove,
    'the reveal': async () => {
      await untilPlayersMove();
      tap(requireShown(target(1)));
      await until(() => isRunning(ScenarioNames.DAILY_BONUS_COLLECT_SCENARIO));
    },
    'the buttons': () => shoot(1),
  };

  /** Takes the free shot, if it is still to be had, and proceeds. */
  const playOut = () =>
    until(() => {
      // The order matters. A level-up window is dealt with first, and the proceed button comes
      // before the target, so that a finished shot leads out of the game. Target 1 is also the one
      // that the waits above shoot at.
      const next = shown('LevelUpWindow/Body/Layout/OkButton') ?? shown(PROCEED) ?? shown(target(1));
      if (next) tap(next);
      return shown('MatchSelection') && !isRunning(SCENARIO) && !facade.retrieveProxy(DailyBonusProxy).checkInProgress;
    });

  // Two mishaps at five moments make ten runs. Some strike before the prize has been requested and
  // some after it, yet the guest must end up with exactly one collect request.
  describe.each(['pause', 'reload'] as const)('met by a %s', (mishap) => {
    it.each(Object.entries(WAITS))('during %s is paid once', async (_, reach) => {
      const table = await arrive();
      await reach(table);
      if (mishap === 'pause') await mishaps.pause();
      else facade.sendNotification('applicationReload');
      // After a reload the lobby has to be built again before playOut can look for anything in it.
      await until(() => facade.hasMediator('lobbySceneMediator'));
      await playOut();
      await expectSoundLobby(table);
      expect(bodiesTo(table.backend, COLLECT)).toHaveLength(1);
    });
  });

  it.each([
    ['the free shot', 0],
    ['a paid one', 1],
  ])('is played out when the day ends before %s, and the next day follows', async (_, shotsBefore) => {
    const table = await arrive(2, Date.parse('2030-05-06T23:58Z'));
    for (const index of [0, 1]) {
      if (index === shotsBefore) {
        await untilPlayersMove();
        // The game began two minutes before midnight UTC, so these 120 seconds carry it into the
        // next day. With 0 shots before, that happens ahead of the free shot; with 1, ahead of
        // buying the second.
        sleep(120_000);
      }
      if (index > 0) await press(SHOOT_AGAIN);
      await shoot(index);
    }
    await press(PROCEED);
    await until(() => shown('Day_3/Frame'));
    await shoot(2);
    // The two shots of the old game keep day 2 even when they are taken after midnight, and only
    // the new game sends day 3. The selected targets are left out of the comparison.
    expect(bodiesTo(table.backend, COLLECT)).toMatchObject([2, 2, 3].map((selectedDay) => ({ selectedDay })));
  });

  it('is offered again after a failed shot', async () => {
    const table = await arrive();
    table.backend.faults.fail(COLLECT, -1);
    await untilPlayersMove();
    tap(requireShown(target(0)));
    await reconnect();
    await playOut();
    await expectSoundLobby(table);
    // The failed shot at target 0 has left no trace in the account. Only target 1, which playOut
    // picks, is recorded as taken.
    expect(table.backend.switches.me.account.dailyBonus?.taken).toEqual([1]);
  });
});

describe('the check for a daily bonus', () => {
  const answer = (data: object) => JSON.stringify({ service: { code: 0 }, data });

  // In these rows the last marked day decides. In cca---- and a-a---- that is day 2, available and
  // not collected, so it is found; in cac---- day 2 is collected, and the older open day 1 does
  // not count. In ab----- day 1 is available but collected as well, so there is nothing to play.
  it.each([
    // c: collected, a: available, b: both
    ['cca----', 2],
    ['a-a----', 2],
    ['cac----', undefined],
    ['ab-----', undefined],
    ['-------', undefined],
  ])('finds in the week %s the day %s', async (marks, day) => {
    const backend = await startGameBackend();
    await enterLobby(backend);
    const period = [...marks].map((mark) => ({ collected: 'cb'.includes(mark), available: 'ab'.includes(mark) }));
    backend.faults.answerRaw(CHECK, answer({ period }));
    facade.sendNotification(DailyBonusNotifications.CHECK_REWARD);
    await playFor(200);
    // The day is read only while the scenario runs, so a day that the proxy may hold without
    // starting a game counts as undefined.
    expect(isRunning(SCENARIO) ? facade.retrieveProxy(DailyBonusProxy).currentDayId : undefined).toBe(day);
  });

  it.each([
    ['a past time', -5000, [1, 2]],
    ['no time', undefined, [1, 1]],
  ])('does not race on %s', async (_, ahead, checksAfter) => {
    const backend = await startQuietBackend();
    // An undefined offset makes nextRewardTs undefined, and JSON.stringify then drops the field,
    // so the client gets no time at all. With -5000 it gets a moment five seconds in the past.
    backend.faults.answerRaw(CHECK, answer({ period: [], nextRewardTs: ahead && backend.world.now + ahead }), 9);
    const { recorder } = await enterLobby(backend);
    // The leading 1 stands for the check made on entering the lobby; the notifications add the
    // timed ones.
    const checks = () => 1 + recorder.only(DailyBonusNotifications.CHECK_TIME).length;
    await playFor(50_000);
    const early = checks();
    await playFor(15_000);
    // A past time leads to a second check between 50 and 65 seconds, not to one request after
    // another. Without a time there is no further check within the 65 seconds.
    expect([early, checks()]).toEqual(checksAfter);
  });

  it.each([
    ['a newcomer to the match button', true, 0.1, ['tutorialPointAtThing', 'tutorialPointAtThing']],
    ['a guest to sharing, once', false, 0.1, ['socialSharingStartScenario', 'tutorialPointAtThing']],
    ['a guest to signing in, once', false, 0.9, ['loginInvitationStartScenario', 'tutorialPointAtThing']],
  ])('leads on when it has failed: %s', (_, firstSession, draw, next) => {
    const { recorder } = assembleGame();
    vi.spyOn(facade.retrieveProxy(MonitoringProxy), 'firstSession', 'get').mockReturnValue(firstSession);
    vi.spyOn(engine, 'random').mockReturnValue(draw);
    const steps = ['tutorialPointAtThing', 'socialSharingStartScenario', 'loginInvitationStartScenario'];
    // With their commands removed, the steps are recorded but not carried out, so no window opens
    // between the two rounds.
    for (const step of steps) facade.removeCommand(step);
    // One failed check per expected step. The second round shows that a guest gets his popup once
    // and is then led to the match button.
    for (const _check of next) facade.sendNotification(DailyBonusNotifications.HANDLE_CHECK_FAILED);
    expect(recorder.only(...steps)).toEqual(next);
  });

  it('starts nothing while the player is on his way into a match', async () => {
    const backend = await startQuietBackend();
    const { recorder } = await enterLobby(backend);
    backend.switches.dailyBonusDue();
    const admit = backend.faults.answerLate('/contests/joinSegment');
    // The two answers are chained: the check starts while the player is joining, and the join is
    // let through only when the check has completed. So the bonus is found while he is still on
    // his way.
    const stop = facade.spy(({ name }) => {
      if (name === 'contestEnterSegment') facade.sendNotification(DailyBonusNotifications.CHECK_REWARD);
      if (name === DailyBonusNotifications.HANDLE_CHECK_COMPLETED) admit();
    });
    await playNextMatch();
    stop();
    expect(recorder.names).not.toContain(DailyBonusNotifications.START_SCENARIO);
  });

  it('starts the game of a new day once the window that stood open at midnight is closed', async () => {
    const backend = await startGameBackend({ lively: false }, Date.parse('2030-05-06T23:59Z'));
    await enterLobby(backend);
    backend.switches.dailyBonusDue();
    await press('AddFriendsButton');
    // The first request was made on entering the lobby, before the bonus was due. The second has
    // to come by itself after midnight, while the window is open.
    await until(() => requestsTo(backend, CHECK).length === 2, 120_000);
    await playFor(1000);
    expect(isRunning(SCENARIO)).toBe(false);
    await press('AddFriendsWindow/Content/CloseButton');
    await until(() => isRunning(SCENARIO));
  });

  it('starts the game once the reward of a match has been collected', async () => {
    const { backend } = await enterQuietMatch();
    backend.switches.dailyBonusDue();
    facade.retrieveProxy(DailyBonusProxy).cleanUp();
    backend.switches.finishMatch();
    await press('CollectButton');
    // The second request must be out as soon as the button press is done, without waiting for a
    // timer.
    expect(requestsTo(backend, CHECK)).toHaveLength(2);
    await until(() => isRunning(SCENARIO));
  });

  it('opens the popup that follows over no window, but after it', async () => {
    const { backend, recorder } = await enterQuietLobby();
    // Which of the two popups comes is not fixed here, so both kinds are counted.
    const popups = () => recorder.only('socialSharingStartScenario', 'loginInvitationStartScenario').length;
    vi.spyOn(facade.retrieveProxy(MonitoringProxy), 'firstSession', 'get').mockReturnValue(false);
    facade.retrieveProxy(SocialSharingProxy).lobbySocialPopupShown = false;
    facade.sendNotification(TeamInfoWindowNotifications.START_SCENARIO, backend.switches.team.id);
    await until(() => shown('TeamInfoWindow'));
    facade.sendNotification(DailyBonusNotifications.HANDLE_CHECK_FAILED);
    await playFor(1000);
    expect(popups()).toBe(0);
    await press('TeamInfoWindow/CloseButton');
    // The count serves as the condition: 0 keeps waiting, and the first popup ends it.
    await until(popups);
  });

  it('starts nothing over a match, and asks again on the way back', async () => {
    const { backend } = await enterQuietLobby();
    backend.switches.dailyBonusDue();
    await playNextMatch();
    // Sent by hand during the match; the bonus is due, so only the match itself can hold the game
    // back.
    facade.sendNotification(DailyBonusNotifications.CHECK_REWARD);
    await playFor(1000);
    expect(isRunning(SCENARIO)).toBe(false);
    facade.sendNotification(LobbySceneNotifications.Game.BACK_CLICKED);
    await until(() => shown('DailyBonusUI'));
  });
});
