/*
 * Checks the game's rules with small tables of worked numbers: energy, transfer windows, place
 * rewards, start bonuses, the tutorial and the store. A case assembles a game, sets the proxies it
 * needs, moves the clock where time matters, and then compares a returned value or the recorded
 * notifications. The order of setup counts, since several proxies read what others already hold,
 * such as level and energy before a multiplier is chosen. The place rewards are the exception,
 * being a plain function that needs no game.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LeagueNotifications } from '#game/constants/league/LeagueNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { rewardOfPlace } from '#game/model/contest/placeRewards';
import { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { PlaceRewardVO } from '#game/model/contest/vo/PlaceRewardVO';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { InitPurchaseProxyModelAction } from '#game/model/store/InitPurchaseProxyModelAction';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { StoreConfigPriceVO } from '#game/model/store/vo/StoreConfigPriceVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { SandboxStore } from '#game/platform/SandboxStore';
import type { StorePlugin } from '#game/platform/StorePlugin';
import { TimeUtils } from '#game/utils/TimeUtils';
import { sleep } from '#test/support/engine';
import { eventually } from '#test/support/eventually';
import { assembleGame } from '#test/support/game';
import { enterLobby, proxy } from './support';

const HOUR = TimeUtils.MS_PER_HOUR;

describe('the multiplier ladder', () => {
  // Sets up the ladder for a player and returns the proxy ready to use. Each step costs as much
  // energy as its multiplier; steps 1 and 2 need level 1, step 5 needs level 3 and step 10 needs
  // level 5.
  function climb(level: number, energy: number): GoProcessProxy {
    const rows = [
      [1, 1],
      [2, 1],
      [5, 3],
      [10, 5],
    ];
    proxy(GoProcessProxy).setMultiplierConfig(
      rows.map(([multiplier, levelRequired]) => ({
        multiplier,
        levelRequired,
        staminaRequired: multiplier,
        goodsBonus: [],
      })),
    );
    proxy(PlayerProxy).level = level;
    proxy(ScoreProxy).setGoodsBalance(GoodsType.STAMINA, energy);
    return proxy(GoProcessProxy);
  }

  // At level 4 with 7 energy the steps 1, 2 and 5 are open, so 2 leads to 5 and 5 wraps round to
  // 1. With 1 energy the next step is 2 only if energy is not tested. The value 3 is not on the
  // ladder and leads to 1, and with no energy at all the current step stays.
  it.each([
    [4, 7, 2, true, 5],
    [4, 7, 5, true, 1],
    [4, 1, 1, true, 1],
    [4, 1, 1, false, 2],
    [5, 10, 3, true, 1],
    [5, 0, 5, true, 5],
  ])('at level %i with %i energy, after %i (energy tested: %s) comes %i', (level, energy, current, tested, next) => {
    assembleGame();
    expect(climb(level, energy).selectNextMultiplier(current, tested)).toBe(next);
  });

  it('announces a rise, but not one from nothing', () => {
    const { recorder } = assembleGame();
    // The highest affordable step goes from none to 2, 5, 5 and 2. Reaching 2 from nothing,
    // staying at 5 and falling back are silent, which leaves the single rise from 2 to 5.
    for (const energy of [0, 2, 5, 5, 2]) climb(3, energy).processStaminaUpdate();
    expect(recorder.bodiesOf(LowerUINotifications.SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION)).toEqual([5]);
  });
});

// The first row has 2500 ms left when the lobby opens, so it counts 1500, 500 and then 0 instead
// of a negative number, and asks the server for the player. Full energy needs no count. A wait of
// 0 starts a whole period of 300,000 ms, while a wait already past shows 0 and asks at once.
it.each([
  [40, 7500, [1500, 500, 0], ['/player']],
  [50, 7500, [], []],
  [10, 0, [299_000, 298_000, 297_000], []],
  [10, -500, [0], ['/player']],
])('with %i of 50 energy and %i ms to wait, the refill counts %j and asks %j', (energy, staminaTimer, ticks, paths) => {
  const { recorder, platform } = assembleGame();
  proxy(ScoreProxy).setGoodsBalance(GoodsType.STAMINA, energy);
  proxy(StaminaProxy).setData({ maxStamina: 50, nextStamina: 5, staminaRegenerationTime: 300_000, staminaTimer });
  sleep(5000);
  // Nothing may be counted on screen before the scene is set. In the third row the first value is
  // 299,000 although 5 seconds have passed, so that period starts here and not at setData.
  proxy(StaminaProxy).setCurrentScene(MediatorNames.LOBBY_SCENE);
  sleep(3000);
  expect(recorder.bodiesOf(StaminaNotifications.SET_TIMER)).toEqual(ticks);
  expect(platform.http.paths).toEqual(paths);
});

// Hours are relative to now, and 40 of them pass. A window from 23 to 30 refreshes at both ends,
// one from 25 to 50 only at its start. A start exactly now is not open yet, an end exactly now is
// already over, and with no window left the count runs to the end of the season at 99 hours.
it.each([
  [[23, 30], false, 23, 2],
  [[25, 50], false, 25, 1],
  [[41, 50], false, 41, 0],
  [[0, 5], false, 0, 2],
  [[-1, 5], true, 5, 1],
  [[-5, 0], false, 99, 0],
])(
  'a transfer window at hours %j is open: %s, counts to %i and refreshes %i times',
  ([start, end], open, hours, refreshes) => {
    const { recorder } = assembleGame();
    const now = engine.clock.date();
    proxy(SeasonProxy).setSeasonInfo({
      seasonNumber: 1,
      startTime: now,
      seasonDuration: 99 * HOUR,
      timeLeft: 99 * HOUR,
    });
    proxy(TransferWindowProxy).setData([{ timeRange: [now + start * HOUR, now + end * HOUR] }]);
    expect(proxy(TransferWindowProxy).createTransferWindowData()).toEqual({ open, time: now + hours * HOUR });
    sleep(40 * HOUR);
    expect(recorder.only(TeamTransferNotifications.UPDATE)).toHaveLength(refreshes);
  },
);

// Amounts are multiplied and rounded down: 15 and 1 at factor 1.5 give 22 and 1. At 0.5 they give
// 7 and 0, and the zero is dropped from the reward.
it.each([
  [3, 1.5, [22, 1]],
  [3, 0.5, [7]],
  [5, 1, [8]],
  [6, 1, [2]],
])('place %i at factor %f wins %j', (place, factor, values) => {
  const reward = (...amounts: number[]) => amounts.map((value) => ({ type: GoodsType.GOLD, value }));
  // The rows run from the least to the most specific, so taking the first match would fail. Place
  // 3 fits all three and must use its own row, place 5 shows that the range includes its end, and
  // place 6 falls back to the default.
  const rows: PlaceRewardVO[] = [
    { isDefault: true, reward: reward(2) },
    { placeRange: [2, 5], reward: reward(8) },
    { place: 3, reward: reward(15, 1) },
  ];
  expect(rewardOfPlace(rows, place, factor)).toEqual(reward(...values));
});

it('asks for a start bonus once, at kick-off, and no more after a clean-up', () => {
  const { recorder } = enterLobby();
  const { REGISTER_LIVE_MATCH_HANDLERS, CHECK_REWARD } = ContestNotifications.LiveMatchRewardWindow;
  // The notification is still recorded, but its command no longer runs and cannot alter the claim
  // state checked below.
  facade.removeCommand(CHECK_REWARD);
  const contest = (matchId: string, startsIn: number, finished = false) =>
    Object.assign(new ContestVO(), {
      matchId,
      matchStart: engine.clock.date() + startsIn,
      finished,
      liveRewardAvailable: true,
    });
  // Finished and training matches would start earlier, after 500 ms, yet must not ask for a bonus
  // even though liveRewardAvailable is set on them too.
  proxy(ContestProxy).setContests([
    contest('soon', 1000),
    contest('later', 2000),
    contest('over', 500, true),
    contest('trainingMatch_1', 500),
  ]);
  facade.sendNotification(REGISTER_LIVE_MATCH_HANDLERS);
  // Registering again must replace or keep the existing handlers; a second set would report "soon"
  // twice.
  facade.sendNotification(REGISTER_LIVE_MATCH_HANDLERS);
  sleep(1000);
  proxy(ContestProxy).contestLiveRewardClaimingId = 'soon';
  // The kick-off of "later" is still 1000 ms away. The clean-up has to cancel it, so the 5 seconds
  // that follow stay silent, and it also drops the pending claim id.
  proxy(ContestLiveRewardHandlerProxy).cleanUp();
  sleep(5000);
  expect(recorder.bodiesOf(CHECK_REWARD)).toEqual(['soon']);
  expect(proxy(ContestProxy).contestLiveRewardClaimingId).toBeUndefined();
});

it('plays a tutorial module with a training team in place of the missing own team, until the clean-up', () => {
  assembleGame();
  proxy(UserProxy).setData({ id: 'me' });
  proxy(PitchProxy).setConfig({ pitchLength: 100 });
  const players = (...ids: string[]) => ids.map((id) => ({ id, level: 2 }));
  // Three members are given but playersL is 2, so "bench" stays off the pitch while still counting
  // towards the team level of 3 x 2 = 6. On the other side playersR asks for 5 and just the one
  // rival exists.
  facade.sendNotification<string>(TutorialNotifications.PARSE_TUTORIAL_MODULE, {
    module: 1,
    steps: [],
    myTeam: players('me', 'mate', 'bench'),
    enemyTeam: players('rival'),
    match: [{ id: 1, startPosition: 140, playersL: 2, playersR: 5 }],
  });
  // A room answer without data leaves the player with no team of his own. It must not remove the
  // training team that now takes its place.
  facade.sendNotification(LeagueNotifications.HANDLE_ROOM_INFO_RESPONSE, null);

  const contests = Object.assign(proxy(ContestProxy), { currentMatchId: 'trainingMatch_1', currentSegmentId: 0 });
  expect(proxy(TeamProxy).getMyTeam()).toMatchObject({ id: 'trainingTeamMy', name: 'HOSTS', level: 6 });
  // The start position of 140 lies beyond the pitch and comes out as its length, 100.
  expect(contests.getMyScore()).toBe(100);
  expect(contests.getCurrentContestSegment()).toMatchObject({
    participantsL: [{ userId: 'me' }, { userId: 'mate', emoji: expect.any(Number) }],
    participantsR: [{ userId: 'rival' }],
  });
  // After the clean-up the own team is missing again. The tutorial is no longer active, but the
  // session stays marked as one that had a tutorial.
  proxy(TutorialProxy).cleanUp();
  expect(proxy(TeamProxy).getMyTeam()).toBeUndefined();
  expect(proxy(TutorialProxy)).toMatchObject({ isTutorialActive: false, isTutorialSession: true });
});

describe('the store', () => {
  const product = (productId: string, price: StoreConfigPriceVO) => ({ productId, price });

  // Loads a small store configuration and then runs the loading step against the given phone
  // store. The configuration comes first so that products are known when the step starts; onReady
  // counts how often the step lets the loading continue.
  function openStore(store: StorePlugin | undefined) {
    const game = assembleGame({ settings: { platform: BuildTypePlatform.ANDROID }, platform: { store } });
    facade.sendNotification<string>(PurchaseNotifications.HANDLE_GET_STORE_CONFIG_RESPONSE, {
      commonBlocks: [{ id: 7, products: [product('gold', { usd: 0.99 })] }, { id: 3 }],
      internalBlocks: [{ id: 1, products: [product('energy', { gold: 0 })] }],
      allPersonalOffers: [product('offer', { usd: 2 })],
    });
    const onReady = vi.fn();
    const step = new InitPurchaseProxyModelAction();
    step.setCallback(onReady);
    step.run();
    return { ...game, onReady };
  }

  it('numbers the blocks apart and writes the prices', () => {
    openStore(undefined);
    // The internal block arrives with id 1 and is listed as 9, clear of the common ids 7 and 3. A
    // block without products is accepted, a price of 0 is still written out, and the personal
    // offer appears in neither product list.
    expect(proxy(StoreProxy)).toMatchObject({
      blocks: [{ id: 7 }, { id: 3 }, { id: 9 }],
      products: [{ blockId: 7, priceText: '$ 0.99', isInternalProduct: false }],
      internalProducts: [{ blockId: 9, priceText: '0', isInternalProduct: true }],
    });
  });

  // A sandbox store in which refresh alone is replaced, so the rows differ just in how that call
  // behaves.
  const storeThat = (refresh: () => void) => Object.assign(new SandboxStore(), { refresh });
  it.each([
    ['is missing', undefined, 1],
    ['throws', storeThat(() => JSON.parse('broken')), 1],
    ['stays silent', storeThat(() => {}), 0],
  ])("lets the loading go on, once, when the phone's store %s", (_, store, atOnce) => {
    const { onReady } = openStore(store);
    // A missing or throwing store has continued by now, the silent one has not. At 5000 ms the
    // time limit lets the silent one through, and must not call back a second time for the others.
    sleep(4999);
    expect(onReady).toHaveBeenCalledTimes(atOnce);
    sleep(1);
    expect(onReady).toHaveBeenCalledTimes(1);
  });

  it("sends an approved order to be validated, and ends one that the phone's store does not sell", async () => {
    const { recorder, onReady } = openStore(new SandboxStore());
    const { VALIDATE_PURCHASE, END_PURCHASE } = PurchaseNotifications;
    await eventually(() => onReady.mock.calls.length);
    // "energy" is sold for gold inside the game, so the phone's store does not know it and the
    // purchase ends. "offer" has a real price and is approved, even though it comes from the
    // personal offers and not from a block.
    proxy(PaymentsProxy).makePurchase('energy');
    proxy(PaymentsProxy).makePurchase('offer');
    await eventually(() => recorder.names.includes(VALIDATE_PURCHASE));
    // The refusal comes before the approval, in the order the two purchases were made.
    expect(recorder.only(VALIDATE_PURCHASE, END_PURCHASE)).toEqual([END_PURCHASE, VALIDATE_PURCHASE]);
    expect(recorder.bodiesOf(VALIDATE_PURCHASE)).toMatchObject([{ skuId: 'offer', token: expect.any(String) }]);
  });
});
