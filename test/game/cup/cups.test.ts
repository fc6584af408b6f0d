/*
 * Follows cups through their two kinds of screen: one with groups and a playoff, and that of the
 * national cup with its three round buttons. The server's switches play rounds, finish or close a
 * cup, and the tests read days, tables and match lines from the screen. For cases that need exact
 * times they send cup data to the facade themselves, and then the notification that makes the
 * screen redraw from it. One test goes from the schedule into a match and back.
 */
import { describe, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { CupNotifications } from '#game/constants/cup/CupNotifications';
import { GroupPlayoffNotifications } from '#game/constants/cup/GroupPlayoffNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { NetworkError } from '#game/model/network/NetworkError';
import type { ScheduleMatchVO } from '#game/model/schedule/vo/ScheduleMatchVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import { playFor, requestsTo, until } from '#test/support/backend';
import { liveAheadOfUtc } from '#test/support/calendar';
import { centerOf, drag, sleep, tap } from '#test/support/engine';
import { expectNothingLeft } from '#test/support/minigame';
import { openFromCarousel } from '#test/support/rankings';
import { enterQuietLobby, press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { playTurn } from '#test/support/turn';

const { TournamentScreen, GroupPlayoffScreen } = LobbySceneNotifications;
const BACK = 'BackButtonContainer';
const { MS_PER_DAY: DAY, MS_PER_HOUR: HOUR } = TimeUtils;

const days = () => requireShown('ScheduleDates/ButtonScrollView/Layout').children;
/**
 * Joins all marked days, so two marked at once would show up in the text.
 */
const selectedDay = () =>
  days()
    .filter((day) => day.require('Active').active)
    .map((day) => `${textIn(day, 'Active/TopLabel')}|${textIn(day, 'Active/MainLabel')}`)
    .join();
const schedule = () => requireShown('MatchScrollView/Layout').children;
const tableNames = () =>
  requireShown('TabGroup/Leaderboard/ScrollView/Layout').children.map((line) => textIn(line, 'Center/LabelName'));

describe('a cup with groups', () => {
  it('is followed from its groups to its final', async () => {
    const { switches } = await enterQuietLobby();
    switches.playRound(MatchType.WORLD_CUP, ContestResultType.WIN);
    await playFor(500);
    await openFromCarousel('WorldCup');
    // One round has been played, so the screen opens on the second and not on the first.
    expect([tableNames().length, selectedDay(), textAt('PlayoffRound/Label')]).toEqual([
      4,
      expect.stringMatching(/^ROUND 2\|[A-Z]{3} \d+$/),
      'ROUND 1/8',
    ]);
    expect(textAt('Leaderboard/ScrollView/Layout/GroupTeamMyLine/Right/PtsLabel')).toBe('3');
    const trophy = requireShown('TopHeader/HeaderContainer/CupIcon').requireComponent(Sprite).spriteFrame;
    expect(trophy?.path).toBe(AssetsNames.getPlayerSeasonTrophyIcon(MatchType.WORLD_CUP, 1));
    tap(days()[0]);
    expect(selectedDay()).toMatch(/^ROUND 1/);
    // Four teams in the group make two games a round, and both have a score by now.
    expect(schedule().filter((line) => line.find('Layout/ScoreGroup')?.active)).toHaveLength(2);

    await press('Tabs/PlayoffButton');
    expect(days().map((day) => textIn(day, 'Normal/MainLabel'))).toEqual(['1/8', '1/4', '1/2', 'FINAL', 'RESULTS']);
    // The groups are not decided yet, so the playoff has lines without known teams.
    expect(textIn(schedule()[0], 'TeamL/NameGroup/NameLabel')).toBe('OPPONENT PENDING');
    expect(shown('GroupsButtonDropdown')).toBeUndefined();
    await press(BACK);

    switches.finishCup(MatchType.WORLD_CUP, ContestResultType.WIN);
    await playFor(500);
    await openFromCarousel('WorldCup');
    expect([selectedDay(), textAt('Status/Label')]).toEqual([expect.stringMatching(/RESULTS$/), 'COMPLETED']);
    expect(schedule().map((line) => textIn(line, 'PlaceLabel'))).toEqual(['1ST', '2ND', '3RD']);
    expect(
      schedule()[0]
        .getComponentsInChildren(Label)
        .map(({ string }) => string),
    ).toContain(switches.team.name);
    tap(days()[3]);
    // The final's day has two games, each after a line that has no teams.
    expect(schedule().map((line) => !!line.find('TeamL'))).toEqual([false, true, false, true]);
  });

  it.each([
    ['Tournament', '/cup/group', 'ScrollView/Mask/Content'],
    ['WorldCup', '/worldCup/group', 'DropdownContent'],
  ])('%s fetches another group once, and closes its dropdown at a touch elsewhere', async (entry, path, list) => {
    const { backend } = await enterQuietLobby();
    await openFromCarousel(entry);
    const own = textAt('GroupContainer/GroupLabel');
    const entries = () => requireShown(`GroupsButtonDropdown/${list}`).children;
    // Both passes choose the same foreign group. The first fetches it, the second has to do
    // without a request, hence the count of 1 below.
    for (const _time of [1, 2]) {
      await press('GroupContainer');
      await playFor(50);
      // Only the player's own group carries an avatar in the list, also while another group is
      // shown.
      expect(
        entries()
          .filter((each) => each.require('Avatar').children.length > 0)
          .map((each) => textIn(each, 'Label')),
      ).toEqual([own]);
      const [other] = entries().filter((each) => textIn(each, 'Label') !== own);
      const name = textIn(other, 'Label');
      tap(other);
      // The new label alone is not enough: the next pass presses again, so input has to be allowed
      // too.
      await until(() => textAt('GroupContainer/GroupLabel') === name && isAllowed());
    }
    expect([requestsTo(backend, path).length, shown('YourTeamIcon'), shown('DropdownContent')]).toEqual([
      1,
      undefined,
      undefined,
    ]);
    expect(tableNames()).not.toContain(backend.switches.team.name);

    await press('GroupContainer');
    // One touch does both: it closes the open list and still reaches the day underneath.
    tap(days()[1]);
    expect([shown('DropdownContent'), selectedDay()]).toEqual([undefined, expect.stringMatching(/^ROUND 2/)]);
  });

  it('shows a refused or empty room as a cup that will start soon', async () => {
    const { switches } = await enterQuietLobby();
    const state = () =>
      ['TournamentUnavailableLabel', 'HeadInfoContainer', 'MessagePopup'].map((name) => !!shown(name));
    await openFromCarousel('Tournament');
    expect([state(), shown('Status')]).toEqual([[false, true, false], undefined]);
    // Stands for a refused room. The data goes in first, because the update below only redraws
    // what is held.
    facade.sendNotification(GroupPlayoffNotifications.HANDLE_RESPONSE, null);
    facade.sendNotification(GroupPlayoffScreen.UPDATE);
    expect([state(), textAt('Status/Label')]).toEqual([[true, false, false], 'COMING SOON']);
    await press(BACK);
    switches.closeCup(MatchType.WINNERS_CUP);
    await openFromCarousel('WinnersCup');
    await press('Tabs/GroupButton');
    expect([state(), tableNames()]).toEqual([[true, false, false], []]);
  });

  it('draws times, technical wins and the Play button, with dates for a phone far from UTC', async () => {
    // At 14 hours ahead of UTC, 7 March 23:30 UTC is already 8 March 13:30 on the phone, so the
    // two dates on the screen differ.
    liveAheadOfUtc(14);
    await enterQuietLobby();
    await openFromCarousel('WorldCup');
    await press('Tabs/PlayoffButton');
    const now = TimeUtils.currentTime();
    // Months count from 0 here, so 2 is March.
    const timestamp = Date.UTC(2099, 2, 7, 23, 30);
    const team = facade.retrieveProxy(TeamProxy).getMyTeam() ?? null;
    const match = (start: number, more: Partial<ScheduleMatchVO>) => ({
      matchStart: start,
      matchEnd: start + 59_000,
      teamL: team,
      teamR: team,
      finished: false,
      ...more,
    });
    // One line for each state: a game under way, a technical win an hour ahead, one a day ahead
    // that lacks its left team, and a game far in the future.
    const matches = [
      match(now, { matchId: 'unheld' }),
      match(now + HOUR, { result: ContestResultType.WIN }),
      match(now + DAY, { result: ContestResultType.LOSS, teamL: null }),
      match(timestamp, {}),
    ];
    facade.sendNotification(CupNotifications.HANDLE_GET_INFO, { rounds: [{ timestamp, matches }], standing: [] });
    facade.sendNotification(GroupPlayoffScreen.UPDATE_PLAYOFF_SCREEN);
    const [live, walkover, bye, later] = schedule();
    // The day button keeps the UTC day of the round, the match line shows the date where the phone
    // is.
    expect([selectedDay(), textIn(later, 'StartTimeContent/Date')]).toEqual(['MAR 7|FINAL', 'MARCH 08']);
    // The running game counts down to its end, 59 s after its start.
    expect(textIn(live, 'Timer/TimerContainerEndsIn/TimerValue')).toBe('00:59');
    // Games still ahead count down to their start: an hour is written in minutes and seconds, a
    // whole day in hours and minutes.
    expect([walkover, bye].map((line) => textIn(line, 'Timer/TimerContainerStartsIn/TimerValue'))).toEqual([
      '60:00',
      '24h 0min',
    ]);
    expect(
      [walkover, bye].flatMap((line) => ['L', 'R'].map((side) => textIn(line, `Team${side}/NameGroup/NameLabel`))),
    ).toEqual([team?.name, team?.name, '', team?.name]);
    // Only the started game offers Play; a result already set or a start ahead rules it out.
    expect(schedule().map((line) => line.require('Layout/Button').active)).toEqual([true, false, false, false]);

    await playFor(50);
    tap(live.require('Layout/Button'));
    await playFor(1000);
    // The id 'unheld' is in the schedule but not among the player's matches, so the tap must not
    // enter it.
    expect(facade.retrieveProxy(ContestProxy).currentMatchId).toBeUndefined();
    // Goes past the end at 59 s; the short play after it lets the open line change to its ended
    // state.
    sleep(60_000);
    await playFor(1100);
    expect(live.require('Timer/TimerContainerEnded').active).toBe(true);
  });
});

it.each([
  ['a group', MatchType.WORLD_CUP, GroupPlayoffScreen, 'Layout/Button'],
  ['the national cup', MatchType.NATIONAL_CUP, TournamentScreen, 'TapToPlayLabel'],
] as const)('leads from the schedule of %s into the match, and back to the list', async (_, cup, screen, button) => {
  const { backend } = await enterQuietLobby();
  const { world, switches } = backend;
  const booking = world.calendar.ahead(switches.team).find(({ room }) => room.competition === cup);
  if (!booking) expect.unreachable('The team has no game in this cup');
  // Moves the round to the present before the game is staged, so that it can be played at once.
  booking.round.start = world.now;
  world.timetable.stage([booking]);
  await playFor(1000);
  facade.sendNotification(screen.OPEN_CLICKED, cup);
  await until(() => shown(button) && isAllowed());
  // The own match may stand below the edge of the list.
  for (let drags = 0; drags < 10 && centerOf(requireShown(button)).y < 300; drags++) {
    drag({ x: 540, y: 400 }, { x: 0, y: 300 }, 600);
    await playFor(1000);
  }
  await press(button);
  await until(() => shown('GoButton/Button'), 5000);
  expect(facade.retrieveProxy(ContestProxy).currentMatchId).toBe(booking.fixture.id);
  await playTurn(backend, 'LLC');
  await press(BACK);
  await until(() => shown('MatchSelection'), 5000);
  // Checked only when the list is back, as leaving the match has to clear up after itself.
  expectNothingLeft();
});

describe('the national cup', () => {
  const buttons = () =>
    ['Left', 'Center', 'Right'].map((place) =>
      `${textAt(`${place}Button/RoundLabel`)} ${textAt(`${place}Button/DayLabel`)}`.trim(),
    );
  const lines = () => requireShown('TournamentScreen/Content/ScrollView/Layout').children;

  async function open(): Promise<void> {
    facade.sendNotification(TournamentScreen.OPEN_CLICKED, MatchType.NATIONAL_CUP);
    await until(() => shown('TournamentScreen'));
  }

  it('opens on its current round, and on its results once it is over', async () => {
    const { switches } = await enterQuietLobby();
    await open();
    // The left button is blank because no round lies before the first.
    expect(buttons()).toEqual(['', expect.stringMatching(/^1\/\d+ CURRENT$/), expect.any(String)]);
    await press(BACK);
    switches.finishCup(MatchType.NATIONAL_CUP, ContestResultType.WIN);
    await playFor(500);
    await open();
    // The results follow the final as a place of their own, with nothing to the right of them.
    expect(buttons().slice(1)).toEqual(['FINAL RESULTS', '']);
    expect(lines().map((line) => textIn(line, 'PlaceLabel'))).toEqual(['1ST', '2ND', '3RD']);
    expect(lines().map((line) => line.require('TeamHeader/LogoGlow').active)).toEqual([true, false, false]);
    // One step back from the results leads to the final's day, again with two games.
    await press('Content/LeftButton');
    expect(lines().filter((line) => line.find('TeamL'))).toHaveLength(2);
    await press('TournamentScreen/Header/InfoButton');
    await until(() => shown('RulesPage'));
  });

  // The rounds are on 30 December, 1 and 2 January. On 31 December the next day's round reads NEXT
  // and the one after it shows its date; on 2 January that last one reads COMPLETED. Comparing
  // days and months without the year would put 1 January before 31 December.
  it.each([
    ['2030-12-31T22:00Z', ['1/4 PREVIOUS', '1/2 NEXT', 'FINAL JANUARY 02']],
    ['2031-01-02T01:00Z', ['1/4 PREVIOUS', '1/2 PREVIOUS', 'FINAL COMPLETED']],
  ])('tells past from future across the new year, at %s', async (now, expected) => {
    await enterQuietLobby();
    await open();
    // Set after the screen has opened, so that only the redraw below sees the made-up time.
    vi.spyOn(engine.clock, 'date').mockReturnValue(Date.parse(now));
    const rounds = ['2030-12-30', '2031-01-01', '2031-01-02'].map((day) => ({
      timestamp: Date.parse(day),
      matches: [],
    }));
    facade.sendNotification(CupNotifications.HANDLE_GET_INFO, { rounds, standing: [] });
    facade.sendNotification(TournamentScreen.UPDATE);
    // Chooses the middle one of the three rounds, so that each button has a round to show.
    facade.sendNotification(TournamentScreen.DAY_BUTTON_CLICKED, 1);
    expect([buttons(), textAt('TopBack/DayLabel')]).toEqual([expected, 'JANUARY 01']);
  });

  it('shows a bye as a win of the team that goes through', async () => {
    const { switches } = await enterQuietLobby();
    switches.playRound(MatchType.NATIONAL_CUP);
    await open();
    facade.sendNotification(TournamentScreen.DAY_BUTTON_CLICKED, 0);
    const byes = lines().filter((line) => line.find('TeamR/UnknownTeamAvatar')?.active);
    // A set folds equal scores into one, and it also fails when there is no bye at all, since an
    // empty set differs from this one.
    expect(new Set(byes.map((line) => textIn(line, 'ScoreGroup/ScoreLabel')))).toEqual(new Set(['1 : 0']));
  });

  it('is empty without a message when it is closed, and with one after any other failure', async () => {
    const { switches } = await enterQuietLobby();
    switches.closeCup(MatchType.NATIONAL_CUP);
    await open();
    // A closed cup is an expected answer: the list is empty and no popup opens.
    expect([buttons(), !!shown('EmptyListLabel'), !!shown('MessagePopup')]).toEqual([
      ['', 'FINAL RESULTS', ''],
      true,
      false,
    ]);
    // The code -1 is some other failure, and that one has to be told to the player.
    facade.sendNotification(CupNotifications.HANDLE_GET_INFO_ERROR, { code: -1 } as NetworkError);
    await until(() => shown('MessagePopup'));
  });
});
