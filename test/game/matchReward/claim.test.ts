/*
 * Follows a match reward from the final whistle through the claim request and the reward screen
 * back to the match list. Most cases start from finishMatch, which leaves a claim button on the
 * list; they then tap it, disturb the flow with a double tap, a pause, a reload, an odd answer or
 * a removed match, and wait for isBackAtTheList. What counts at the end is that the reward was
 * paid neither twice nor not at all, so the number of claim requests and the settled counters are
 * checked beside the screens. Quick matches have their own group, since they pay on another
 * screen.
 */
import { isDeepStrictEqual } from 'node:util';
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { RichText } from '#engine/text/RichText';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { QUICK_MATCH_PRIZES } from '#server/world/MatchRewards';
import { startOf } from '#server/world/matches';
import { squadOf } from '#server/world/play/Pitch';
import { playFor, requestsTo, startGameBackend, startQuietBackend, until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { enterMatch, enterQuietMatch, matchList } from '#test/support/match';
import { expectCountersSettled, mishaps } from '#test/support/minigame';
import { enterLobby, enterQuietLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { WIN, DRAW, LOSS } = ContestResultType;
const { EXPERIENCE, GOLD, GOLDEN_BOOT, GOALS, GOAL_POINTS } = GoodsType;
const CLAIM = '/contests/claim';

const contests = () => facade.retrieveProxy(ContestProxy);
/**
 * The nodes alone are not enough: input must be allowed too, or the next tap of a test could be
 * lost.
 */
const isBackAtTheList = () => shown('MatchSelection') && shown('LowerUI/PlayerButton') && isAllowed();

/** The player takes part in his team's match, and it ends while he looks at the list. */
async function finishMatch(result: ContestResultType, { scores = false, experience = 0 } = {}) {
  const game = await enterQuietLobby(({ switches }) => switches.setBalance(EXPERIENCE, experience));
  const { switches, world } = game.backend;
  // The world's clock has to reach the start of the match before the run and the shot, and both
  // have to come before the whistle.
  await until(() => world.now >= startOf(switches.match), 600_000);
  const { id: matchId } = switches.match;
  world.pitch.run(switches.position(), 0);
  if (scores) world.pitch.shoot(switches.position(), squadOf(switches.position()).goalPoints.max);
  switches.finishMatch(result);
  await until(() => shown('ScoreGroup/ClaimButton'));
  return { ...game, matchId };
}

it.each([
  [LoginInvitationWindowNotifications.START_SCENARIO, 'LoginInvitationWindow', 'Content/Back/TopContent/CloseButton'],
  [StoreNotifications.START_PERSONAL_OFFER_SCENARIO, 'PersonalOfferWindow', 'Content/Sprite/ButtonClose'],
] as const)('waits for a window that the final whistle has found open: %s', async (start, window, close) => {
  const backend = await startGameBackend({ lively: false, promotions: true });
  await enterMatch(backend);
  backend.world.pitch.run(backend.switches.position(), 0);
  // The window is opened while the match still runs, so that the whistle finds it there.
  facade.sendNotification<string>(start, true);
  await until(() => shown(window) && isAllowed());
  backend.switches.finishMatch(WIN);
  // Ten seconds are left for the result to push in front of the open window. Only closing that
  // window may bring the title.
  await playFor(10_000);
  expect(shown('WinTitle')).toBeUndefined();
  await press(`${window}/${close}`);
  await until(() => shown('WinTitle'));
  await press('CollectButton');
  await until(isBackAtTheList);
});

it.each([
  [WIN, 'WinTitle'],
  [DRAW, 'DrawTitle'],
  [LOSS, 'LoseTitle'],
])('pays the result %d once, under its title, and returns to a list without that match', async (result, title) => {
  const { backend, recorder, matchId } = await finishMatch(result);
  await press('ScoreGroup/ClaimButton');
  // A second tap on the same button, right after the first. The single request counted at the end
  // shows that it started no claim of its own.
  tap(requireShown('ScoreGroup/ClaimButton'));
  await until(() => shown(title));
  const [left, right] = ['Left', 'Right'].map((side) => Number(textAt(`Card/Header/ScoreGroup/ScoreLabel${side}`)));
  // The result doubles as the sign of the goal difference, with the player's team on the left: 2
  // to 1 gives 1, a win, 1 to 1 gives 0, and 0 to 1 gives -1.
  expect(Math.sign(left - right)).toBe(result);
  expect(shown('LowerUI/PlayerButton')).toBeUndefined();

  await press('CollectButton');
  // Collecting twice must not cut the screen short either: the title is still up after 1300 ms,
  // and the list is back within the next 1000.
  tap(requireShown('CollectButton'));
  await playFor(1300);
  expect(shown(title)).toBeDefined();
  await until(isBackAtTheList, 1000);
  expectCountersSettled(backend);
  expect(facade.retrieveProxy(GoldenBootProxy).bootsIncrement).toBe(backend.switches.balance(GOLDEN_BOOT));
  expect([requestsTo(backend, CLAIM).length, contests().contestRewardClaimingId]).toEqual([1, undefined]);
  // The list is asked to refresh before it is read, so the match must be gone from the data and
  // not just from the cards drawn earlier.
  facade.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
  expect(matchList().cards.matches.map(({ id }) => id)).not.toContain(matchId);
  // Here experience starts at 0, too low for this reward to bring a level. The next test starts at
  // 95 to get one.
  expect(recorder.names).not.toContain(LevelNotifications.OPEN_LEVEL_UP_WINDOW);
});

it("flies a goal's bonus from its own row, and opens the level-up that it brings over the list", async () => {
  const { backend, recorder } = await finishMatch(WIN, { scores: true, experience: 95 });
  await press('ScoreGroup/ClaimButton');
  await press('StatsButton');
  expect(textAt('GoalInfoLine/Label')).toContain(`${backend.switches.me.name} | `);
  await press('StatsPage/BackButton');
  await press('CollectButton');
  const flights = recorder.bodiesOf<FlyingIconVO>(FlyingIconNotifications.CREATE_ICON);
  // Finds the flights that began exactly where the icon at that path stands, so the reward screen
  // must still be shown when this runs.
  const starts = (path: string) =>
    flights.filter(({ position }) => isDeepStrictEqual(position, requireShown(path).worldPosition));
  for (const icon of ['MatchReward/Rewards/GoldenBoots', 'GoalBonus/Rewards/GoldenBoots', 'GoalBonus/Rewards/XP']) {
    // The list in the matcher has one entry, so exactly one flight of 5 icons must leave each
    // place. A bonus that flew from the match row would leave its own row without any.
    expect(starts(`${icon}/Icon`)).toMatchObject([{ count: 5 }]);
  }

  await until(() => shown('LevelUpWindow'));
  // The list is already there behind the level-up window, which does not hold back the return.
  expect(shown('MatchSelection')).toBeDefined();
  await press('LevelUpWindow/Body/Layout/OkButton');
  await until(() => !shown('LevelUpWindow') && isBackAtTheList());
  await playFor(1500);
  expectCountersSettled(backend);
});

it.each([
  ['goods that have no icon', { matchReward: [GOLD, GOALS], goalReward: [GOAL_POINTS] }],
  ['no lists at all', {}],
])('comes back from an answer with %s', async (_case, lists: Record<string, GoodsType[]>) => {
  const { backend } = await finishMatch(DRAW);
  // Turns each list of types into goods with a value of 1. The empty case yields no keys, so the
  // answer then carries only timeToStaminaUpdate.
  const data = Object.fromEntries(
    Object.entries(lists).map(([name, types]) => [name, types.map((type) => ({ type, value: 1 }))]),
  );
  // The answer is set before the tap and reports success with code 0, so the client goes on to
  // show a reward from whatever lists it finds.
  backend.faults.answerRaw(CLAIM, JSON.stringify({ service: { code: 0 }, data: { ...data, timeToStaminaUpdate: 0 } }));
  await press('ScoreGroup/ClaimButton');
  await press('CollectButton');
  await until(isBackAtTheList, 3000);
});

it.each(['pause', 'reload'] as const)(
  'neither loses nor doubles a reward through a %s over its screen',
  async (mishap) => {
    const { backend } = await finishMatch(WIN);
    await press('ScoreGroup/ClaimButton');
    await until(() => shown('RewardScreen'));
    await mishaps[mishap]();
    // After a pause the screen is still there and waits for its collect tap. After a reload the
    // list comes back without one.
    if (mishap === 'pause') await press('CollectButton');
    await until(isBackAtTheList);
    await playFor(1500);
    expect(shown('ClaimButton')).toBeUndefined();
    expectCountersSettled(backend);
  },
);

it('keeps no later window back after a reload over its screen', async () => {
  const { switches } = await finishMatch(WIN);
  await press('ScoreGroup/ClaimButton');
  await until(() => shown('RewardScreen'));
  await mishaps.reload();
  // The season ends only after the reload, so its window would stay away if the lost reward screen
  // still held its place in the queue.
  switches.endSeason();
  await until(() => shown('LeagueCaption'), 5000);
});

it('does not claim after a reload a reward that has gone to the news with a change of team', async () => {
  const { backend, switches } = await enterQuietMatch();
  const { teams } = backend.world;
  switches.finishMatch(WIN);
  await until(() => facade.retrieveProxy(GameProxy).gameStopped);
  // The team changes between the whistle and the reload. On its return the client finds a match of
  // a team the player has left, and must send no claim and show no error.
  teams.join(switches.me, teams.all().filter((team) => team !== switches.team)[0]);
  await mishaps.reload();
  await playFor(1000);
  expect([requestsTo(backend, CLAIM), shown('MessagePopup')]).toEqual([[], undefined]);
});

it('pays without a screen when the match is gone by the time of the answer', async () => {
  const { backend, matchId } = await finishMatch(WIN);
  await press('ScoreGroup/ClaimButton');
  // The claim is already under way when its match disappears from the client. The reward still has
  // to be credited, and the claiming id released, or it would go on marking a claim that is over.
  contests().removeContest(matchId);
  await until(isAllowed);
  await playFor(1500);
  expect([shown('RewardScreen'), shown('ClaimButton'), contests().contestRewardClaimingId]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expectCountersSettled(backend);
});

it('credits nothing and offers a reload when the claim fails', async () => {
  const { backend, matchId } = await finishMatch(WIN);
  backend.faults.fail(CLAIM, -1);
  await press('ScoreGroup/ClaimButton');
  await until(() => shown('MessagePopup'));
  // The match keeps its reward and the balance stays at 0, so nothing is booked ahead of a
  // successful answer.
  expect([contests().getContest(matchId)?.hasReward, balanceOf(GOLDEN_BOOT)]).toEqual([true, 0]);
});

describe('a quick match', () => {
  it('explains itself, with the points that qualify', async () => {
    await enterLobby(await startGameBackend());
    await press('QuickMatchMini/InfoButton');
    await press('QuickMatchInfoWindow/Content/CloseBigButton');
    tap(requireShown('QuickMatchInfoWindow/Content/CloseButton'));
    const [line] = requireShown('Lines/Line3').getComponentsInChildren(RichText);
    // The number comes from the server's own prize table, so the text cannot drift away from the
    // rule that is applied.
    expect(line.string).toContain(`AT LEAST ${QUICK_MATCH_PRIZES.goalsQualificationBorder} <img src='ballIco48' />`);
    await until(() => !shown('QuickMatchInfoWindow') && isAllowed(), 1000);
  });

  it('pays by place on its own screen when the player leaves the finished game', async () => {
    const backend = await startQuietBackend();
    const { switches, world } = backend;
    await enterLobby(backend);
    facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.QUICK_MATCH_INFO_SHOWN, true);
    sleep(world.timing.quickMatchNotice);
    await press('QuickMatch/Button');
    await until(() => contests().currentOpponentUserId);
    // The goal has to fall before the whistle, as it brings the points for first place.
    world.pitch.shoot(switches.position(), squadOf(switches.position()).goalPoints.max);
    switches.finishMatch(WIN);
    await until(() => facade.retrieveProxy(GameProxy).gameStopped);
    tap(requireShown('BackButtonContainer'));

    await press('QuickMatchRewardScreen/RewardPage/Card/Buttons/CollectButton');
    // The texts are read after the collect tap, so they must stay up while the screen leaves.
    expect([textAt('Result/TitleLabel'), textAt('Card/PlaceLabel')]).toEqual(['YOU WON +100%', 'YOUR PLACE: 1']);
    await until(isBackAtTheList, 3000);
    expectCountersSettled(backend);
  });
});
