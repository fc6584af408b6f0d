/*
 * Plays the ranking screens through the whole game against a simulated backend, from the lobby
 * carousel to the way back. The helpers read figures, ranks and labels from the visible nodes,
 * while the recorder and the backend's request log show what was sent. Tests change the backend's
 * world first and open a screen afterwards, so that the screen has to pick the change up. Time
 * passes only in explicit waits, which is why taps and notifications are followed by one before
 * the result is read.
 */
import { describe, expect, it } from 'vitest';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { playFor, requestsTo, until } from '#test/support/backend';
import { drag, tap } from '#test/support/engine';
import { flingTo, isInSight, openFromCarousel, rankOf, scrollingLines } from '#test/support/rankings';
import { enterQuietLobby, press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { LeaderboardRoom, MatchScreen, TournamentScreen } = LobbySceneNotifications;
const BACK = 'BackButtonContainer';

const allLines = (list: Node) => [...list.require('PinnedContainer').children, ...scrollingLines(list)];
/**
 * The active frame marks the player's own line. The result is undefined when no such line is
 * loaded, for example in an empty table.
 */
const myLine = (list: Node) => allLines(list).filter((line) => line.require('Frame').active)[0];

describe('the league', () => {
  const myFigures = () => {
    const line = myLine(requireShown('LeaderboardTab'));
    // Label texts are turned into numbers so that the figures can be compared by arithmetic.
    const [games, wins, points] = ['Games', 'Wins', 'Points'].map((name) => Number(textIn(line, `Right/Label${name}`)));
    return { rank: rankOf(line), games, wins, points };
  };
  const days = () => requireShown('ButtonScrollView/Layout').children;
  // The layout may hold children other than matches, and a match is recognised by its left team.
  const matches = () =>
    requireShown('ScheduleTab/MatchScrollView/Layout').children.filter((line) => line.find('TeamL'));
  const selectedDay = () => days().filter((day) => day.require('ActiveDayBack').active)[0];

  it('shows a won match in the table and in the schedule of the day', async () => {
    const { backend } = await enterQuietLobby();
    const { switches } = backend;
    await openFromCarousel('League');
    // The figures are taken before the round, so that the win can be measured as a difference and
    // no fixed starting table is needed.
    const before = myFigures();
    expect(textAt('Title_1/SeasonLabel')).toBe('SEASON 1');
    expect(textAt('Title_1/SeasonTimer')).toMatch(/^ENDS IN: \d+d \d+h \d+min$/);
    await press(BACK);

    switches.playRound(MatchType.LEAGUE, ContestResultType.WIN);
    // The result needs time to arrive before the league is opened again.
    await playFor(500);
    await openFromCarousel('League');
    const after = myFigures();
    // A win adds one game, one win and three points, while the rank is left out because it depends
    // on the other teams.
    expect(after).toMatchObject({ games: before.games + 1, wins: before.wins + 1, points: before.points + 3 });
    const lines = allLines(requireShown('LeaderboardTab'));
    const points = lines.map((line) => Number(textIn(line, 'Right/LabelPoints')));
    // `toSorted` returns a copy, so the shown order is compared with a descending one and not with
    // itself.
    expect(points).toEqual(points.toSorted((a, b) => b - a));
    // The index of the active medal is the place: 0, 1 and 2 for the top three, and -1 where no
    // medal is active.
    const medals = lines.map((line) => line.require('Left/Medals').children.findIndex(({ active }) => active));
    expect(medals.slice(0, 5)).toEqual([0, 1, 2, -1, -1]);

    await press('Tabs/ScheduleButton');
    expect(textIn(selectedDay(), 'CurrentDayLabel')).toBe('TODAY');
    // Either side can win, so both teams of a match are looked at before the winner's icon and
    // label are checked.
    const winners = matches()
      .flatMap((line) => [line.require('TeamL'), line.require('TeamR')])
      .filter((team) => team.require('ResultIcon').active && textIn(team, 'ResultIcon/Label') === 'WINNER');
    expect(winners.map((team) => textIn(team, 'NameGroup/NameLabel'))).toContain(switches.team.name);
  });

  it('browses the days, goes back to today, and passes on the taps on a team, a match and the rules', async () => {
    const { backend, recorder } = await enterQuietLobby();
    // With their commands removed, these notifications are still recorded but start nothing, so
    // the league stays open for the next taps.
    for (const name of [
      MatchScreen.TEAM_INFO_CLICKED,
      MatchScreen.MATCH_INFO_CLICKED,
      TournamentScreen.MATCH_PLAY_CLICKED,
    ])
      facade.removeCommand(name);
    await openFromCarousel('League');
    await press('LeaderboardScreen/InfoButton');
    tap(allLines(requireShown('LeaderboardTab'))[0]);
    expect(recorder.bodiesOf(MatchScreen.MATCH_INFO_CLICKED)).toEqual([MatchType.LEAGUE]);
    expect(recorder.bodiesOf(MatchScreen.TEAM_INFO_CLICKED)).toEqual([
      facade.retrieveProxy(LeaderboardProxy).leagueList?.[0].teamId,
    ]);

    await press('Tabs/ScheduleButton');
    // The index is kept, since the test comes back to the same day after leaving the tab.
    const today = days().indexOf(selectedDay());
    tap(days()[today + 1]);
    await playFor(800);
    expect(textIn(selectedDay(), 'OtherDayLabel')).toBe('TOMORROW');
    // None of tomorrow's matches may have lost its time display.
    expect(matches().map((line) => line.require('TimeGroup').active)).not.toContain(false);
    await press('Tabs/RankingButton');
    await press('Tabs/ScheduleButton');
    // Switching to the ranking and back must drop the choice of tomorrow and select today again.
    expect(selectedDay()).toBe(days()[today]);

    const view = requireShown('ScheduleTab/MatchScrollView');
    const [mine] = matches().filter((line) => line.require('TapToPlayLabel').active);
    // The match to play may lie below the visible part, so the view is dragged in steps until it
    // can be tapped.
    while (!isInSight(mine, view)) drag(view, { x: 0, y: 300 }, 3000);
    // The view gets time to come to rest, or the tap could meet a list still moving.
    await playFor(1500);
    tap(mine);
    expect(recorder.bodiesOf(TournamentScreen.MATCH_PLAY_CLICKED)).toEqual([backend.switches.match.id]);
  });

  it('shows a match in the schedule live from its kick-off on', async () => {
    await enterQuietLobby();
    await openFromCarousel('League');
    await press('Tabs/ScheduleButton');
    // The node is kept from before the kick-off, so the wait proves that the open schedule updates
    // in place.
    const mine = matches().filter((line) => line.require('TapToPlayLabel').active)[0];
    expect(mine.require('TimeGroup').active).toBe(true);
    await until(() => mine.require('ScoreGroup/LiveIcon').activeInHierarchy, 600_000);
  });

  it('opens empty behind the reconnect message when its first table fails', async () => {
    const { backend } = await enterQuietLobby();
    // The fault is set before the room is opened, so that it meets the first table request.
    backend.faults.fail('/leaderboard/teamGlobal', -1);
    facade.sendNotification(LeaderboardRoom.OPEN_CLICKED, MatchType.LEAGUE);
    // Both must be shown together: the message does not replace the screen, which opens with no
    // lines.
    await until(() => shown('MessagePopup') && shown('LeaderboardTab'));
    expect(allLines(requireShown('LeaderboardTab'))).toEqual([]);
  });

  it('has a national championship under its own title', async () => {
    const { backend } = await enterQuietLobby();
    facade.sendNotification(LeaderboardRoom.OPEN_CLICKED, MatchType.NATIONAL_CHAMPIONSHIP);
    await until(() => shown('Title_2'));
    // The two championships share a screen, so the league's title has to be gone as well.
    expect(shown('Title_1')).toBeUndefined();
    expect(textIn(myLine(requireShown('LeaderboardTab')), 'Center/LabelName')).toBe(backend.switches.team.name);
  });
});

it.each([
  ['LeaderboardGlobal', 'GlobalLeaderboardScreen', '/leaderboard/globalTeamRange'],
  ['GoldenBoot', 'GoldenBootScreen/Leaderboard', '/goldenBoot/leaderboardRange'],
])('%s is flung from my line to both ends without a jump or a gap', async (entry, path, rangePath) => {
  const { backend } = await enterQuietLobby();
  // My own player is spared whatever the index, because the list has to open at that line.
  const { seasons, goldenBoot } = backend.world;
  // One player in eight keeps both ends many pages away, and the test short.
  for (const [index, player] of goldenBoot.ranking().entries())
    if (index % 8 > 0 && player !== backend.switches.me) backend.world.state.players.delete(player.id);
  await openFromCarousel(entry);
  if (entry === 'GoldenBoot') await press('Tabs/RankingTab');
  const list = requireShown(path);
  await playFor(50);
  expect(isInSight(myLine(list), list.require('ScrollView'))).toBe(true);

  // With 133 entries, the limit below would be (133 - 23) / 11 + 2 = 12 requests.
  const size = (entry === 'GoldenBoot' ? goldenBoot.ranking() : seasons.globalRanking()).length;
  // Rank 4 is the upper end of the scrolling part, since the top three are pinned.
  await flingTo(list, 4);
  await flingTo(list, size);
  // Nothing is fetched twice: the first page holds 23 ranks, and each end may have a short range.
  expect(requestsTo(backend, rangePath).length).toBeLessThanOrEqual((size - 23) / 11 + 2);
  await press(BACK);
  // A single press on the back button has to lead to the lobby, with no back button left and input
  // allowed.
  expect([!!shown('MatchSelection'), shown(BACK), isAllowed()]).toEqual([true, undefined, true]);
});

describe('the global ranking', () => {
  it("is fetched again only after a team's level has changed", async () => {
    const { backend } = await enterQuietLobby();
    const fetches = () => requestsTo(backend, '/leaderboard/globalTeamRanking').length;
    // Entering the lobby may already have fetched the ranking, so requests are counted from here.
    const before = fetches();
    facade.retrieveProxy(LeaderboardProxy).globalLeaderboardUpdated = true;
    backend.switches.team.wins = 777;
    // The first visit has to fetch because the flag is raised; the second shows the same 777 wins
    // without another request.
    for (let visit = 0; visit < 2; visit++) {
      await openFromCarousel('LeaderboardGlobal');
      expect(textIn(myLine(requireShown('GlobalLeaderboardScreen')), 'Right/LabelWins')).toBe('777');
      await press(BACK);
    }
    expect(fetches()).toBe(before + 1);
  });

  it('opens once, however often it is tapped while a return from the background is caught up with', async () => {
    const { backend } = await enterQuietLobby();
    facade.retrieveProxy(LeaderboardProxy).globalLeaderboardUpdated = true;
    // The answer is held back until `answer` is called, which keeps the first opening pending
    // through the resume and the second tap.
    const answer = backend.faults.answerLate('/leaderboard/globalTeamRanking');
    const open = () => facade.sendNotification(LobbySceneNotifications.LeaderboardGlobal.OPEN_CLICKED);
    open();
    facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    await playFor(1500);
    open();
    answer();
    await until(() => shown('GlobalLeaderboardScreen') && isAllowed());
    await press(BACK);
    // One press back is enough only if the two taps opened a single screen.
    expect([!!shown('MatchSelection'), shown(BACK)]).toEqual([true, undefined]);
  });

  it('goes on paging after an input block has refused a range', async () => {
    await enterQuietLobby();
    await openFromCarousel('LeaderboardGlobal');
    const list = requireShown('GlobalLeaderboardScreen');
    const first = rankOf(scrollingLines(list)[0]);
    // A short, quick drag sends the list towards lower ranks, and the block is added before the
    // range can be taken in.
    drag(list.require('ScrollView'), { x: 0, y: -500 }, 80);
    facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO('other'));
    await playFor(3000);
    // An unchanged first rank shows that no page was added while input was blocked.
    expect(rankOf(scrollingLines(list)[0])).toBe(first);
    // The block is removed by the same name under which it was added.
    facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, 'other');
    // Five ranks above the first loaded one lie outside the window, so reaching them takes a new
    // range.
    await flingTo(list, first - 5);
  });
});
