import { describe, expect, test } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { playFor, requestsTo, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import { isInLobby, press, shown } from '#test/support/road';
import { currentStep, enterTutorial, isChoosingTeam, playTutorial, SKIP_BUTTON } from '#test/support/tutorial';
import { lines } from '../team/choosing';

const COMPETITIONS = ['League', 'Tournament', 'WorldCup', 'WinnersCup'];

const lockedCompetitions = () =>
  COMPETITIONS.filter((name) => matchList().header.viewData.require(`ScrollView/Mask/Content/${name}/LockIcon`).active);

const enterShortTutorial = (world = {}) =>
  enterTutorial(([first]) => [{ ...first, steps: first.steps?.slice(0, 1) }], undefined, world);

const WAYS_OUT = {
  finishes: () => playTutorial(),
  async skips() {
    await press(SKIP_BUTTON);
    await until(isChoosingTeam);
  },
};

async function joinTeam(): Promise<void> {
  await playFor(1000);
  tap(lines()[0].button);
  await until(() => isInLobby() && shown('MatchContent') && !shown('TeamSelectionLine'));
  await playFor(1500);
}

describe('in a training match', () => {
  test("the minigames panel offers the module's games, and a team's new level rebuilds no match list", async () => {
    const { recorder } = await enterTutorial();
    await playTutorial(() => currentStep() === '1.3');
    expect(recorder.bodiesOf(AvailableMinigamesNotifications.SET_DATA).at(-1)).toMatchObject({
      availableMinigames: [],
    });
    await playTutorial(() => currentStep() === '1.9');
    expect(recorder.bodiesOf(AvailableMinigamesNotifications.SET_DATA).at(-1)).toMatchObject({
      availableMinigames: ['G'],
    });

    recorder.clear();
    facade.sendNotification(TeamNotifications.TEAM_LEVEL_UPDATED, TutorialProxy.MY_TEAM_ID);
    expect(recorder.names).toContain(LobbySceneNotifications.LeaderboardRoom.UPDATE_TEAM_LEVEL);
    expect(recorder.names).not.toContain(LobbySceneNotifications.MatchScreen.UPDATE);
  });
});

describe.each(Object.entries(WAYS_OUT))('a player who %s the tutorial', (_, leave) => {
  test('finds the features open, has logged in once, and is spared the popups and the hand', async () => {
    const { recorder } = await enterShortTutorial();
    expect([lockedCompetitions(), shown('AddFriendsButton')]).toEqual([COMPETITIONS, undefined]);
    await leave();
    await joinTeam();

    expect(lockedCompetitions()).not.toContain('League');
    expect(shown('AddFriendsButton')).toBeDefined();
    expect(matchList().cards.penaltyRoom).toBeDefined();
    expect(facade.retrieveProxy(UserProxy).loginsPerformed).toBe(1);
    const afterBonus = recorder.names.slice(recorder.names.indexOf(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED));
    expect(afterBonus[0]).toBe(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED);
    expect(afterBonus).not.toContain(TutorialNotifications.POINT_AT_THING);
  });

  test('is offered the start bonus of his first match', async () => {
    const { backend } = await enterShortTutorial({ startBonus: true });
    await leave();
    expect(requestsTo(backend, '/contests/checkStartBonus')).toEqual([]);
    await joinTeam();
    const kickOff = Math.min(...facade.retrieveProxy(ContestProxy).contests.map(({ matchStart }) => matchStart));
    const timeLeft = Math.max(kickOff - engine.clock.date(), 0);
    await until(() => facade.hasMediator(MediatorNames.LIVE_MATCH_REWARD_WINDOW), timeLeft + 2000);
  });

  test('is in the season that has begun meanwhile', async () => {
    const { backend } = await enterShortTutorial();
    const seasons = facade.retrieveProxy(SeasonProxy);
    const [season, pass] = [seasons.seasonNumber, facade.retrieveProxy(GoldenBootProxy).steps];
    backend.switches.endSeason();
    await leave();
    await joinTeam();
    expect(seasons.seasonNumber).toBe(season + 1);
    expect(facade.retrieveProxy(GoldenBootProxy).steps).not.toBe(pass);
  });
});
