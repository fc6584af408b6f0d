/*
 * Plays server pushes into an assembled game and checks which notifications go out and what the
 * proxies hold afterwards. Every case starts from enterLobby, directly or through enterSegment, so
 * team "ours", match "m1" and both sockets are in place and the recorder is empty. Data enters
 * through a fake socket or an answered request, runs through the game's own handlers, and is read
 * back from the recorder or a proxy. Time passes only where a case calls sleep, which makes expiry
 * exact to the millisecond.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ChatNotifications } from '#game/constants/chat/ChatNotifications';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamVO } from '#game/model/team/vo/TeamVO';
import { until } from '#test/support/backend';
import { sleep } from '#test/support/engine';
import { enterLobby, proxy } from './support';

const { Game, ChatScreen, MatchScreen, TeamScreen } = LobbySceneNotifications;

describe('teams', () => {
  // The team starts at level 5 + 3 + 1 = 9 with one bot. At the end it holds me 5, mate 4 and new
  // 10, which makes 19; a join counted twice would add the 9 of the first push as well.
  it('keeps level, bots and members in step, also with a repeated join and a later copy of the own team', () => {
    const { platform } = enterLobby();
    const socket = platform.sockets.game;
    // This copy has an id and no players. It must not replace the own team, or the pushes below
    // would find no members to change.
    proxy(TeamProxy).addKnownTeam(Object.assign(new TeamVO(), { id: 'ours' }));
    const joined = { teamId: 'ours', playerId: 'new', nickname: 'New', playerLevel: 10, isBot: false };
    socket.push('teamPlayerJoinedTeam', { ...joined, playerLevel: 9 });
    socket.push('teamPlayerJoinedTeam', joined);
    socket.push('teamPlayerLeft', { teamId: 'ours', playerId: 'bot' });
    socket.push('teamPlayerLevelUp', { teamId: 'ours', playerId: 'mate', playerLevel: 4 });
    socket.push('teamPlayerNewCaptain', { teamId: 'ours', nextCaptainId: 'new' });
    // The player's own id comes with a team that is not known here, so "me" must still be in the
    // list checked below.
    socket.push('teamPlayerLeft', { teamId: 'unknown', playerId: 'me' });

    const team = proxy(TeamProxy).getMyTeam();
    expect(team).toMatchObject({ level: 19, botCount: 0, players: [{ id: 'me' }, { id: 'mate' }, { id: 'new' }] });
    expect(team?.getCaptainId()).toBe('new');
  });

  it('announces only real changes of presence', () => {
    const { platform, recorder } = enterLobby();
    // The mate is not yet online, so going offline changes nothing. The first GoingOnline gives
    // true, the second repeats it and is dropped, and Left gives false: four pushes, two
    // announcements.
    for (const event of ['GoingOffline', 'GoingOnline', 'GoingOnline', 'Left']) {
      platform.sockets.game.push(`teamPlayer${event}`, { teamId: 'ours', playerId: 'mate' });
    }
    expect(recorder.bodiesOf(TeamSocketNotifications.PLAYER_ONLINE_UPDATED)).toMatchObject([
      { online: true },
      { online: false },
    ]);
  });

  it.each(['teamPlayerKicked', 'teamApplicationAccepted'])(
    'offers the reload on %s only to the player it names',
    (event) => {
      const { platform, recorder } = enterLobby();
      // Without its command the notification is still recorded, but no popup is opened in
      // response.
      facade.removeCommand(MessagePopupNotifications.OPEN);
      // Both events carry just a player id. The push for "mate" must stay silent, so one popup is
      // expected from two pushes.
      for (const playerId of ['mate', 'me']) platform.sockets.game.push(event, { playerId });
      expect(recorder.bodiesOf(MessagePopupNotifications.OPEN)).toMatchObject([
        { okNotification: ApplicationNotifications.RELOAD_APPLICATION },
      ]);
    },
  );

  it("counts the captain's applications: one an applicant, none expired, an accepted one holding a place", () => {
    const { platform, recorder } = enterLobby();
    // The expiry is set relative to the engine clock, the same clock that sleep moves below.
    const apply = (id: string, status: number, timeLeft: number) =>
      platform.sockets.game.push('teamApplicationCreated', {
        application: { id, status, expirationTime: engine.clock.date() + timeLeft },
      });
    // This arrives before the list has been loaded. The empty list that follows is the starting
    // point, so this applicant must not show up in the result.
    apply('before the list', 1, 9000);
    facade.sendNotification(TeamRequestsNotifications.HANDLE_GET_APPLICATIONS_RESPONSE, { applications: [] });
    apply('a', 1, 9000);
    apply('a', 1, 9000);
    apply('accepted', 2, 9000);
    // Expires exactly when the sleep of 1000 ms ends, which shows that an application is already
    // gone at its expiry time and not one millisecond later.
    apply('late', 1, 1000);
    apply('joins', 1, 9000);
    sleep(1000);
    // An applicant who becomes a member leaves the requests and takes a place in the team instead.
    platform.sockets.game.push('teamPlayerJoinedTeam', { teamId: 'ours', playerId: 'joins', playerLevel: 1 });

    // The count of 3 fits me, mate and joins without the bot. Of the 4 places, 3 are taken and the
    // accepted applicant holds one, so 4 - 3 - 1 = 0 are free and "a" sees no empty slot.
    expect(recorder.bodiesOf(TeamRequestsNotifications.SET_DATA).at(-1)).toMatchObject({
      currentMembers: 3,
      slotAvailable: 0,
      requests: [{ id: 'a', hasEmptySlots: false }, { id: 'accepted' }],
    });
    // The badge counts "a" alone: the accepted application stays in the list but no longer waits
    // for the captain.
    expect(recorder.bodiesOf(TeamScreen.SET_REQUEST_NOTIFICATIONS).at(-1)).toBe(1);
  });
});

describe('contests', () => {
  const rival = { contestId: 'm1', segmentId: 0, playerId: 'rival', isLeft: true };
  // The own team plays on the right in "m1", so the player's pushes carry isLeft false and the
  // rival's carry true.
  const me = { ...rival, playerId: 'me', isLeft: false };
  const goal = {
    success: true,
    goals: [{ id: 1 }],
    multiplier: 1,
    playerPoints: 0,
    playerPointsIncrement: 25,
    goalPoints: {},
  };

  // Puts the player into segment 0 of "m1". The screen notifications depend on these two ids: the
  // same goal in segment 1 is expected to tell the screen nothing.
  function enterSegment() {
    const game = enterLobby();
    Object.assign(proxy(ContestProxy), { currentMatchId: 'm1', currentSegmentId: 0 });
    return { ...game, socket: game.platform.sockets.game };
  }

  // Each row gives a push and the exact, ordered list of notifications for the game screen. The
  // rival is not among the participants at first, so his first run or goal must both add and
  // update him. The match has segments 0 and 1 only, so segment 7 tests an id that cannot be
  // found.
  it.each([
    [
      'a newcomer runs',
      'contestSegmentUpdate',
      { ...rival, increment: 5, multiplier: 1 },
      [Game.UPDATE_TEAM_PLAYER_DATA, Game.SET_TEAM_PLAYER_DATA],
    ],
    ['the player runs', 'contestSegmentUpdate', { ...me, increment: 5, multiplier: 1 }, []],
    [
      'a rival scores',
      'contestGoalStrike',
      { ...rival, ...goal },
      [FlyingIconNotifications.SHOW, Game.UPDATE_TEAM_PLAYER_DATA, Game.SET_TEAM_PLAYER_DATA],
    ],
    ['a rival misses', 'contestGoalStrike', { ...rival, ...goal, success: false }, []],
    ['a rival scores in another segment', 'contestGoalStrike', { ...rival, ...goal, segmentId: 1 }, []],
    ['the segment is not held', 'contestGoalStrike', { ...rival, ...goal, segmentId: 7 }, []],
    ['the player scores', 'contestGoalStrike', { ...me, ...goal }, [Game.UPDATE_GOAL_POINTS_VIEW]],
    ['the player picks an emoji', 'contestEmojiUpdate', { ...me, emoji: 2 }, [Game.SET_TEAM_PLAYER_EMOJI]],
    ['a rival is removed', 'contestPlayerRemoved', { ...rival, goalPoints: {} }, [Game.UPDATE_GOAL_POINTS_VIEW]],
    ['another segment closes', 'contestSegmentClosed', { contestId: 'm1', segments: [{ segmentId: 1 }] }, []],
    ['the match ends', 'contestFinished', { contestId: 'm1', segments: [{ segmentId: 0 }] }, [Game.TIME_OVER]],
  ])('tells the game screen what it needs when %s', (_, event, payload, expected) => {
    const { socket, recorder } = enterSegment();
    socket.push(event, payload);
    // Keeps just the names that concern the game screen, so other notifications sent by the same
    // push do not disturb the comparison.
    expect(recorder.only(FlyingIconNotifications.SHOW, ...Object.values(Game))).toEqual(expected);
  });

  it('adds extra time, turned like the other segments, before it stops play', () => {
    const { socket, recorder } = enterSegment();
    // The wide time range keeps the extra segment active whatever the clock says, so
    // getActiveSegmentId can pick it below.
    const extraTime = { type: 1, timeRange: [0, 9e15], penaltyDistance: 89, goalPoints: { current: 0, max: 3 } };
    // Both regular segments close in the same push that brings the extra one. The new segment
    // takes the next id, 2, which the goal below relies on.
    socket.push('contestSegmentClosed', { contestId: 'm1', segments: [{ segmentId: 0 }, { segmentId: 1 }], extraTime });
    socket.push('contestGoalStrike', { ...me, ...goal, segmentId: 2 });

    const contests = proxy(ContestProxy);
    const contest = contests.contests[0];
    contests.currentSegmentId = contest.getActiveSegmentId();
    // Play stops for a penalty and not for the end of the match, which requires the extra segment
    // to be known by the time this is sent.
    expect(recorder.bodiesOf(Game.TIME_OVER)).toEqual([{ matchOver: false, penalty: true }]);
    // The score in the extra segment is the penalty distance from the push, 89.
    expect(contests.getMyScore()).toBe(89);
    // The player scored with isLeft false, yet the view shows the goal on the left, because the
    // own team is drawn there. An extra segment that was not turned would give goalsL 0 and goalsR
    // 1.
    expect(contests.createContestView(contest)).toMatchObject({ goalsL: 1, goalsR: 0, teamL: { id: 'ours' } });
  });

  // The push says hasReward true in both rows. Only the participant keeps the match visible with
  // its reward; for a stranger it is hidden and the reward is not taken over.
  it.each([
    ['me', { myTeamId: 'right', hidden: false, hasReward: true }, 'YOUR TEAM'],
    ['stranger', { hidden: true, hasReward: false }, 'COMPETITOR'],
  ])('files a quick match in which %s plays on the right', (userId, afterwards, name) => {
    const { socket, recorder } = enterSegment();
    proxy(PlayerProxy).globalRegion = 'here';
    proxy(FeatureProxy).setFeatureData([{ featureType: FeatureType.QUICK_MATCH, enabled: true }]);
    // The players list of the match is empty, so the members of team "right" can come only from
    // the participants of this segment.
    const contestInfo = { matchId: 'q', matchType: MatchType.QUICK_MATCH, segments: [{ participantsR: [{ userId }] }] };
    const matchInfo = { matchId: 'q', teamL: 'left', teamR: 'right', players: [], contestInfo };
    // The announcement for another region is ignored, and the repeated one refreshes the screen
    // again without listing the match twice: two updates, but one new contest.
    for (const globalRegion of ['here', 'elsewhere', 'here'])
      socket.push('contestQuickMatchAnnouncement', { globalRegion, matchInfo });
    expect(recorder.only(MatchScreen.UPDATE)).toHaveLength(2);
    socket.push('contestFinished', { contestId: 'q', hasReward: true });

    expect(proxy(ContestProxy).contests).toMatchObject([{ matchId: 'm1' }, afterwards]);
    expect(proxy(TeamProxy).getTeam('right')).toMatchObject({ name, players: [{ id: userId }] });
  });

  it('reports a quick match that ends without a segment, and leaves it listed with its reward', () => {
    const { socket } = enterSegment();
    // Keeps the expected message out of the test output and lets the call be counted.
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    // The contest object is changed in place, so the same reference shows the result after the
    // push.
    const contest = Object.assign(proxy(ContestProxy).contests[0], { matchType: MatchType.QUICK_MATCH, segments: [] });
    socket.push('contestFinished', { contestId: 'm1', hasReward: true });

    expect(contest).toMatchObject({ finished: true, hidden: false, hasReward: true });
    expect(error).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('m1'));
  });
});

describe('chat and news', () => {
  // Ids double as timestamps, which keeps the order by time equal to the order by id.
  const line = (id: number, userId: string, more = {}) => ({ id, userId, timestamp: id, ...more });

  it('counts what others and the system wrote after the last message seen, each once', () => {
    const { platform, recorder } = enterLobby();
    // Messages 1 and 2 count as seen. Of the rest, 3 is the player's own, while 4 is a system
    // message under the player's id and still counts, as does 5: the first badge is 2.
    proxy(ChatProxy).setLastSeenMessageId(2);
    const history = [
      line(1, 'mate'),
      line(2, 'mate'),
      line(3, 'me'),
      line(4, 'me', { systemMessage: 3 }),
      line(5, 'mate'),
    ];
    facade.sendNotification<string>(ChatNotifications.HANDLE_GET_CHAT_MESSAGES_RESPONSE, history);
    // Message 5 is already in the history and 6 is the player's own, so neither changes the badge.
    // Message 7 raises it to 3.
    for (const message of [line(5, 'mate'), line(6, 'me'), line(7, 'gone', { nickname: 'Gone' })]) {
      platform.sockets.chat.push('serverSendChatMessage', message);
    }
    expect(recorder.bodiesOf(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_NOTIFICATION)).toMatchObject([
      { count: 2 },
      { count: 3 },
    ]);
    // The repeated message 5 is not shown again. The writer of 7 is not in the team, so the name
    // has to come from the message itself.
    expect(recorder.bodiesOf(ChatScreen.SHOW_MESSAGE)).toMatchObject([
      { isMyMessage: true, isPlayerCaptain: true },
      { username: 'Gone' },
    ]);
  });

  it('takes a shield for a shot at the player, and adds its notice once however often it is fetched', () => {
    const { platform, recorder } = enterLobby();
    proxy(PlayerProxy).shields = 3;
    // The shot at "mate" costs the player nothing. The first shot at "me" takes the shields from 3
    // to 2, and the second reports the same 2, so there is one loss of 1 and not two.
    for (const playerId of ['mate', 'me', 'me']) {
      platform.sockets.game.push('serverGateShot', { playerId, shieldCount: 2, newsMessageId: 'n1' });
    }
    // The list is taken before any answer is given, so both requests are still open and both then
    // deliver the same message id.
    const fetches = platform.http.calls.filter(({ path }) => path === '/news/getMessage');
    for (const fetch of fetches) fetch.answer({ messageId: 'n1', type: NewsMessageType.GATE_SHOT_MISS });

    expect(fetches).toHaveLength(2);
    expect(recorder.bodiesOf(ScoreNotifications.ADD_GOODS_VIA_ICON)).toEqual([
      { type: GoodsType.SHIELD, increment: -1 },
    ]);
    expect(recorder.bodiesOf(LobbySceneNotifications.NewsScreen.ADD_NEW_MESSAGE)).toMatchObject([
      { reward: { value: -1 }, buttonAvailable: false },
    ]);
  });
});

it("fetches everything that a season's end makes stale, once, and only for the player's region", async () => {
  const { platform, recorder } = enterLobby();
  // The order matters: the requests are compared with this list as a sequence.
  const paths = ['/season/info', '/league/room', '/score', '/goldenBoot/get'];
  const season = { seasonNumber: 8, trophies: [], transferWindows: [], seasonGoals: [], rewardConfig: [] };
  // The answers are scripted in advance because these requests are sent by the game while the push
  // is handled and its replies come in.
  for (const path of paths)
    platform.http.script(path, (sent) => sent.answer(path === paths[0] ? season : path === '/score' ? [] : null));
  Object.assign(proxy(PlayerProxy), { globalRegion: 'here', extraShields: 2 });
  // A push for another region must not cause a single notification. It is sent first, while
  // nothing else could fill the recorder.
  platform.sockets.game.push('seasonOver', { globalRegion: 'elsewhere' });
  expect(recorder.names).toEqual([]);
  proxy(CurrentSceneProxy).setCurrentScene(MediatorNames.LOBBY_SCENE, new Node());
  // The second push for the same region must not start a second round of requests.
  for (const globalRegion of ['here', 'here']) platform.sockets.game.push('seasonOver', { globalRegion });
  await until(() => recorder.names.includes(SeasonNotifications.OPEN_SEASON_ENDED_WINDOW));

  // The first path belongs to the league request made by enterLobby. Clearing the recorder there
  // does not clear the HTTP calls, so it is cut off here.
  expect(platform.http.paths.slice(1)).toEqual(paths);
  expect(platform.storage.getItem('lastSeason')).toBe('8');
  // The 2 extra shields belong to the season that has ended and do not carry over.
  expect(proxy(PlayerProxy).extraShields).toBe(0);
});
