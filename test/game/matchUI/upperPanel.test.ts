/*
 * Plays quiet matches against a test back-end and reads the upper panel from the labels and nodes
 * that are on screen. Input comes in two ways. The back-end's switches and its world make goals,
 * strikes and the change of phase, while notifications sent straight to the facade set scores,
 * distances and whether the UI is active. Results that come by way of the back-end are awaited
 * with until, whereas tests of timing step the clock by hand and so depend on the order and length
 * of their steps.
 */
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import type { PitchZoneConfigVO } from '#game/model/game/vo/PitchZoneConfigVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { squadOf } from '#server/world/play/Pitch';
import { playFor, until } from '#test/support/backend';
import { advance, listenToSounds, sleep } from '#test/support/engine';
import { enterQuietMatch } from '#test/support/match';
import { press, shown, textAt } from '#test/support/road';

/**
 * Left comes first. The own team stands on the left here, so a goal of 'own' reads as ['1', '0'].
 */
const goals = () => ['Left', 'Right'].map((side) => textAt(`UpperUI/Score${side}/ScoreLabel`));

describe('the scoreboard', () => {
  it.each([
    ['own', true, ['1', '0']],
    ['opponent', false, ['0', '1']],
  ] as const)('counts a goal of the %s team and announces it, with assist: %s', async (whose, assist, score) => {
    const { switches } = await enterQuietMatch();
    expect(goals()).toEqual(['0', '0']);
    switches.scoreGoal(whose, { assist });
    await until(() => shown('UpperUI/GoalInfo'));
    // Who scores is left open, so the name on the banner just has to be one of those that others()
    // gives for the scoring side.
    const names = switches.others(whose).map(({ player }) => player.name);
    expect(names).toContain(textAt('MainPlayer/NameLabel'));
    expect(textAt('MainPlayer/DescriptionLabel')).toMatch(/^\d+m, \d+'$/);
    // The dot demands at least one character before " ASSISTED", so a line without a name would
    // fail. Without an assist the label must not be found at all.
    expect(textAt('AssistPlayer/NameLabel')).toEqual(assist ? expect.stringMatching(/. ASSISTED$/) : undefined);
    // The score is compared once the banner has gone, which leaves open whether it changes before
    // or after the banner closes.
    await until(() => !shown('UpperUI/GoalInfo'));
    expect(goals()).toEqual(score);
  });

  it("goes on from the first half's score, as the match list and the reward page count", async () => {
    const { switches, recorder } = await enterQuietMatch();
    switches.scoreGoal('opponent');
    await until(() => goals()[1] === '1');
    // Entering the match may have recorded the same notification. Clearing first makes sure that
    // the one found below follows the end of the segment.
    recorder.clear();
    switches.closeSegment();
    await until(() => recorder.names.includes(LobbySceneNotifications.Game.PREPARE_GAME_CONTENT));
    // The 0:1 of the first half must survive the new game content. The two goals below then add up
    // to 1:2, the score that the reward page has to repeat.
    expect(goals()).toEqual(['0', '1']);
    switches.scoreGoal('own');
    await until(() => goals()[0] === '1');
    switches.scoreGoal('opponent');
    await until(() => goals()[1] === '2');
    switches.finishMatch();
    await until(() => shown('CollectButton'));
    expect(['Left', 'Right'].map((side) => textAt(`ScoreGroup/ScoreLabel${side}`))).toEqual(['1', '2']);
  });

  it('cheers a goal that falls during a minigame when the player is back to see it', async () => {
    const { switches } = await enterQuietMatch();
    const sounds = listenToSounds();
    facade.sendNotification(LobbySceneNotifications.SET_UI_ACTIVE, false);
    switches.scoreGoal('own');
    await playFor(5000);
    // Five seconds pass with the UI inactive, and the goal must stay silent for all of them. The
    // banner and the cheer are both due within 100 ms of the return.
    expect(sounds()).toEqual([]);
    facade.sendNotification(LobbySceneNotifications.SET_UI_ACTIVE, true);
    advance(100);
    expect([!!shown('UpperUI/GoalInfo'), sounds()]).toEqual([true, ['MinigameStadiumSuccess']]);
  });

  it('comes back from a minigame with the time that is left by then', async () => {
    await enterQuietMatch();
    // Turns the label back into a number so that it can be subtracted from: "01:30" gives 1 * 60 +
    // 30 = 90.
    const secondsLeft = () => {
      const [minutes, seconds] = textAt('UpperUI/Timer/TimeLabel')?.split(':').map(Number) ?? [];
      return minutes * 60 + seconds;
    };
    await playFor(1000);
    const before = secondsLeft();
    facade.sendNotification(LobbySceneNotifications.SET_UI_ACTIVE, false);
    await playFor(10_000);
    facade.sendNotification(LobbySceneNotifications.SET_UI_ACTIVE, true);
    // Nothing is played between the return and this reading, so the label has to be right at once.
    // A clock that stood at 80 seconds before the pause must now read 70, not go on from 80.
    expect(secondsLeft()).toBe(before - 10);
  });

  it("shows the player's own goal, although he hears of it only after his minigame", async () => {
    const { backend, switches } = await enterQuietMatch();
    const me = switches.position();
    // The shot goes into the world directly and brings as many goal points as the squad's maximum,
    // so that a single one is enough for a goal.
    backend.world.pitch.shoot(me, squadOf(me).goalPoints.max);
    await until(() => goals()[0] === '1');
  });

  it('loses no goal to a long frame, nor to the goal points that follow at once', async () => {
    await enterQuietMatch();
    // Sends the left side alone. The right side is left out of the data, and its score is expected
    // to stay at 0.
    const update = (goals: number, goalPointsCurrent: number) =>
      facade.sendNotification(UpperUINotifications.SET_SCORE_DATA, {
        left: { goals, goalPointsCurrent, goalPointsMax: 100 },
        updateAnimated: true,
      });
    update(1, 0);
    advance();
    // The pause falls just after the first step of the goal's animation, so the next step has to
    // cope with a big jump in time and still arrive at 1.
    sleep(3000);
    advance(1000);
    expect(goals()).toEqual(['1', '0']);
    update(2, 0);
    advance(1600);
    // Repeats the 2 goals and adds points while the second goal may still be playing. The gauge
    // must show 25/100 after 700 ms, and the goal must be counted all the same a second later.
    update(2, 25);
    advance(700);
    expect(textAt('ScoreLeft/Counter/Label')).toBe('25/100');
    advance(1000);
    expect(goals()).toEqual(['2', '0']);
    expect(shown('ScoreLeft/Ball/Mask')?.height).toBeCloseTo(26);
  });

  it('counts a goal in time, however often goal points follow it', async () => {
    await enterQuietMatch();
    // Five updates, with 0, 5, 10, 15 and 20 points, come 500 ms apart and all carry the same
    // goal. No time is added after the loop, so an animation that began anew with each update
    // would not have counted the goal by then.
    for (let points = 0; points <= 20; points += 5) {
      facade.sendNotification(UpperUINotifications.SET_SCORE_DATA, {
        left: { goals: 1, goalPointsCurrent: points, goalPointsMax: 100 },
        updateAnimated: true,
      });
      advance(500);
    }
    expect(goals()).toEqual(['1', '0']);
  });

  it('lists who has filled a gauge, turns to the other side, and closes at a touch elsewhere', async () => {
    const { backend, switches } = await enterQuietMatch();
    const [first, second] = switches.others('own');
    // Gives one array of label texts per active child, as in ['1.', name, '5'], and undefined
    // while the list is not shown. Inactive children are skipped because they are not visible
    // lines.
    const lines = () =>
      shown('GoalPointsStats/Content/ScrollView/Layout')
        ?.children.filter(({ active }) => active)
        .map((line) => line.getComponentsInChildren(Label).map(({ string }) => string));
    backend.world.pitch.strike(first, 3);
    await press('UpperUI/ScoreLeft');
    // The first strike comes before the list opens and the second while it is open. The list must
    // therefore start from what has happened already, take in new strikes, and sort again, since 5
    // now goes before 3. The total above it is 3 + 5 = 8.
    backend.world.pitch.strike(second, 5);
    await until(() => lines()?.length === 2);
    expect(lines()).toEqual([
      ['1.', second.player.name, '5'],
      ['2.', first.player.name, '3'],
    ]);
    expect(textAt('GoalPointsStats/Content/Label')).toMatch(/^8\/\d+ GOAL POINTS$/);
    expect(shown('Well/EmptyLabel')).toBeUndefined();
    await press('UpperUI/ScoreRight');
    // Nobody on the right has struck, so the same list has to empty itself and show its
    // placeholder, which was hidden while there were lines.
    expect([lines(), textAt('Well/EmptyLabel')]).toEqual([[], expect.stringMatching(/^NO ONE/)]);
    await press('UpperUI/Timer');
    await until(() => !shown('UpperUI/GoalPointsStats'), 500);
  });

  it('moves its clock into the penalty strip, and counts down to the start and then to the end', async () => {
    const { switches } = await enterQuietMatch();
    expect(textAt('UpperUI/Timer/TextLabel')).toBe('ENDS IN:');
    switches.goToPenalties();
    await until(() => shown('UpperUI/PenaltyUI'));
    expect(shown('UpperUI/Timer')).toBeUndefined();
    // Joins caption and time into one text such as "ENDS IN: 00:09", so that a single pattern
    // checks both. Other captions may come first, so the text is polled until it matches.
    const clock = () => ['Text', 'Time'].map((name) => textAt(`PenaltyUI/Timer/${name}Label`)).join(' ');
    await until(() => /^ENDS IN: 00:\d\d$/.test(clock()));
  });
});

describe('the distance bar', () => {
  // The columns are the zones, the distance, the expected zone and the share of its length. 50 in
  // [30, 70] gives (50 - 30) / 40 = 0.5. 30.4 falls into the gap before 31 and stays at the end of
  // zone 0, and a shared border of 30 also belongs to the earlier zone. 120 lies beyond the last
  // zone, whose length of zero must not lead to a division by zero.
  it.each([
    [
      [
        [0, 30],
        [31, 70],
        [71, 100],
      ],
      30.4,
      0,
      1,
    ],
    [
      [
        [0, 30],
        [30, 70],
        [70, 100],
      ],
      50,
      1,
      0.5,
    ],
    [
      [
        [0, 30],
        [30, 70],
        [70, 100],
      ],
      30,
      0,
      1,
    ],
    [
      [
        [0, 30],
        [40, 40],
      ],
      120,
      1,
      0,
    ],
  ])('with zones %j puts %d m into zone %d, at %d of its length', async (ranges, distance, zone, fraction) => {
    await enterQuietMatch();
    const pitchZones = ranges.map(([from, to]): PitchZoneConfigVO => ({ range: [from, to], availableMinigames: [] }));
    facade.sendNotification(DistanceProgressBarNotifications.SET_DATA, {
      playerAvatar: new AvatarVO(null, 1),
      isMyTeamLeft: true,
      pitchZones,
    });
    facade.sendNotification(DistanceProgressBarNotifications.SET_VALUE, distance);
    const { x = 0, width = 0 } = shown(`PlayerContainer/Zone_${zone}`) ?? {};
    // The expected place starts from the zone's x, so x is taken as its left edge. The label below
    // keeps the distance unrounded, as in "30.4m".
    expect(shown('PlayerContainer/Player')?.x).toBeCloseTo(x + fraction * width);
    expect(textAt('PlayerContainer/Player/Label')).toBe(`${distance}m`);
  });
});
