import { describe, expect, test } from 'vitest';
import { MatchType } from '#game/constants/contest/MatchType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { ContestJson, GoalJson, GoalPointsJson } from '#game/model/network/wire/contest';
import type { GlobalLeaderboardJson } from '#game/model/network/wire/leaderboard';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { SeasonJson } from '#game/model/network/wire/season';
import type { TeamApplicationJson, TeamApplicationsJson } from '#game/model/network/wire/team';
import type { BackendOptions } from '#server/Backend';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { DAY, joined, leagueRoom, MINUTE, personOf, SECOND } from './support';

interface Move {
  contestId: string;
  segmentId: number;
  playerId: string;
  isLeft: boolean;
}
interface Strike extends Move {
  goals: GoalJson[];
  goalPoints: GoalPointsJson;
  playerPointsIncrement: number;
}

async function enterLobby(options: BackendOptions = {}) {
  const backend = await startBackend(options);
  const client = await WireClient.guest(backend);
  const room = await leagueRoom(client);
  return { backend, client, room, game: await joined(client, 'game') };
}

function waitForSegment(matches: ContestJson[], now: number): number {
  const segments = matches.flatMap((match) => match.segments ?? []).filter(({ closed }) => !closed);
  return Math.max(0, Math.min(...segments.map(({ timeRange }) => timeRange[0] - now)));
}

describe('seating', () => {
  test('newcomers get a team of their country, also of a new country and when the first team is full', async () => {
    const backend = await startBackend();
    const teamIds = new Set<string>();
    for (let count = 0; count < 10; count++) {
      const client = await WireClient.guest(backend, `token${count}`, { region: 'Iceland' });
      const { myTeam, matches, teams } = await leagueRoom(client);
      teamIds.add(myTeam.id);
      expect(myTeam.region).toBe('Iceland');
      expect(myTeam.players?.length).toBeLessThanOrEqual(myTeam.maxPlayers);
      expect(myTeam.players?.filter(({ isMe }) => isMe)).toMatchObject([{ id: client.userId, isCaptain: false }]);
      expect(new Set(teams.map(({ id }) => id))).toEqual(new Set(matches.map(({ team }) => team)));
    }
    expect(teamIds.size).toBe(2);
  });

  test('without seating there is no team, and nothing to play', async () => {
    const client = await WireClient.guest(await startBackend({ seating: 'none' }));
    expect(await leagueRoom(client)).toMatchObject({ myTeam: null, matches: [] });
  });
});

describe('the timetable', () => {
  test('a segment is never more than a minute away: all day, and after weeks of absence', async () => {
    const backend = await startBackend();
    const client = await WireClient.guest(backend);
    for (const pause of [0, ...Array<number>(120).fill(17 * SECOND), 12 * MINUTE, DAY, 30 * DAY]) {
      backend.advance(pause);
      const { matches } = await leagueRoom(client);
      expect(waitForSegment(matches, backend.world.now)).toBeLessThanOrEqual(MINUTE);
      expect(matches.length).toBeLessThanOrEqual(6);
    }
  });

  test('a newcomer in a team that is only booked as a later opponent still plays within a minute', async () => {
    const { backend, room } = await enterLobby();
    const newcomer = await WireClient.guest(backend, 'newcomer');
    backend.world.teams.join(personOf(backend, newcomer), backend.world.teams.get(room.matches[1].team));
    expect(waitForSegment((await leagueRoom(newcomer)).matches, backend.world.now)).toBeLessThanOrEqual(MINUTE);
  });

  test('the events of a match add up to the match that the server then describes', async () => {
    const { backend, client, room, game } = await enterLobby();
    const { matchId } = room.matches[0];
    backend.advance(9.5 * MINUTE);
    const match = await client.data<ContestJson>('/contests/info', { matchId });
    const strikes = (await game.heard<Strike>('contestGoalStrike')).filter(({ contestId }) => contestId === matchId);

    const score = { L: 0, R: 0 };
    for (const [segmentId, segment] of (match.segments ?? []).entries()) {
      for (const side of ['L', 'R'] as const) {
        const own = strikes.filter((strike) => strike.segmentId === segmentId && strike.isLeft === (side === 'L'));
        const participants = segment[`participants${side}`] ?? [];
        expect(segment[`goals${side}`]).toEqual(own.flatMap(({ goals }) => goals));
        expect(segment[`goalPoints${side}`]).toEqual(own.at(-1)?.goalPoints);
        expect(participants.length).toBeGreaterThanOrEqual(5);
        expect(participants.reduce((sum, each) => sum + each.goalPoints, 0)).toBe(own.at(-1)?.goalPoints.current);
        for (const { userId, totalPoints } of participants) {
          const shots = own.filter(({ playerId }) => playerId === userId);
          expect(totalPoints).toBe(shots.reduce((sum, shot) => sum + shot.playerPointsIncrement, 0));
        }
        score[side] += segment[`goals${side}`]?.length ?? 0;
      }
    }
    expect(score.L + score.R).toBeGreaterThan(0);
    const result = Math.sign(match.isMyTeamLeft ? score.L - score.R : score.R - score.L);
    expect(match).toMatchObject({ finished: true, hasReward: false, result });
    expect(await game.heard('contestFinished')).toContainEqual({
      contestId: matchId,
      hasReward: false,
      segments: [{ segmentId: (match.segments?.length ?? 0) - 1 }],
    });

    const [created] = await game.heard<{ contestId: string }>('contestCreated');
    const next = await client.data<ContestJson>('/contests/info', { matchId: created.contestId });
    expect(await client.data('/team/info', { teamId: next.team })).toMatchObject({ id: next.team });
  });

  test('a drawn knock-out match gets one penalty segment, and may still end drawn', async () => {
    const { backend, client, room, game } = await enterLobby({ lively: false });
    const { matchId } = room.matches[0];
    backend.switches.match.needsWinner = true;
    backend.advance(9.5 * MINUTE);

    const match = await client.data<ContestJson>('/contests/info', { matchId });
    expect(match).toMatchObject({ finished: true, result: 0, segments: [{ type: 0 }, { type: 0 }, { type: 1 }] });
    expect(await game.heard('contestSegmentClosed')).toEqual([
      { contestId: matchId, segments: [{ segmentId: 0 }] },
      {
        contestId: matchId,
        segments: [{ segmentId: 1 }],
        extraTime: {
          type: 1,
          timeRange: match.segments?.[2].timeRange,
          goalPoints: { current: 0, max: 30 },
          penaltyDistance: match.penaltyDistance,
        },
      },
    ]);
  });

  test('a fast world on a running clock plays a match by itself, on true times', async () => {
    const { room, game } = await enterLobby({ clock: Date.now, speed: 400 });
    const finished = { contestId: room.matches[0].matchId };
    await expect
      .poll(() => game.heard('contestFinished'), { timeout: 10_000 })
      .toContainEqual(expect.objectContaining(finished));
    expect(Date.now()).toBeGreaterThanOrEqual(room.matches[0].segments?.[1].timeRange[1] ?? Number.NaN);
  });

  test('only its room follows a quick match, but everybody hears its end and of the next one', async () => {
    const { backend, client, room, game } = await enterLobby();
    const follower = await (await WireClient.guest(backend, 'follower')).connect('game');
    await follower.emit('joinQuickMatchRoom', {});
    const contestId = room.quickMatch.currentMatch?.matchId;
    backend.advance(9 * MINUTE);

    const isQuick = (move: Move) => move.contestId === contestId;
    expect(await follower.heard('quickMatchPlayerJoined')).not.toEqual([]);
    expect((await follower.heard<Move>('contestSegmentUpdate')).some(isQuick)).toBe(true);
    expect((await game.heard<Move>('contestSegmentUpdate')).some(isQuick)).toBe(false);
    expect((await game.heard<Move>('contestFinished')).some(isQuick)).toBe(true);
    expect(await game.heard('contestQuickMatchAnnouncement')).toMatchObject([
      {
        globalRegion: (await client.data<PlayerJson>('/player')).globalRegion,
        matchInfo: (await leagueRoom(client)).quickMatch.currentMatch,
      },
    ]);
  });
});

describe('team life', () => {
  test('team-mates chat and send presents, which only their receiver can fetch', async () => {
    const { backend, client, room, game } = await enterLobby();
    const chat = await joined(client, 'chat');
    backend.advance(10 * MINUTE);
    backend.advance(10 * MINUTE);
    const mates = room.myTeam.players?.filter(({ isMe }) => !isMe).map(({ id }) => id);

    const [line] = await chat.heard<ChatMessageJson>('serverSendChatMessage');
    expect(mates).toContain(line.userId);
    const [{ newsMessageId: messageId }] = await game.heard<{ newsMessageId: string }>('teamPlayerSentPresent');
    const present = await client.data<NewsMessageJson>('/news/getMessage', { messageId });
    expect(present).toMatchObject({ type: NewsMessageType.PLAYER_PRESENT, claimed: false, reward: {} });
    expect(mates).toContain(present.senderId);
    expect(await (await WireClient.guest(backend, 'other')).code('/news/getMessage', { messageId })).toBe(-1);
  });

  test('a captain gets applications, which lapse; a member may not see them', async () => {
    const { backend, client, game } = await enterLobby({ seating: 'captain' });
    const list = async () => (await client.data<TeamApplicationsJson>('/team/applications')).applications;
    backend.advance(10 * MINUTE);
    const [{ application }] = await game.heard<{ application: TeamApplicationJson }>('teamApplicationCreated');
    const { id, createdTs, expirationTime } = application;
    expect((await list())[0]).toMatchObject({ id, createdTs, status: 1 });

    backend.advance(expirationTime - backend.world.now);
    expect(await game.heard('teamApplicationCanceled')).toEqual([{ playerId: id }]);
    expect((await list()).map((each) => each.createdTs)).not.toContain(createdTs);

    backend.options.seating = 'member';
    expect(await (await WireClient.guest(backend, 'member')).code('/team/applications')).toBe(-1);
  });
});

test('the end of a season brings trophies, promotion and a new season, also after missed ones', async () => {
  const { backend, client, room, game } = await enterLobby();
  const team = backend.world.teams.get(room.myTeam.id);
  team.results[MatchType.LEAGUE].win = 1000;
  backend.advance(22 * DAY);

  const season = await client.data<SeasonJson>('/season/info');
  expect(season).toMatchObject({ seasonNumber: 4, timeLeft: 6 * DAY, startTime: backend.world.now - DAY });
  expect(season.trophies?.[0]).toMatchObject({
    season: 1,
    roomType: MatchType.LEAGUE,
    place: 1,
    leagueId: 5,
    new: true,
    reward: season.rewardConfig[0]?.rewards?.[0].reward,
  });
  expect(await game.heard('seasonOver')).toHaveLength(1);
  expect((await leagueRoom(client)).myTeam.league).toBe(4);
  expect(team.results[MatchType.LEAGUE].win).toBeLessThan(1000);
});

test.each([
  ['among the last', 5, -1],
  ['in the middle', 3, 75],
  ['at the top', 0, 9999],
])('the global ranking of a team %s opens with the top three and a window around it', async (_, league, wins) => {
  const { backend, client, room } = await enterLobby();
  Object.assign(backend.world.teams.get(room.myTeam.id), { league, wins });
  const { size, standings = [] } = await client.data<GlobalLeaderboardJson>('/leaderboard/globalTeamRanking');
  const ranks = standings.map(({ standing }) => standing);

  expect(size).toBeGreaterThan(200);
  expect(ranks).toEqual([1, 2, 3, ...Array.from({ length: 20 }, (_, index) => ranks[3] + index)]);
  expect(standings.map(({ teamId }) => teamId)).toContain(room.myTeam.id);
  const range = await client.data<GlobalLeaderboardJson>('/leaderboard/globalTeamRange', {
    range: [ranks[3], ranks[5]],
  });
  expect(range.standings).toEqual(standings.slice(3, 6));
});
