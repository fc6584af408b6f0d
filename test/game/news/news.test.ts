/*
 * Plays the news window against a test back-end: gifts are added to the player's news on the
 * server's side, claimed by tapping a row's button, and compared with the server's balances and
 * claimed flags. The later tests gift a gate shot, a minigame that needs a running half, and let
 * the half end at awkward moments. They do so by holding back answers or pushes and releasing them
 * in a chosen order, so the order of the lines in a test is usually the very thing it tests.
 */
import { expect, it, vi } from 'vitest';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import type { Backend } from '#server/Backend';
import type { Gift } from '#server/world/State';
import { playFor, requestsTo, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { playNextMatch } from '#test/support/match';
import { comeToRest, expectCountersSettled, expectPlayGoesOn, isRunning, mishaps } from '#test/support/minigame';
import { press, shown, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { badgeOn, enterTeam, lookOf, rowsOf, tapAndWait } from '#test/support/teamLife';

const { EXPERIENCE, GOLD, STAMINA, SHIELD, GOLDEN_BOOT } = GoodsType;
const BUTTON = 'Body/Reward/Button';

/**
 * Sorts by height, since y grows upwards; the order in which the rows were added would not prove
 * where they stand.
 */
const fromTop = () => rowsOf('NewsContent').toSorted((a, b) => b.y - a.y);
/**
 * The separator has no button to read, so it is given the text 'OLD' and can be compared along
 * with the amounts.
 */
const amountOf = (row: Node) => (row.name === 'Separator' ? 'OLD' : textIn(row, `${BUTTON}/Layout/Label`));

/**
 * Goes straight into the server's world, so the client learns of the gift only through a push or
 * the next feed. The first team mate is the sender unless the gift names another.
 */
function give({ world, switches }: Backend, gift: Gift): void {
  world.news.add(switches.me, NewsMessageType.PLAYER_PRESENT, { from: switches.teams.mates()[0], ...gift });
}

async function openNews(): Promise<void> {
  await press('NewsButton');
  await playFor(100);
}

it.each([
  ['gold', GOLD, 25],
  ['energy', STAMINA, 5],
  ['experience that brings a level', EXPERIENCE, 500],
  ['a shield', SHIELD, 1],
  ['golden boots', GOLDEN_BOOT, 10],
])('pays a present of %s once', async (_, type, value) => {
  const { backend, switches } = await enterTeam('member', ({ switches }) => switches.setBalance(SHIELD, 0));
  const before = switches.balance(type);
  give(backend, { reward: { type, value } });
  await openNews();
  const [row] = fromTop();
  expect([amountOf(row), lookOf(row, BUTTON)]).toEqual([`${value}`, 1]);

  // Two taps in a row, and a third once the first claim has settled, must pay once: for gold the
  // balance rises by 25, not 50 or 75. The button's look goes from 1, claimable, to 0.
  tap(row.require(BUTTON));
  tap(row.require(BUTTON));
  await comeToRest();
  await tapAndWait(row.require(BUTTON));
  expect([switches.balance(type) - before, lookOf(row, BUTTON), shown('MessagePopup')]).toEqual([value, 0, undefined]);
  expect(facade.retrieveProxy(ScoreProxy).getGoodsBalance(GOLDEN_BOOT)).toBe(switches.balance(GOLDEN_BOOT));
  expectCountersSettled(backend);

  // The counters must still agree with the server when a rival's shot follows the present.
  switches.shootAtMe('saved');
  await playFor(2000);
  expectCountersSettled(backend);
});

it('counts what is new, parts it from the old, files shots apart, and remembers what was seen', async () => {
  const { backend, switches } = await enterTeam('member');
  // The account starts with one unread message of its own, which is why the badge shows 2 after a
  // single gift.
  const welcome = `${switches.me.account.news[0].reward?.value}`;
  give(backend, { reward: { type: GOLD, value: 7 } });
  await until(() => badgeOn('NewsButton') === '2');
  await openNews();
  // Both messages are new at this first opening, so there is nothing to part and no separator
  // among the rows.
  expect([fromTop().map(amountOf), badgeOn('NewsButton'), shown('NoNews')]).toEqual([
    ['7', welcome],
    undefined,
    undefined,
  ]);
  await press('NotificationsTab');
  expect([fromTop(), !!shown('NoNews')]).toEqual([[], true]);
  await press('NewsContent/CloseButton');

  // A reload drops what the client held in memory, so an empty badge afterwards shows that the
  // seen mark was kept elsewhere.
  await mishaps.reload();
  expect(badgeOn('NewsButton')).toBeUndefined();
  give(backend, { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 3 });
  switches.shootAtMe('saved');
  // The badge adds up both tabs: one gifted shot and one shot against the player.
  await until(() => badgeOn('NewsButton') === '2');
  await openNews();
  expect(fromTop().map(amountOf)).toEqual(['x3', 'OLD', '7', welcome]);

  await press('NotificationsTab');
  expect(fromTop().map((row) => [textIn(row, 'Body/FixedLabel'), amountOf(row), lookOf(row, BUTTON)])).toEqual([
    ['Tried to score against you', '-1', 0],
  ]);
  // Leaving for the chat and coming back makes the remaining news seen, so the separator is gone
  // although no row has changed.
  await press('ChatButton');
  await openNews();
  expect(fromTop().map(amountOf)).toEqual(['x3', '7', welcome]);
});

it('puts what it has missed in its place', async () => {
  const { backend } = await enterTeam('member');
  give(backend, { reward: { type: GOLD, value: 2 } });
  await openNews();
  give(backend, { reward: { type: GOLD, value: 3 } });
  await until(() => fromTop().length === 3);
  // Swallows one push only: the gift of 4 exists on the server but the client is not told, while
  // the push for 5 gets through.
  vi.spyOn(backend.sockets, 'push').mockImplementationOnce(() => {});
  give(backend, { reward: { type: GOLD, value: 4 } });
  await playFor(50);
  give(backend, { reward: { type: GOLD, value: 5 } });
  await until(() => amountOf(fromTop()[0]) === '5');
  await mishaps.pause();
  // 4 stands between 5 and 3 although 5 was heard of first. The separator now lies above 2, which
  // was there when the window was first opened; 3 and later came after that.
  expect(fromTop().slice(0, 5).map(amountOf)).toEqual(['5', '4', '3', 'OLD', '2']);
});

it('keeps what was claimed and what came while the feed was on its way', async () => {
  const { backend } = await enterTeam('member');
  await openNews();
  // The held answer is a feed from before the claim and the new gift: it shows the first message
  // as unclaimed and lacks the 7.
  const answer = backend.faults.answerLate('/news/getAllMessages');
  facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
  await until(() => isAllowed());
  // Entering the game made the first request, so the second is the one from the resume. Claiming
  // before it has been sent would let the feed include the claim.
  await until(() => backend.requests.filter(({ path }) => path.endsWith('/news/getAllMessages')).length === 2);
  await tapAndWait(fromTop()[0].require(BUTTON));
  give(backend, { reward: { type: GOLD, value: 7 } });
  await until(() => fromTop().length === 2);

  answer();
  await until(() => !isRunning(ScenarioNames.RESUME_FROM_BACKGROUND_SCENARIO));
  // The stale feed must neither remove the 7, still claimable at the top, nor make the claimed
  // message claimable again.
  expect(fromTop().map((row) => lookOf(row, BUTTON))).toEqual([1, 0]);
  await tapAndWait(fromTop()[0].require(BUTTON));
  expect(backend.switches.me.account.news.map(({ claimed }) => claimed)).toEqual([true, true]);
});

it('ends a claim whose message a new feed has taken away', async () => {
  const { backend } = await enterTeam('member');
  await openNews();
  tap(fromTop()[0].require(BUTTON));
  // Replaces the list with an empty one while the claim is under way. The claim has to finish
  // without its row, or the game would not come to rest.
  facade.sendNotification(NewsNotifications.MESSAGES_RECEIVED, []);
  await comeToRest();
  expect(backend.switches.me.account.news[0].claimed).toBe(true);
  expectCountersSettled(backend);
});

it.each(['the match list', 'a match', 'a half that is over', 'a match that is over'])(
  'plays a gifted shot that is claimed from %s',
  async (where) => {
    const table = await enterTeam('member');
    const { backend, switches, recorder } = table;
    if (where !== 'the match list') await playNextMatch();
    give(backend, { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 2 });
    switches.nextGateShots('points');
    await openNews();
    // The half or match ends only after the window is open, so the claim is made from news that
    // was opened during play.
    if (where === 'a half that is over') switches.closeSegment();
    if (where === 'a match that is over') switches.finishMatch();
    await playFor(500);
    // Forgets the entries made so far, so that the count of contestEnterSegment below covers the
    // claim alone.
    recorder.clear();
    const energy = switches.balance(STAMINA);

    tap(fromTop()[0].require(BUTTON));
    await until(() => recorder.names.includes(GateShotNotifications.TARGETS_APPEAR));
    await press('Targets/Target_1');
    await until(() => recorder.names.includes(GateShotNotifications.CONTINUE_VIEW_ACTION));
    await press('ResultContent/ButtonContinue');
    await comeToRest();

    const { match, segmentId, side } = switches.position();
    expect(
      match.segments[segmentId][side].participants.find(({ userId }) => userId === switches.me.id)?.totalPoints,
    ).toBeGreaterThan(0);
    // The gifted shot must cost no energy. A higher balance is accepted, as only a loss would be
    // wrong here.
    expect(switches.balance(STAMINA)).toBeGreaterThanOrEqual(energy);
    // In a running match the player is already in the half, so the claim enters none; from the
    // other three places it has to enter one first.
    expect(recorder.only('contestEnterSegment')).toHaveLength(where === 'a match' ? 0 : 1);
    expect([!!shown('NewsContent'), !!shown('GoButton/Button')]).toEqual([false, true]);
    await expectPlayGoesOn(table);
  },
);

/** The back-end has opened the shot; the returned function lets its answer through. */
async function claimShotSlowly(backend: Backend): Promise<() => void> {
  const answer = backend.faults.answerLate('/news/claimMessage');
  tap(fromTop()[0].require(BUTTON));
  // The action appears on the account once the server has handled the claim. Returning sooner
  // would let a test end the half before there is a shot to lose.
  await until(() => backend.switches.me.account.action);
  return answer;
}

async function inMatchWithGiftedShot() {
  const table = await enterTeam('member');
  await playNextMatch();
  give(table.backend, { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 2 });
  await openNews();
  return table;
}

/**
 * Reads the stakes of unclaimed shots from the client's own list. [2] means the gift has come back
 * once; an empty list means it is still held as claimed.
 */
const giftedStakes = () =>
  facade
    .retrieveProxy(NewsProxy)
    .getMessages()
    .flatMap(({ action, claimed, multiplier }) => (action && !claimed ? multiplier : []));

it.each(['under the banner', 'in the next half', 'before the half ends'])(
  'gives back a gifted shot that half time takes away, with the answer %s',
  async (when) => {
    const table = await inMatchWithGiftedShot();
    const answer = await claimShotSlowly(table.backend);
    // In this case the minigame is already open when time runs out; in the other two the client
    // still waits for its answer.
    if (when === 'before the half ends') {
      answer();
      await until(() => shown('GateShotMinigame'));
    }
    await mishaps.timeOver(table);
    // Play has resumed by then, so the answer belongs to a half that the client has already left
    // behind.
    if (when === 'in the next half') await until(() => !facade.retrieveProxy(GameProxy).gameStopped);
    answer();
    await comeToRest();
    expect([giftedStakes(), shown('MessagePopup')]).toEqual([[2], undefined]);

    if (shown('NewsContent')) await press('NewsContent/CloseButton');
    // A second half time must not hand the gift out again or take it away: the stakes stay [2],
    // not [2, 2] or [].
    await mishaps.timeOver(table);
    await playFor(500);
    expect(giftedStakes()).toEqual([2]);
  },
);

it('lets the whistle end a gifted shot whose target was tapped a moment too late', async () => {
  const { backend } = await inMatchWithGiftedShot();
  const answer = await claimShotSlowly(backend);
  answer();
  await until(() => shown('Targets/Target_0'), 20_000);
  await playFor(1000);
  // Collects the pushes of the closing half instead of sending them. The server then counts the
  // half as over while the client still shows targets, which is how a tap comes too late.
  const { pushes } = backend.world;
  const underWay: Parameters<typeof pushes.push>[] = [];
  const spy = vi.spyOn(pushes, 'push').mockImplementation((...push) => underWay.push(push));
  backend.switches.closeSegment();
  // The spy has to go before the replay below. Otherwise each replayed push would be added to
  // underWay again, and the loop over it would not end.
  spy.mockRestore();
  await press('Targets/Target_0');
  await until(() => requestsTo(backend, '/gateShot').length === 1);
  // Leaves time for the server's reply to the late tap to arrive before the whistle does.
  await playFor(200);
  for (const push of underWay) pushes.push(...push);
  await comeToRest();
  expect([giftedStakes(), shown('MessagePopup')]).toEqual([[2], undefined]);
});

it('gives back a gifted shot whose half is over before the player has joined it, and lets him play on', async () => {
  const table = await enterTeam('member');
  const { backend, switches } = table;
  give(backend, { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 2 });
  await openNews();
  const answer = await claimShotSlowly(backend);
  // Unlike in the test before, these pushes are lost for good, so the client has to find out from
  // the claim's answer that the half is over.
  const unheard = vi.spyOn(backend.world.pushes, 'push').mockReturnValue();
  switches.closeSegment();
  unheard.mockRestore();
  answer();
  await until(() => facade.retrieveProxy(ContestProxy).currentSegmentId === 1);
  await expectPlayGoesOn(table);
  // Counted in the server's account: the gift is there to be claimed again, and there is just one
  // of it.
  expect(switches.me.account.news.filter(({ action, claimed }) => action && !claimed)).toHaveLength(1);
});

it('plays a gifted shot whose answer comes while the next half is being joined', async () => {
  const table = await inMatchWithGiftedShot();
  const { backend, recorder } = table;
  // Holds the answer to joining the next half, so that the claim falls between leaving one half
  // and being in the other.
  const joined = backend.faults.answerLate('/contests/joinSegment');
  await mishaps.timeOver(table);
  await playFor(1500);
  const answer = await claimShotSlowly(backend);
  await until(() => facade.retrieveProxy(ContestProxy).currentSegmentId === 1);
  answer();
  // The claim's answer has to be taken in before the join is released; the shot may start only
  // when both are there.
  await until(() => recorder.names.includes(NewsNotifications.MESSAGE_REWARD_CLAIMED));
  joined();
  await until(() => recorder.names.includes(GateShotNotifications.TARGETS_APPEAR), 10_000);
});

it("does not start a gifted shot while another gift's icons are in the air", async () => {
  const { backend, switches } = await enterTeam('member');
  give(backend, { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 1 });
  await openNews();
  // The gifted shot was added last and so stands on top; the row below is the message the account
  // started with.
  const [shot, goods] = fromTop();
  await tapAndWait(goods.require(BUTTON));
  tap(shot.require(BUTTON));
  await comeToRest();
  // The account lists its news from oldest to newest. The goods are claimed, and the tap on the
  // shot has not even reached the server, so the gift is not used up.
  expect(switches.me.account.news.map(({ claimed }) => claimed)).toEqual([true, false]);
});

it("forgets a deleted account's news, chat and applications", async () => {
  // An applicant is added because the applications would otherwise be empty from the start and
  // prove nothing.
  await enterTeam('captain', ({ switches }) => switches.teams.addApplicant());
  const held = () =>
    [
      facade.retrieveProxy(NewsProxy).getMessages(),
      facade.retrieveProxy(ChatProxy).getMessages(),
      facade.retrieveProxy(TeamApplicationsProxy).getApplications(),
    ].map((list) => Boolean(list?.length));
  expect(held()).toEqual([true, true, true]);
  facade.sendNotification(UserNotifications.CLEAN_UP_USER_DATA);
  expect(held()).toEqual([false, false, false]);
});
