import { describe, expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { playFor, until } from '#test/support/backend';
import { drag, tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import { expectCountersSettled, expectPlayGoesOn } from '#test/support/minigame';
import { isInLobby, requireShown, shown } from '#test/support/road';
import { currentStep, enterTutorial, isChoosingTeam, playTutorial, SKIP_BUTTON } from '#test/support/tutorial';
import { asked, lines, myTeam, touch, type } from '../team/choosing';

describe('the whole tutorial', () => {
  test('needs the server only between modules, and leads to a joined team and its match', async () => {
    const table = await enterTutorial();
    const { backend, recorder } = table;
    const before = backend.requests.length;
    await playTutorial();
    const paths = backend.requests.slice(before).map(({ path }) => path);
    expect(paths).toEqual(['/tutorial/next', '/tutorial/next', '/team/getSample']);
    expect(recorder.names).not.toContain(DailyBonusNotifications.CHECK_TIME);
    expect([SKIP_BUTTON, 'TutorialAnnotation', 'TutorialHand'].filter(shown)).toEqual([]);
    expectCountersSettled(backend);

    // As a refill does that comes during the training.
    backend.switches.setBalance(GoodsType.STAMINA, 45);
    await touch(lines()[0].button);
    expect(myTeam()?.id).toBe(backend.switches.team.id);
    expect(recorder.bodiesOf(MonitoringNotifications.REPORT_FUNNEL_EVENT)).toContain('teamSelected');
    await playFor(1000);
    drag(matchList().cards.matches[0].viewData, { x: 0, y: 200 });
    expect(matchList().cards.viewData.y).toBeGreaterThan(0);
    matchList().cards.viewData.y = 0;
    await expectPlayGoesOn(table);
  });

  test('pays for founding a team, whose captain plays its match', async () => {
    const table = await enterTutorial();
    await playTutorial();
    await playFor(1000);
    await touch('CreateTeamButton');
    await type(table, 'NameBox', 'Night Owls');
    await type(table, 'DescriptionBox', 'We play late');
    for (let screen = 0; screen < 3; screen++) await touch('NextButton');
    await until(() => isInLobby() && !shown('NextButton'));
    expect([myTeam()?.name, table.backend.switches.team.name]).toEqual(['Night Owls', 'Night Owls']);
    await expectPlayGoesOn(table);
  });

  test("is not covered by the end of a season that the device's last player has missed", async () => {
    const { recorder } = await enterTutorial();
    facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, 9999);
    await playTutorial(() => shown('LevelUpWindow'));
    expect(recorder.names).not.toContain(SeasonNotifications.SEASON_ENDED);
  });
});

test.each([
  ['the first step', () => currentStep() === '1.1'],
  ['a shot', () => shown('Targets/Target_0')],
  ['a pass of the second module', () => shown('Target/Target_0/Target')],
])('skipping at %s leads to a team and its match', async (_, isThere) => {
  const table = await enterTutorial();
  await playTutorial(isThere);
  await playFor(1000);
  const lastStep = Number(currentStep()?.split('.')[1]) - 1;
  const button = requireShown(SKIP_BUTTON);
  tap(button);
  tap(button);
  await until(isChoosingTeam);
  await playFor(1000);
  expect(asked(table.backend, '/tutorial/skip')).toMatchObject([{ body: { lastStep } }]);
  tap(lines()[0].button);
  await until(isInLobby);
  expect(shown(SKIP_BUTTON)).toBeUndefined();
  await expectPlayGoesOn(table);
});
