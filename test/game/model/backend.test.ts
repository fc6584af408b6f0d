/*
 * Connects an assembled game to a back-end run by the test and checks that the proxies hold what
 * the server knows. arrive() signs in, loads the answers and joins both sockets; pass() lets
 * server time go by and waits until the game has caught up. The second test follows a match
 * through pushes, then loads the same data afresh and expects both pictures to agree.
 */
import { expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import type { Steps } from '#game/model/actions/steps';
import { call, request, runScenario } from '#game/model/actions/steps';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { sendRequest } from '#game/model/network/requests';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { MakeSocketConnectionModelAction } from '#game/model/network/socket/MakeSocketConnectionModelAction';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { Backend } from '#server/Backend';
import { online, signIn, startGameBackend, until } from '#test/support/backend';
import { eventually } from '#test/support/eventually';
import { assembleGame } from '#test/support/game';
import { proxy } from './support';

const ANSWERS = [
  RequestType.GET_GAME_CONFIG,
  RequestType.GET_PLAYER_INFO,
  RequestType.GET_LEAGUE_ROOM_INFO,
  RequestType.GET_SCORE,
  RequestType.GOLDEN_BOOT_SEASON,
  RequestType.GET_STORE_CONFIG,
  RequestType.SEASON_INFO,
  RequestType.GET_GLOBAL_LEADERBOARD,
  RequestType.GET_CHAT_MESSAGES,
  RequestType.GET_NEWS_MESSAGES,
  RequestType.CAPTAIN_GET_APPLICATIONS,
];

/**
 * Makes a scenario awaitable: the call added behind the steps raises the flag once they are
 * through.
 */
async function run(steps: Steps): Promise<void> {
  let isDone = false;
  runScenario({
    steps: [
      steps,
      call(() => {
        isDone = true;
      }),
    ],
  });
  await until(() => isDone);
}

async function arrive() {
  // The player has to be seated as captain for the check of isPlayerCaptain() further down.
  const backend = await startGameBackend({ seating: 'captain' });
  const game = assembleGame(online(backend));
  await signIn(backend);
  const { gameSocket, chatSocket } = proxy(SocketProviderProxy);
  // The sockets are connected after the answers have been asked for, as later steps of the same
  // scenario.
  await run([
    ANSWERS.map((type) => request(type)),
    new MakeSocketConnectionModelAction(gameSocket),
    new MakeSocketConnectionModelAction(chatSocket),
  ]);
  // One joinRoom comes from each of the two sockets. Going on earlier could lose pushes, since
  // those sent before a room is joined are not repeated.
  await until(() => backend.socketEvents.filter(({ event }) => event === 'joinRoom').length === 2);
  return { ...game, backend };
}

/** Lets the world play while the game's clock stands still, and waits until the last of its pushes is handled. */
async function pass(backend: Backend, milliseconds: number): Promise<void> {
  backend.advance(milliseconds);
  let isThrough = false;
  // The listener has to be there before the marker is pushed. The marker goes out behind all that
  // advance() has pushed, so its arrival tells that those have arrived too. Listeners of earlier
  // calls stay, but set just their own flag.
  proxy(GameSocketProxy).socket?.on('marker', () => {
    isThrough = true;
  });
  backend.push('marker', null);
  await eventually(() => isThrough);
  // A push can make the game send requests of its own, so these have to be settled as well.
  await eventually(() => !proxy(NetworkProxy).hasServices());
}

/**
 * Turns a match into plain data, so that two states of it can be compared by value. An unknown
 * match gives undefined in both fields.
 */
function describeMatch(matchId: string) {
  const contest = proxy(ContestProxy).getContest(matchId);
  // Each segment is described for the left team and then the right. Distances without a score are
  // dropped, so an empty entry in one of the compared states makes no difference.
  return {
    finished: contest?.finished,
    segments: contest?.segments.map((segment) =>
      [true, false].map((onLeft) => ({
        score: segment.createTeamScore(onLeft),
        players: Object.fromEntries(
          segment
            .getParticipantsView(onLeft)
            .map(({ userId, goalPoints, totalPoints, emoji, multiplierScore }) => [
              userId,
              { goalPoints, totalPoints, emoji, distances: multiplierScore.filter(({ score }) => score > 0) },
            ]),
        ),
      })),
    ),
  };
}

it('fills the proxies from the answers of the road to the lobby', async () => {
  await arrive();
  const teams = proxy(TeamProxy);
  const contests = proxy(ContestProxy);
  const leagueMatch = contests.contests.find(({ matchType }) => matchType === MatchType.LEAGUE) as ContestVO;

  expect(teams.isPlayerCaptain()).toBe(true);
  expect(teams.teamCreationPriceGold).toBeGreaterThan(0);
  expect(contests.createContestView(leagueMatch)).toMatchObject({
    teamL: { id: teams.getMyTeam()?.id, isMyTeam: true },
    teamR: { id: leagueMatch.teamId, isMyTeam: false },
    title: expect.any(String),
    seasonDuration: 7,
  });
  // Moves the match in place, so this has to come after the check of its view above.
  const dayAt = (offset: number) => {
    leagueMatch.matchStart = proxy(SeasonProxy).seasonStart + offset;
    return contests.createContestView(leagueMatch).seasonDay;
  };
  // Days count from 1 within a season of 7 and wrap round: a millisecond before the start is day
  // 7, the start is day 1, and nine days later is 9 mod 7 + 1, day 3.
  expect([-1, 0, 9 * 86_400_000].map(dayAt)).toEqual([7, 1, 3]);
  // Keeps the loop below from passing on an empty list.
  expect(proxy(QuickMatchProxy).getMatches()).not.toHaveLength(0);
  for (const { matchId, teamL, teamR } of proxy(QuickMatchProxy).getMatches()) {
    expect([contests.getContest(matchId), teams.getTeam(teamL), teams.getTeam(teamR)]).not.toContain(undefined);
  }
  expect(proxy(SeasonProxy).seasonEnd).toBeGreaterThan(engine.clock.date());
  expect(proxy(GoldenBootProxy).getGoldenPassConfig()).toBeDefined();
  expect(proxy(GoldenBootProxy).getAvailableRewards(1e6)).not.toEqual([]);
  expect(proxy(LeaderboardProxy).globalList).not.toHaveLength(0);
  expect(proxy(PenaltyGameProxy).hasEnoughStaminaToPlay()).toBe(true);
  expect(proxy(StaminaProxy).maxStamina).toBeGreaterThan(0);
  expect(proxy(TeamApplicationsProxy).getApplications()).toBeDefined();
  expect(proxy(ChatProxy).active).toBe(true);
});

it('follows a whole match by its pushes, across a dropped connection, and ends where the server does', async () => {
  const { backend, recorder } = await arrive();
  const contests = proxy(ContestProxy);
  const { matchId } = contests.contests.find(
    ({ matchType, finished }) => matchType === MatchType.LEAGUE && !finished,
  ) as ContestVO;
  backend.sockets.dropAll();
  // Two joins date from the arrival, so four mean that both sockets have joined again.
  await eventually(() => backend.socketEvents.filter(({ event }) => event === 'joinRoom').length === 4);
  // The runs and emojis from before the room was joined are not pushed again.
  sendRequest(RequestType.GET_LEAGUE_ROOM_INFO);
  // No time goes by in the world; this waits for the room's answer and for pushes still on their
  // way.
  await pass(backend, 0);
  // Counted before the match is played, so that contests which come in by push can be told from
  // these.
  const known = contests.contests.length;

  // Thirteen steps of one minute each, enough for the match to finish, as checked below. The score
  // is asked for at each step, and pass() waits for its answer.
  for (let minute = 0; minute < 13; minute++) {
    sendRequest(RequestType.GET_SCORE);
    await pass(backend, 60_000);
  }
  // Has to be taken before the requests below, which load the same proxies afresh.
  const followed = describeMatch(matchId);
  const heard = { news: proxy(NewsProxy).getMessages(), chat: proxy(ChatProxy).getMessages() };
  // Also guards the comparison at the end, where two unknown matches would be equal as well.
  expect(followed.finished).toBe(true);
  expect(recorder.names).toContain(ContestNotifications.CONTEST_GOAL);
  expect(contests.contests.length).toBeGreaterThan(known);
  // A contest that came in by push must have brought its opponent's team along.
  expect(contests.contests.filter(({ teamId }) => !proxy(TeamProxy).isTeamKnown(teamId))).toEqual([]);
  expect(proxy(ChatProxy).unseenMessageCount).toBeGreaterThan(0);

  await run(
    [RequestType.GET_LEAGUE_ROOM_INFO, RequestType.GET_NEWS_MESSAGES, RequestType.GET_CHAT_MESSAGES].map((type) =>
      request(type),
    ),
  );
  // The room no longer lists a finished match that holds no reward.
  await run([request(RequestType.CONTEST_INFO, () => ({ matchId }))]);
  // What the pushes built up has to equal what the server now answers, scores and players
  // included.
  expect(followed).toEqual(describeMatch(matchId));
  // Compares which messages are there and not their order; for the chat, the newest message alone
  // has to agree.
  expect(heard.news.map(({ messageId }) => messageId).sort()).toEqual(
    proxy(NewsProxy)
      .getMessages()
      .map(({ messageId }) => messageId)
      .sort(),
  );
  expect(heard.chat.at(-1)?.id).toBe(proxy(ChatProxy).getMessages().at(-1)?.id);
});
