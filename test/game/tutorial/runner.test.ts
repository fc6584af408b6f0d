import { describe, expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { TutorialActionJson, TutorialModuleJson } from '#game/model/network/wire/tutorial';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { enterMatch, hint, leaveMatch, lesson, say, scroll, steps } from '#server/world/tutorial/storyboard';
import { playFor, until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { matchList } from '#test/support/match';
import { press, requireShown, shown } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { currentStep, enterTutorial, isChoosingTeam, playTutorial, SKIP_BUTTON } from '#test/support/tutorial';
import { asked, runningScenarios } from '../team/choosing';

const { CENTER } = TutorialAnnotationPosition;
const PING_PERIOD = 300_000;

const enterOnly = (...list: TutorialActionJson[][]) =>
  enterTutorial(([first]) => [{ ...first, steps: steps(...list) }]);
const welcome = say(lesson('welcome', CENTER));
const enter = enterMatch(hint('enterMatch1st', CENTER));
const contests = () => facade.retrieveProxy(ContestProxy);

describe('a module', () => {
  test('lists its training matches alone, with the line-ups and start positions that it names', async () => {
    const { backend } = await enterTutorial(([first, { enemyTeam }]) => {
      const match = [undefined, -5, 9999].map((startPosition, index) => ({
        ...first.match?.[1],
        ...{ id: index + 1, formation: 2, playersL: 9, playersR: 2, startPosition, availableMinigames: [] },
      }));
      return [{ ...first, enemyTeam, match }];
    });
    const { id } = backend.switches.me;
    const segments = contests().contests.map(({ segments }) => segments[0]);
    const { pitchLength } = facade.retrieveProxy(PitchProxy);
    expect(segments.map((each) => each.getParticipantData(true, id)?.getScore(1))).toEqual([0, 0, pitchLength]);
    expect(segments[0].participantsL.map(({ emoji }) => Boolean(emoji))).toEqual([false, true, true, true, true]);
    expect(segments[0].participantsR).toHaveLength(2);
    expect(facade.retrieveProxy(TeamProxy).getMyTeam()).toMatchObject({ name: 'HOSTS', level: 5 });
    expect(matchList().cards.matches.map(({ isFirstActive }) => isFirstActive)).toEqual([true, false, false]);
  });

  test('is played past whatever it lacks', async () => {
    const incomplete = [...Object.values(TutorialActionType), 'dance']
      .filter((type) => type !== TutorialActionType.BACK_TO_LOBBY)
      .map((type) => ({ type }));
    const modules = [
      { module: 1 },
      { module: 2, match: [{ id: 2 }], steps: [{ stepId: 4 }, { stepId: 7, actions: incomplete }] },
    ] as TutorialModuleJson[];
    const { backend, recorder } = await enterTutorial(() => modules);
    await until(isChoosingTeam);
    const reported = recorder.bodiesOf<string>(MonitoringNotifications.REPORT_FUNNEL_EVENT);
    expect(reported.filter((event) => event.startsWith('tutorial'))).toEqual([
      'tutorialStep_module_2_step_4',
      'tutorialStep_module_2_step_7',
      'tutorialCompleted',
    ]);
    expect(asked(backend, '/tutorial/next')).toHaveLength(2);
  });

  test('is not reported twice while the next is on its way, and can be skipped meanwhile', async () => {
    const { backend } = await enterOnly([say(hint('welcome', CENTER))], [welcome]);
    const release = backend.faults.answerLate('/tutorial/next');
    await playTutorial(() => currentStep() === undefined);
    facade.sendNotification(TutorialNotifications.START_TUTORIAL_MODULE);
    tap(requireShown(SKIP_BUTTON));
    release();
    await until(() => shown('TeamSelectionLine') && !shown('MainContent'));
    expect(asked(backend, '/tutorial/next')).toHaveLength(1);
    expect(asked(backend, '/tutorial/skip')).toMatchObject([{ body: { lastStep: 2 } }]);
  });

  test('that ends on the pitch leads to the team list all the same', async () => {
    await enterOnly([enter], [welcome]);
    await playTutorial();
    await playFor(2000);
    expect([shown('GoButton/Button'), isChoosingTeam()]).toEqual([undefined, true]);
  });
});

describe('the actions', () => {
  test('point at Play after three seconds, and lead into the match and out again', async () => {
    await enterOnly([enter], [welcome], [leaveMatch(), welcome]);
    await playFor(2800);
    expect(shown('TutorialHand')).toBeUndefined();
    await playFor(400);
    expect(shown('TutorialHand')).toBeDefined();

    await playTutorial(() => currentStep() === '1.2');
    expect(contests()).toMatchObject({ currentMatchId: 'trainingMatch_1', currentSegmentId: 0 });
    await playFor(3500);
    expect([shown('TutorialHand'), runningScenarios()]).toEqual([undefined, ['tutorialScenario']]);

    await playTutorial(() => currentStep() === '1.3');
    expect([shown('GoButton/Button'), matchList().cards.matches.length]).toEqual([undefined, 1]);
  });

  test('scroll the list with input blocked', async () => {
    const { DOWN, UP } = TutorialScrollLobbyDirection;
    const jump = { ...scroll(UP), scrollLobby: { direction: UP, instant: true } };
    await enterOnly([scroll(DOWN)], [welcome], [jump], [welcome]);
    await playFor(500);
    expect([currentStep(), isAllowed()]).toEqual(['1.1', false]);
    await until(() => currentStep() === '1.2', 700);
    expect(matchList().cards.viewData.y).toBeGreaterThan(500);
    await playTutorial(() => currentStep() === '1.4');
    expect(matchList().cards.viewData.y).toBe(0);
  });

  test.each([false, true])('outlast the bubble that a level-up closes (waitDisappear: %s)', async (waitDisappear) => {
    const { backend } = await enterTutorial(([first]) => {
      const levelUp = first.steps?.flatMap(({ actions }) => actions).find((action) => action?.levelUpData);
      const standing = say({ ...hint('welcome', CENTER), waitDisappear });
      return [{ ...first, steps: steps(levelUp ? [standing, levelUp] : [], [welcome]) }];
    });
    await playFor(2000);
    expect(currentStep()).toBe('1.1');
    const energy = balanceOf(GoodsType.STAMINA);
    expect(energy).toBeGreaterThan(backend.switches.balance(GoodsType.STAMINA));
    await press('LevelUpWindow/Body/Layout/OkButton');
    await until(() => currentStep() === '1.2');
    expect(shown('LevelUpWindow')).toBeUndefined();
  });
});

test('the session is checked every five minutes, across modules, until the tutorial ends', async () => {
  const { backend } = await enterTutorial((modules) => modules.map((each) => ({ ...each, steps: steps([welcome]) })));
  const pingsAfter = async (time: number) => {
    sleep(time);
    await playFor(100);
    return asked(backend, '/tutorial/sessionCheck').length;
  };
  expect(await pingsAfter(PING_PERIOD - 1000)).toBe(0);
  expect(await pingsAfter(1000)).toBe(1);
  await playTutorial(() => currentStep() === '2.1');
  expect(await pingsAfter(PING_PERIOD - 1000)).toBe(2);
  expect(await pingsAfter(10_000)).toBe(2);
  await playTutorial();
  expect(await pingsAfter(PING_PERIOD)).toBe(2);
});
