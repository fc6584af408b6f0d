/*
 * Exercises the reward track of the Golden Boot screen: where the marker stands, how it climbs
 * after a win, what can be claimed and when the tabs switch. The helpers read state from the nodes
 * on screen, while balances and request counts come from the back-end, and the claim tests compare
 * the two. The boots a player has and the increment still to be animated are separate values, and
 * the increment must be in the model before the screen opens.
 */
import { describe, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ScrollView } from '#engine/ui/ScrollView';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { Backend } from '#server/Backend';
import { startOf } from '#server/world/matches';
import { playFor, requestsTo, startQuietBackend, until } from '#test/support/backend';
import { centerOf, tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import { expectCountersSettled } from '#test/support/minigame';
import { openFromCarousel } from '#test/support/rankings';
import { enterLobby, enterQuietLobby, press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { GOLDEN_BOOT, GOLD, SHIELD } = GoodsType;
const CLAIM = '/goldenBoot/claim';
const BACK = 'BackButtonContainer';
const COLLECT = 'Layout/CollectButton';

type Row = 'FreeReward' | 'PremiumReward';

const goldenBoot = () => facade.retrieveProxy(GoldenBootProxy);
/**
 * The last child of the layout is not counted as a step, so a season without milestones gives an
 * empty list.
 */
const steps = () => requireShown('Rewards/ScrollView/Layout').children.slice(0, -1);
const step = (milestone: number) => steps().filter((each) => Number(textIn(each, 'Milestone/Label')) === milestone)[0];
const claims = (backend: Backend) => requestsTo(backend, CLAIM).length;
const marker = () => requireShown('CurrentProgress');
/**
 * World y grows upwards, so a positive result means that the marker stands higher than the step; 0
 * means level with it.
 */
const markerAbove = (milestone: number) => Math.round(marker().worldPosition.y - step(milestone).worldPosition.y);

/**
 * A hidden notification counts as 0, whatever its label still says.
 */
function badge(): number {
  const node = matchList().header.goldenBoot.require('Notification');
  return node.active ? Number(textIn(node, 'Label')) : 0;
}

function stateOf(milestone: number, row: Row): string {
  const reward = step(milestone).require(row);
  // The first active sign wins, so a locked step reads as locked even if a later sign is active
  // too. With no sign active the label speaks, for example CLAIMED.
  const [sign] = ['LockedOverlay', 'PremiumLock', COLLECT].filter((path) => reward.find(path)?.active);
  return sign ?? textIn(reward, 'Layout/RewardValueBack/Label');
}

async function openTrack(boots: number, { pass = false, increment = 0 } = {}) {
  const game = await enterQuietLobby(({ switches }) => {
    switches.setBalance(GOLDEN_BOOT, boots);
    if (pass) switches.buyPass();
  });
  // Set after the lobby has loaded and before the screen opens, because the marker's climb begins
  // on opening.
  goldenBoot().bootsIncrement = increment;
  await openFromCarousel('GoldenBoot');
  return game;
}

function tapCollect(milestone: number, row: Row): void {
  const view = requireShown('Rewards/ScrollView');
  const scroll = view.requireComponent(ScrollView);
  const button = step(milestone).require(`${row}/${COLLECT}`);
  // Brings the button to the middle of the view, as a tap needs it in sight. A button 200 below
  // the centre adds 200 to the offset.
  scroll.scrollToOffset({ x: 0, y: scroll.getScrollOffset().y + centerOf(view).y - centerOf(button).y });
  tap(button);
}

/** Collects the reward with a double tap, and sees off the level-up that it may bring. */
async function collect(milestone: number, row: Row): Promise<void> {
  tapCollect(milestone, row);
  tapCollect(milestone, row);
  await until(() => stateOf(milestone, row) === 'CLAIMED');
  // The level-up window can follow only after a while, so it is looked for after this pause and
  // not at once.
  await playFor(3000);
  if (shown('LevelUpWindow')) await press('LevelUpWindow/Body/Layout/OkButton');
  await until(() => !shown('LevelUpWindow') && isAllowed());
  await playFor(1500);
}

describe('the marker', () => {
  // The height is not proportional to the boots: the first lifts the marker by 70, the next four
  // by 60 more. Past the step of 500 it stays close, just 80 above at 1250 boots.
  it.each([
    [0, 0, 0],
    [1, 0, 70],
    [5, 0, 130],
    [9, 0, 180],
    [25, 25, 0],
    [500, 500, 0],
    [1250, 500, 80],
  ])('with %d boots stands over the step of %d, by %d, and in sight', async (boots, milestone, height) => {
    await openTrack(boots);
    const view = requireShown('Rewards/ScrollView');
    // Removes the space that groups the digits of larger numbers, so 1250 can be compared as plain
    // digits.
    expect([markerAbove(milestone), textIn(marker(), 'Content/Label').replace(' ', '')]).toEqual([height, `${boots}`]);
    expect(view.containsWorldPoint(marker().worldPosition)).toBe(true);
  });

  it('climbs by the boots of a won match once, and unlocks what it passes', async () => {
    const backend = await startQuietBackend();
    const { switches, world } = backend;
    await enterLobby(backend);
    // The match must have begun before it can be run and won; the limit is raised because that may
    // take minutes of game time.
    await until(() => world.now >= startOf(switches.match), 600_000);
    world.pitch.run(switches.position(), 0);
    switches.finishMatch(ContestResultType.WIN);
    await press('ScoreGroup/ClaimButton');
    await press('CollectButton');
    await until(() => shown('MatchSelection') && isAllowed());
    const won = `${switches.balance(GOLDEN_BOOT)}`;
    // The boots won reach the milestone at 10 but not the one at 25, and without a pass only the
    // free reward counts.
    expect(badge()).toBe(1);

    await openFromCarousel('GoldenBoot');
    // The boots are already booked, yet the track starts from the old total and keeps the step
    // locked until the marker gets there.
    expect([textIn(marker(), 'Content/Label'), stateOf(10, 'FreeReward')]).toEqual(['0', 'LockedOverlay']);
    await until(() => stateOf(10, 'FreeReward') === COLLECT);
    // The reward opens just as the marker is level with its step, neither earlier nor later.
    expect([markerAbove(10), stateOf(10, 'PremiumReward')]).toEqual([0, 'PremiumLock']);
    await playFor(1000);
    expect([textIn(marker(), 'Content/Label'), stateOf(25, 'FreeReward')]).toEqual([won, 'LockedOverlay']);
    await press(BACK);
    await openFromCarousel('GoldenBoot');
    // The increment was used up by the first visit, so the second shows the full total at once.
    expect(textIn(marker(), 'Content/Label')).toBe(won);
  });

  it('starts at 0 with an increment from an earlier season, and stays put when new data cuts its climb short', async () => {
    await openTrack(30, { increment: 90 });
    // 30 boots less an increment of 90 would be negative, so the climb begins at 0.
    expect(textIn(marker(), 'Content/Label')).toBe('0');
    await playFor(600);
    // Arrives in mid-climb. The marker must settle at its final place for 30 boots and not resume
    // from where it was.
    facade.sendNotification(LobbySceneNotifications.GoldenBoot.UPDATE);
    await playFor(2000);
    expect([textIn(marker(), 'Content/Label'), markerAbove(25)]).toEqual(['30', 76]);
  });

  it('is not shown in a season without milestones', async () => {
    await openTrack(30);
    // Replaces the season in the model only; the screen is closed and opened again below to be
    // built from it.
    goldenBoot().setSeasonInfo({ passActive: false, seasonId: 1, refillBonus: 0, version: '', steps: [] });
    // An increment without any step to climb along must not break the opening.
    goldenBoot().bootsIncrement = 5;
    await press(BACK);
    await openFromCarousel('GoldenBoot');
    expect([steps(), shown('CurrentProgress'), shown('ActivatePass/Bonus')]).toEqual([[], undefined, undefined]);
    expect(textAt('Header/DayLabel')).toMatch(/^DAY \d\/7$/);
  });
});

describe('claims', () => {
  it('pay every reward of the track once, and turn the skins golden', async () => {
    const { backend, recorder } = await openTrack(500, { pass: true });
    // Ten milestones, each with a free and a premium reward.
    expect(badge()).toBe(20);
    for (const { milestone } of goldenBoot().steps) {
      for (const row of ['FreeReward', 'PremiumReward'] as const) {
        await collect(milestone, row);
        expectCountersSettled(backend);
      }
    }
    // Every reward was tapped twice, yet there are 20 requests and not 40.
    expect([claims(backend), badge(), facade.retrieveProxy(PlayerProxy).maxShields]).toEqual([20, 0, 4]);

    const { GLOVE_UPDATED, CARDS_UPDATED, BALL_UPDATED } = GoldenSkinNotificiations;
    for (const name of [GLOVE_UPDATED, CARDS_UPDATED, BALL_UPDATED])
      expect(recorder.bodiesOf(name).at(-1)).toEqual({ season: '1', version: '1' });
    const pictures = new Set<unknown>();
    engine.scenes.stage.walk((node) => void pictures.add(node.getComponent(Sprite)?.spriteFrame));
    // Nodes without a sprite put undefined into the set. Falling back to the skin's name keeps a
    // missing texture from matching that, so the check fails and names the skin.
    for (const skin of ['glove_default_score', 'ball_default_progress', 'cards_back_default_slot'])
      expect(pictures.has(engine.assets.get(`textures/goldenSkins/premium_${skin}`) ?? skin), skin).toBe(true);
  });

  it('keep their own reward when a second starts while the first is in the air', async () => {
    const { backend, recorder } = await openTrack(30);
    const starts = [10, 25].map((milestone) => () => step(milestone).require('FreeReward/Layout/Icon').worldPosition.x);
    tapCollect(10, 'FreeReward');
    await until(() => recorder.names.includes(FlyingIconNotifications.CREATE_ICON));
    // Held only after the first icon has been created, so the delay hits the second claim and not
    // the first.
    const answer = backend.faults.answerLate(CLAIM);
    tapCollect(25, 'FreeReward');
    // The first icon lands while the second claim is still waiting, which is when the two rewards
    // could be mixed up.
    await until(() => recorder.names.includes(FlyingIconNotifications.MOVEMENT_COMPLETED));
    answer();
    await playFor(3000);

    expect([stateOf(10, 'FreeReward'), stateOf(25, 'FreeReward'), badge(), isAllowed()]).toEqual([
      'CLAIMED',
      'CLAIMED',
      0,
      true,
    ]);
    const flights = recorder.bodiesOf<FlyingIconVO>(FlyingIconNotifications.CREATE_ICON);
    // Each flight must carry its own milestone and start from its own icon. Only x is compared,
    // since scrolling shifts the steps vertically.
    expect(flights).toMatchObject(
      [10, 25].map((milestone, index) => ({
        payload: { identifier: { milestone } },
        position: { x: starts[index]() },
      })),
    );
    expectCountersSettled(backend);
  });

  it('pay once when an answer is lost on its way', async () => {
    const { backend } = await openTrack(30);
    const gold = backend.switches.balance(GOLD);
    backend.faults.loseAnswer(CLAIM);
    await collect(25, 'FreeReward');
    // The claim was sent twice, the second time because its answer got lost, but the 10 gold came
    // once.
    expect([claims(backend), backend.switches.balance(GOLD)]).toEqual([2, gold + 10]);
    expectCountersSettled(backend);
  });

  it('take an extra shield without goods as an empty slot', async () => {
    const { backend } = await openTrack(50, { pass: true });
    // The reward names no goods: its count of 2 raises the limit to 5, while the shields held stay
    // at the back-end's balance.
    const reward = { type: GoldenBootRewardType.EXTRA_SHIELD, claimed: true, count: 2 };
    backend.faults.answerRaw(CLAIM, JSON.stringify({ service: { code: 0 }, data: { reward } }));
    await collect(50, 'PremiumReward');
    expect(facade.retrieveProxy(PlayerProxy)).toMatchObject({
      shields: backend.switches.balance(SHIELD),
      maxShields: 5,
    });
  });
});

it('switches to the ranking only when it has come, and refuses taps until then', async () => {
  const { backend } = await enterQuietLobby();
  const answer = backend.faults.answerLate('/goldenBoot/leaderboard');
  await openFromCarousel('GoldenBoot');
  tap(requireShown('Tabs/RankingTab'));
  tap(requireShown(BACK));
  // While the answer is held the rewards stay on screen and input is blocked, so the tap on the
  // back button has no effect.
  expect([!!shown('Rewards/ScrollView'), isAllowed()]).toEqual([true, false]);
  answer();
  await until(() => shown('Leaderboard/PinnedContainer') && isAllowed());
  expect(requireShown('Leaderboard/PinnedContainer').children).toHaveLength(3);
});
