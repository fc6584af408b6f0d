/*
 * Checks the lobby's match list from two sides: the list data built from the contests that the
 * proxy holds, and the cards, column and competition carousel drawn from such data. The first
 * group fills the proxy, asks for an update and reads the list that is sent; the others mostly
 * send a made-up list and look at the nodes. Time moves only as far as a test advances it, apart
 * from what the helpers themselves need. The recorder from the lobby entry is shared, and it is
 * cleared where a test must tell new notifications from old ones.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { LobbyMatchListVO } from '#game/model/lobby/vo/LobbyMatchListVO';
import type { LobbyQuickMatchViewVO } from '#game/model/lobby/vo/LobbyQuickMatchViewVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { countdownText } from '#game/utils/durationTexts';
import { TimeParser } from '#game/utils/TimeParser';
import { startGameBackend } from '#test/support/backend';
import { advance, canvas, drag, tap } from '#test/support/engine';
import { matchList, matchScreen } from '#test/support/match';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { enterLobby, requireShown, shown } from '#test/support/road';
import { DAY, HOUR, MINUTE, match, SECOND, textsIn } from './records';

const { MatchScreen, GoldenBoot, GroupPlayoffScreen, LeaderboardGlobal, LeaderboardRoom } = LobbySceneNotifications;

let recorder: NotificationRecorder;

// The frames of these tests never wait for the network, so no push comes between a record and its check.
beforeEach(async () => {
  ({ recorder } = await enterLobby(await startGameBackend()));
});

/**
 * Reads the nodes afresh at each call, from the top of the column down. Day headings and special
 * cards count too, so an index here is not the index of a match.
 */
const cards = () => matchList().cards.viewData.children;

/**
 * Fills the parts that a test leaves out with an empty list, sends it and advances once so that
 * the nodes follow. What the test passes comes last and wins, even over the title.
 */
function show(list: Partial<LobbyMatchListVO>): void {
  const empty = { matches: [], quickMatches: [], penaltyGame: null, tutorialLockedMatch: null, features: [] };
  facade.sendNotification(MatchScreen.SET_DATA, { ...empty, title: { time: DAY }, seasonEnding: false, ...list });
  advance();
}

/**
 * The match lasts five seconds: with a start in 3 seconds it is open from second 3 to second 8.
 * Both times can still be replaced through the last argument.
 */
function quickMatch(startsIn: number, rest: Partial<LobbyQuickMatchViewVO> = {}): LobbyQuickMatchViewVO {
  const startTs = engine.clock.date() + startsIn;
  const teams = { teamL: 'L', teamR: 'R', onlineL: 2, onlineR: 3 };
  return {
    matchId: 'q',
    startTs,
    finishTs: startTs + 5 * SECOND,
    ...teams,
    rewardAvailable: true,
    xpBonus: 0,
    ...rest,
  };
}

/** What a tap sends, with the commands held back so that nothing opens over the list. */
function sentByTap(path: string): [string, unknown][] {
  facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO('test'));
  // Cleared after the block is requested, so that the request itself does not show up in the
  // result. The block is not lifted here.
  recorder.clear();
  tap(shown(path) ?? expect.unreachable(`"${path}" is not shown`));
  return recorder.sent.map(({ name, body }) => [name, body]);
}

describe('the list that the models give', () => {
  // Builds a real contest object with a team id that belongs to no known team, then lets the
  // test's own values override the defaults.
  const contest = (matchId: string, rest: Partial<ContestVO> = {}) =>
    Object.assign(new ContestVO(), { matchId, matchType: MatchType.LEAGUE, matchStart: 7, teamId: 'nobody' }, rest);

  // Returns the first list on record, so the record has to be cleared before a later list can be
  // read the same way.
  function listOf(...contests: ContestVO[]): LobbyMatchListVO {
    facade.retrieveProxy(ContestProxy).setContests(contests);
    facade.sendNotification(MatchScreen.UPDATE);
    return recorder.bodiesOf<LobbyMatchListVO>(MatchScreen.SET_DATA)[0];
  }

  it('lists rewards that wait and the last results, and forgets older ones when a match ends', () => {
    // When the last match ends without a reward, five finished ones have nothing due: oldest,
    // older, old, recent and last. The newest four stay and the oldest goes. The one with a
    // waiting reward is kept besides these four, and the hidden one takes up no place.
    const past = ['oldest', 'older', 'old', 'recent'].map((id) => contest(id, { finished: true }));
    const claimed = contest('claimed', { finished: true, hidden: true });
    listOf(contest('won', { finished: true, hasReward: true }), ...past, claimed, contest('last'));
    recorder.clear();
    facade.sendNotification(ContestNotifications.CONTEST_FINISHED, {
      contestId: 'last',
      hasReward: false,
      segments: [],
    });
    const [{ matches }] = recorder.bodiesOf<LobbyMatchListVO>(MatchScreen.SET_DATA);
    expect(matches.map(({ id }) => id)).toEqual(['won', 'older', 'old', 'recent', 'last']);
    // The claimed contest leaves the proxy itself, not just the list.
    expect(facade.retrieveProxy(ContestProxy).getContest('claimed')).toBeUndefined();
  });

  it("holds the team's matches, and marks the first that is not finished", () => {
    // Hidden, quick and training contests drop out. The finished one stays but cannot be the first
    // active, so the mark falls on the next, whose group type is turned into the type of the whole
    // cup.
    const { matches, quickMatches } = listOf(
      contest('claimed', { finished: true, hidden: true }),
      contest('over', { finished: true }),
      contest('quick', { matchType: MatchType.QUICK_MATCH }),
      contest('trainingMatch_1'),
      contest('next', { matchType: MatchType.WORLD_CUP_GROUP }),
      contest('later'),
    );
    expect(matches).toMatchObject([
      { id: 'over', firstActive: false },
      { id: 'next', firstActive: true, matchType: MatchType.WORLD_CUP },
      { id: 'later', firstActive: false },
    ]);
    expect(quickMatches, 'the announced one has lost its contest').toEqual([]);
    // Counted within the shown list: the finished match has index 0, so the first playable one has
    // 1.
    expect(matchScreen().firstPlayableMatchIndex).toBe(1);
  });

  it('does without the team and the segments of a contest', () => {
    const [{ teamL, timeEnd }] = listOf(contest('bare')).matches;
    // With no segments to take an end from, the end falls back to the start, here 7. A team that
    // is not found yields its id with an empty name.
    expect({ teamL, timeEnd }).toMatchObject({ teamL: { id: 'nobody', name: '', isMyTeam: false }, timeEnd: 7 });
  });

  it('holds only the trainings during the tutorial, all but the first one locked', () => {
    facade.retrieveProxy(TutorialProxy).setTutorialActive(true);
    listOf(
      contest('real'),
      ...[1, 2].map((tutorialModule) => contest(`trainingMatch_${tutorialModule}`, { tutorialModule })),
    );
    // The list has only been sent so far, and the cards are read from the nodes.
    advance();
    const [first, second, last] = cards().map(textsIn);
    expect(first).toEqual(expect.arrayContaining(['TRAINING 1', 'TRAINING', '-']));
    expect(first).not.toContain('COMPLETE TRAINING TO PLAY');
    expect(second).toEqual(expect.arrayContaining(['TRAINING 2', 'COMPLETE TRAINING TO PLAY']));
    // The league depends on the player's state, so any single digit will do.
    expect(last).toEqual([expect.stringMatching(/PLAY IN THE LEAGUE \d$/)]);
    expect(shown('AddFriendsButton')).toBeUndefined();
  });
});

describe('a match card', () => {
  it('shows the kick-off, and counts the time played from then on', () => {
    const coming = match('m', 2 * SECOND);
    // 95 minutes and 7 seconds appear as 95:07, as the minutes run on past the hour.
    show({ matches: [coming, match('long', -95 * MINUTE - 7 * SECOND)] });
    expect(textsIn(cards()[0])).toContain(TimeParser.parseToLocaleHours(coming.timeStart, true));
    expect(textsIn(cards()[1])).toContain('95:07');
    advance(4 * SECOND);
    // The match began two seconds after the list was shown and four have passed, so about two are
    // played. The pattern also accepts one, depending on when the text was last refreshed.
    expect(textsIn(cards()[0])).toContainEqual(expect.stringMatching(/^00:0[12]$/));
  });

  it.each([true, false])('shows the score instead of Play once it is finished; with a reward: %s', (hasReward) => {
    // One side has no goals, which checks that a zero is written out as part of the score.
    show({ matches: [match('m', -HOUR, { finished: true, goalsL: 0, goalsR: 3, hasReward })] });
    const texts = textsIn(cards()[0]);
    expect([texts.includes('0:3'), texts.includes('PLAY'), texts.includes('CLAIM REWARD')]).toEqual([
      true,
      false,
      hasReward,
    ]);
  });

  // Each row gives the tapped node, the changes to the plain match and the notifications expected.
  // A locked card still shows its buttons but sends nothing.
  it.each([
    ['TimeGroup/Button', {}, [[MatchScreen.PLAY_MATCH_CLICKED, 'm']]],
    ['ClaimButton', { finished: true, hasReward: true }, [[MatchScreen.REWARD_CLAIM_CLICKED, 'm']]],
    ['Match/InfoButton', { matchType: MatchType.CUP }, [[MatchScreen.MATCH_INFO_CLICKED, MatchType.CUP]]],
    ['TeamR/ClickTarget', {}, [[MatchScreen.TEAM_INFO_CLICKED, 'theirs']]],
    ['TimeGroup/Button', { locked: true }, []],
    ['Match/InfoButton', { locked: true }, []],
  ])('answers a tap on %s of %o', (path, rest, sent) => {
    // Another match is shown first, so a card that kept its old data would answer with that
    // match's id.
    show({ matches: [match('earlier')] });
    show({ matches: [match('m', 0, rest)] });
    expect(sentByTap(path)).toEqual(sent);
  });
});

describe('a quick match', () => {
  it('goes from a small card through Play to Claim by the clock', () => {
    // The start is 3 seconds away and the end 8. The bonus of 0.125 is 12.5 percent, shown rounded
    // as +13%.
    show({ quickMatches: [quickMatch(3 * SECOND, { xpBonus: 0.125 })] });
    // The news arrives while the small card shows no player count. It must be kept: 2 players on
    // one side and the new 9 on the other make the 11 below.
    facade.sendNotification(TeamSocketNotifications.UPDATE_TEAM_ONLINE, { teamId: 'R', online: 9 });
    expect(textsIn(cards()[0])).toEqual(['QUICK MATCH', 'ENTER TO WIN REWARDS!', 'STARTS IN', '00:03']);

    advance(4 * SECOND);
    expect(textsIn(cards()[0])).toEqual(expect.arrayContaining(['LIVE', '11', 'ENDS IN', '+13%', 'PLAY!']));
    expect(sentByTap('QuickMatch/Button')).toEqual([[MatchScreen.PLAY_MATCH_CLICKED, 'q']]);

    // Nine seconds have now passed since the list was shown, one more than the end needs.
    advance(5 * SECOND);
    expect(textsIn(cards()[0])).toEqual(['QUICK MATCH', 'CLAIM YOUR REWARDS!', 'ENDED', '+13%', 'CLAIM']);
    expect(sentByTap('QuickMatch/Button')).toEqual([[MatchScreen.REWARD_CLAIM_CLICKED, 'q']]);
    expect(sentByTap('QuickMatch/InfoButton')).toEqual([[MatchScreen.QUICK_MATCH_INFO_CLICKED, undefined]]);

    // Long over and with nothing to claim, the button has no action left.
    show({ quickMatches: [quickMatch(-HOUR, { rewardAvailable: false })] });
    expect(sentByTap('QuickMatch/Button')).toEqual([]);
  });

  it('counts down in the units that suit the wait', () => {
    // A wait of exactly one day or one hour stays in the smaller unit, giving 24h 0min and 60:00;
    // the larger unit takes over only above that.
    const waits = [DAY + 4 * HOUR + 10 * MINUTE, DAY, HOUR + MINUTE, HOUR, 9 * MINUTE + 5 * SECOND];
    expect(waits.map(countdownText)).toEqual(['1d 4h 10min', '24h 0min', '1h 1min', '60:00', '09:05']);
  });
});

describe('the column', () => {
  // Names each node in the column, except that a day heading is given by its text.
  const outline = () => cards().map((card) => (card.name === 'MatchSeparator' ? textsIn(card)[0] : card.name));

  // A heading appears only where the day moves on: two matches of tomorrow share one, today and
  // yesterday get none, and a match of tomorrow that follows one in three days gets none either.
  it.each([
    [
      [0, 1, 1, 3],
      ['Match', 'TOMORROW', 'Match', 'Match', 'IN 3 DAYS', 'Match'],
    ],
    [
      [3, 1],
      ['IN 3 DAYS', 'Match', 'Match'],
    ],
    [
      [-1, 0],
      ['Match', 'Match'],
    ],
  ])('puts quick matches first and heads the later days of %j', (days, expected) => {
    const matches = days.map((day, index) => match(`m${index}`, day * DAY));
    // The reverse order is shown first, so the second list also has to rearrange cards that are
    // already there.
    show({ matches: matches.toReversed() });
    show({ matches, quickMatches: [quickMatch(HOUR)] });
    expect(outline()).toEqual(['QuickMatchContainer', ...expected]);
  });

  it.each([true, false])(
    'announces the next season in an emptied list only if this one is ending: %s',
    (seasonEnding) => {
      // These times keep the penalty game open throughout, so only its removal can take the card
      // away.
      const penaltyGame = { id: 'p', startTs: 0, finishTs: Number.MAX_VALUE, currentOnline: 0, entryPrice: 1 };
      show({ matches: [match('m')], quickMatches: [quickMatch(HOUR)], penaltyGame, seasonEnding });
      // The outline and the state of the indicator are returned together after each removal, which
      // shows that the indicator waits for the last card to go.
      const remove = (id: string) => {
        facade.sendNotification(MatchScreen.REMOVE_CONTEST_FROM_LIST, id);
        return [...outline(), !!shown('NoMatchesIndicator')];
      };
      // The unknown id is tried first and its own result is cut off; the outlines after it show
      // that it took neither special card away.
      expect(['unknown', 'm', 'q', 'p'].map(remove).slice(1)).toEqual([
        ['PenaltyMatchContainer', 'QuickMatchContainer', false],
        ['PenaltyMatchContainer', false],
        [seasonEnding],
      ]);
    },
  );

  it('scrolls under a finger without pressing what the finger began on', () => {
    show({ matches: [...'abcdefg'].map((id) => match(id)) });
    drag(matchList().cards.matches[2].button, { x: 0, y: 400 });
    // The drag is 400 long, but the column need not follow it fully, so the check asks only for a
    // clear movement.
    expect(matchList().cards.viewData.y).toBeGreaterThan(300);
    // A play notification would appear in this list beside the other one, so its absence shows
    // that the drag did not count as a tap.
    expect(recorder.only(MatchScreen.PLAY_MATCH_CLICKED, 'tutorialStopPointingAtThing')).toEqual([
      'tutorialStopPointingAtThing',
    ]);
  });
});

describe('for the tutorial', () => {
  // The second value is how long the scroll takes. The small margin added to it below covers the
  // step that continues the scenario.
  it.each([
    [false, 1000],
    [true, 0],
  ])('the list scrolls past its cards and then continues the scenario; instant: %s', (instant, time) => {
    show({ matches: [...'abc'].map((id) => match(id)), tutorialLockedMatch: { league: 5 } });
    const direction = TutorialScrollLobbyDirection.DOWN;
    facade.sendNotification(MatchScreen.SCROLL_MATCH_LIST, { direction, instant, scenarioToContinue: 'scroll' });
    advance(time + 50);
    expect(recorder.bodiesOf('continueScenarioByName')).toEqual(['scroll']);
    // Pulling further in the same direction must not carry the column past its end. After a second
    // to settle, both cases come to rest at the same place.
    drag(shown('TutorialLockedMatch') ?? expect.unreachable(), { x: 0, y: -300 });
    advance(SECOND);
    expect(matchList().cards.viewData.y).toBe(1002);
  });

  it('a lone card is scrolled out of view together with the foot that is drawn below it', () => {
    show({ matches: [match('a')], tutorialLockedMatch: { league: 5 } });
    const direction = TutorialScrollLobbyDirection.DOWN;
    facade.sendNotification(MatchScreen.SCROLL_MATCH_LIST, { direction, instant: true, scenarioToContinue: 'scroll' });
    advance(50);
    const view = requireShown('MatchSelection/ScrollView').worldBox;
    const FOOT = 14;
    // Heights grow upwards here, so the card's lower edge less its foot has to reach the upper
    // edge of the view.
    expect(matchList().cards.matches[0].viewData.worldBox.y - FOOT).toBeGreaterThanOrEqual(view.y + view.height);
  });

  it('the screen tells where a Play button is, even before the next frame', () => {
    const list = { matches: [...'abc'].map((id) => match(id)) };
    show({});
    // The empty list just shown provides a complete body, and only its matches are replaced.
    // Setting it directly, without advancing, leaves the new cards as they are before the next
    // frame.
    matchList().cards.setData({ ...recorder.bodiesOf<LobbyMatchListVO>(MatchScreen.SET_DATA)[0], ...list });
    const ask = (index?: number) => matchScreen().getTutorialHandTargetData(Target.MATCH_BUTTON, index);
    // Asked before the frame and compared after it: the position given early must match the one
    // the button really takes.
    const answer = ask(1);
    advance();
    const { x, y } = canvas().toLocal(matchList().cards.matches[1].button.worldPosition);
    expect(answer).toMatchObject({ x, y });
    // There is no answer without an index, for an index past the three cards, or for a target of
    // another kind.
    expect([ask(), ask(3), matchScreen().getTutorialHandTargetData(Target.GO_BUTTON, 0)]).toEqual([null, null, null]);
  });
});

describe('the competitions', () => {
  // Brings an entry to the front and waits for the turn to end, so that the tap that follows lands
  // on it.
  const turnTo = (name: string) => {
    const carousel = matchList().header.loopCarousel;
    carousel.scrollToItem(carousel.getItems().findIndex((item) => item.name === name));
    advance(600);
  };
  const unlocked = [FeatureType.EUROPEAN_LEAGUE, FeatureType.CUP, FeatureType.WORLD_CUP, FeatureType.WINNERS_CUP];

  it('open their pages', () => {
    show({ features: unlocked.map((type) => ({ type, enabled: true, title: null })) });
    for (const [entry, ...opening] of [
      ['League', LeaderboardRoom.OPEN_CLICKED, MatchType.LEAGUE],
      ['GoldenBoot', GoldenBoot.OPEN_CLICKED, undefined],
      ['Tournament', GroupPlayoffScreen.OPEN_CLICKED, MatchType.CUP],
      ['WorldCup', GroupPlayoffScreen.OPEN_CLICKED, MatchType.WORLD_CUP],
      ['WinnersCup', GroupPlayoffScreen.OPEN_CLICKED, MatchType.WINNERS_CUP],
      ['LeaderboardGlobal', LeaderboardGlobal.OPEN_CLICKED, undefined],
    ] as const) {
      turnTo(entry);
      // Only the first two notifications count: the opening with its body, then the one that stops
      // the tutorial's pointer. Anything sent later is left out.
      expect(sentByTap(`Content/${entry}`).slice(0, 2)).toEqual([opening, ['tutorialStopPointingAtThing', undefined]]);
    }
    turnTo('League');
    expect(sentByTap('League/InfoButton')).toEqual([[MatchScreen.MATCH_INFO_CLICKED, MatchType.LEAGUE]]);
  });

  it('stay shut while locked, and show the time left and the rewards due', () => {
    show({ title: { time: 2 * DAY + 5 * HOUR + 13 * MINUTE } });
    facade.sendNotification(GoldenBoot.SET_NOTIFICATION_ICON_COUNT, 4);
    // The list was shown with no features, which leaves the league locked.
    expect(sentByTap('Content/League')).toEqual([]);
    expect(textsIn(matchList().header.viewData)).toEqual(expect.arrayContaining(['2d 5h 13min', '4']));
    expect(matchScreen().getFlyingIconDestination(FlyingIconType.GOLDEN_BOOT)).toEqual(
      shown('Content/GoldenBoot')?.worldPosition,
    );
    expect(matchScreen().getFlyingIconDestination(FlyingIconType.GOLD)).toBeUndefined();
  });

  it('turn by themselves, rest while another page is shown, and go on afterwards', () => {
    // Eleven seconds are enough for one turn of the carousel but not for two. The pages are tried
    // in order on the same carousel: it turns to 1, rests there while the rewards are shown, then
    // goes on to 2.
    const selectedAfter = (page: MatchScreenType) => {
      facade.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, page);
      advance(11 * SECOND);
      return matchList().header.loopCarousel.getSelectedId();
    };
    expect(
      [MatchScreenType.MATCH_LIST, MatchScreenType.REWARDS, MatchScreenType.MATCH_LIST].map(selectedAfter),
    ).toEqual([1, 1, 2]);
  });
});
